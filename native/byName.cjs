/** The routes take longest, so they go first. By itself Jest starts with the largest file (Jest 30). */
module.exports = class ByName {
  sort = (tests) => tests.toSorted((a, b) => a.path.localeCompare(b.path))
  cacheResults() {}
}
