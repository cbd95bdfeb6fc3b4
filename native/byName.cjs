/** The routes take longest, so they go first. Left to itself, Jest starts with the largest file. */
module.exports = class ByName {
  sort = (tests) => tests.toSorted((a, b) => a.path.localeCompare(b.path))
  cacheResults() {}
}
