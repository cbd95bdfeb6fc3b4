// Measures how fast everything is, beside the goals, and fails when one is missed:
//   npm run bench -- GROUP ...
import { benchAnalytics } from './bench/analytics'
import { benchBackend } from './bench/backend/backend'
import { benchChat } from './bench/chat'
import { benchLibrary } from './bench/library'
import { benchLogging } from './bench/logging'
import { benchLogs } from './bench/logs'
import { benchMerge } from './bench/merge'
import { benchPlanEditor } from './bench/planEditor'
import { benchPresses } from './bench/presses'
import { benchPupils } from './bench/pupils'
import type { Result } from './bench/results'
import { benchSearch } from './bench/search'
import { benchStart } from './bench/start'
import { benchStorage } from './bench/storage/storage'
import { benchWeakLine } from './bench/weakLine'
import { benchWorkout } from './bench/workout'

/**
 * A Map keeps its order, so the groups run as listed here, whatever the order of the arguments.
 */
const groups = new Map([
  ['engine', [benchWorkout, benchSearch, benchMerge]],
  ['storage', [benchStorage]],
  ['logging', [benchLogging]],
  ['start', [benchStart]],
  ['line', [benchWeakLine]],
  ['logs', [benchLogs]],
  ['analytics', [benchAnalytics]],
  ['screens', [benchLibrary, benchPlanEditor, benchPupils, benchChat]],
  ['presses', [benchPresses]],
  ['backend', [benchBackend]],
])

/**
 * Rounds to three significant digits, so 1234 is printed as 1,230. The goal is compared with the
 * unrounded value.
 */
const { format } = new Intl.NumberFormat('en', { maximumSignificantDigits: 3 })

function printRow({ name, value, unit, goal }: Result) {
  const measured = `${name.padEnd(46)}${format(value).padStart(7)} ${unit.padEnd(10)}`
  // Written as a negation so that NaN counts as missed too. A value equal to its goal meets it.
  const missed = goal !== undefined && !(value <= goal) ? '  MISSED' : ''
  // Sets the code without ending the process, so the remaining benches still run.
  if (missed) process.exitCode = 1
  console.log(goal === undefined ? measured.trimEnd() : `${measured}goal ${format(goal)}${missed}`)
}

/**
 * The first two arguments are the paths of node and of the script. An unknown group throws before
 * anything is measured.
 */
const wanted = process.argv.slice(2)
const unknown = wanted.filter((name) => !groups.has(name))
if (unknown.length > 0) throw new Error(`The groups are ${[...groups.keys()].join(', ')}.`)

for (const [name, benches] of groups) {
  if (wanted.length > 0 && !wanted.includes(name)) continue
  console.log(`\n${name}`)
  for (const bench of benches) {
    // A bench that throws makes the whole run fail in the end, but does not keep the others from
    // being measured.
    try {
      for (const result of await bench()) printRow(result)
    } catch (failure) {
      console.error(failure)
      process.exitCode = 1
    }
  }
}
