// Measures how fast everything is, beside the goals:
//   npm run bench -- GROUP ...
import { benchBackend } from './bench/backend/backend'
import { benchMerge } from './bench/merge'
import type { Result } from './bench/results'
import { benchSearch } from './bench/search'
import { benchStart } from './bench/start'
import { benchStorage } from './bench/storage/storage'
import { benchWorkout } from './bench/workout'

const groups = new Map([
  ['engine', [benchWorkout, benchSearch, benchMerge]],
  ['storage', [benchStorage]],
  ['start', [benchStart]],
  ['backend', [benchBackend]],
])

const { format } = new Intl.NumberFormat('en', { maximumSignificantDigits: 3 })

function printRow({ name, value, unit, goal }: Result) {
  const measured = `${name.padEnd(46)}${format(value).padStart(7)} ${unit.padEnd(10)}`
  const missed = goal !== undefined && value > goal ? '  MISSED' : ''
  console.log(goal === undefined ? measured.trimEnd() : `${measured}goal ${format(goal)}${missed}`)
}

const wanted = process.argv.slice(2)
const unknown = wanted.filter((name) => !groups.has(name))
if (unknown.length > 0) throw new Error(`The groups are ${[...groups.keys()].join(', ')}.`)

for (const [name, benches] of groups) {
  if (wanted.length > 0 && !wanted.includes(name)) continue
  console.log(`\n${name}`)
  for (const bench of benches) {
    try {
      for (const result of await bench()) printRow(result)
    } catch (failure) {
      console.error(failure)
      process.exitCode = 1
    }
  }
}
