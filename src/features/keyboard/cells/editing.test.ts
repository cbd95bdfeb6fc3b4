/*
 * Checks the pure editing rules of the cells without drawing any. A string of keys is fed in one
 * character at a time, each press building on the draft before it, and the texts that come out are
 * compared. The last cases check what becomes of a draft when its owner hands back a value.
 */
import { expect, it } from 'vitest'
import type { PlainKey } from '../types'
import { type Draft, editTempo, editValue, followOwner, type ValueRules } from './editing'

const named: Record<string, PlainKey> = { '<': 'Backspace', '+': 'increment', '-': 'decrement' }

/** What the owner hears; "_" is an emptied cell. */
function reports(edit: typeof editTempo, text: string | null, keys: string) {
  let draft: Draft = { text }
  return [...keys].flatMap((key) => {
    // The whole draft is carried over, not just its text, because a duration also needs its mask
    // for the next digit.
    const edited = edit(draft, { key: named[key] ?? (key as PlainKey) })
    draft = edited ?? draft
    return edited ? (edited.text ?? '_') : []
  })
}

const weight: ValueRules = { keyboardType: 'numeric', incrementBy: 2.5 }
/**
 * A step of 1 outside `numeric` is what marks a number of repetitions, and makes it refuse the
 * point.
 */
const count: ValueRules = { keyboardType: 'number-pad', incrementBy: 1, maxLength: 3 }
const time: ValueRules = { keyboardType: 'number-timer' }
const rest: ValueRules = { keyboardType: 'timer', format: '0:00', incrementBy: 15_000 }

// Refused keys leave no trace in `heard`. For "750" the masks read 0:07, 0:75 and 7:50, hence
// 7000, 75000 and 470000 milliseconds.
it.each<[name: string, ValueRules, text: string | null, keys: string, heard: string]>([
  ['refuses a third decimal', weight, null, '05.255', '0 5 5. 5.2 5.25'],
  ['refuses a second point, and a letter', weight, '5.', '.X', ''],
  ['keeps to its length', { ...weight, maxLength: 2 }, null, '123<<', '1 12 1 _'],
  ['types no point into a number of repetitions', count, null, '1.00', '1 10 100'],
  ['steps down to 0 and no further', weight, '3', '--+', '0.5 0 2.5'],
  ['steps from the goal', { ...weight, initialValue: '100' }, null, '+', '102.5'],
  ['steps without binary dust', { ...weight, incrementBy: () => 0.2 }, '0.1', '+', '0.3'],
  ['has no steps unless it is given one', time, '1000', '+-', ''],
  ['fills a time from the right', time, null, '130.<<<', '1000 13000 90000 13000 1000 _'],
  ['builds on 75 seconds as they were typed', time, null, '750', '7000 75000 470000'],
  ['steps from the typed time', rest, null, '75+', '7000 75000 90000'],
  ['takes a rest as a time, not as milliseconds', rest, '0', '2000', '2000 20000 120000'],
  ['types nothing into a sum of bands', { keyboardType: 'band' }, '25', '7<', ''],
])('a value cell %s', (_, rules, text, keys, heard) => {
  const edit: typeof editTempo = (draft, press) => editValue(draft, press, rules)
  expect(reports(edit, text, keys).join(' ')).toBe(heard)
})

it('a tempo takes four characters and no steps', () => {
  expect(reports(editTempo, null, '3+1X05<')).toEqual(['3', '31', '31X', '31X0', '31X'])
})

it.each([
  { typed: '62.', owner: '62', shown: '62.' },
  { typed: '62.0', owner: '62', shown: '62.0' },
  { typed: '62.', owner: '80', shown: '80' },
  { typed: '0', owner: null, shown: null },
  { typed: null, owner: '0', shown: '0' },
  { typed: '@2', owner: '@3', shown: '@3' },
])('shows $shown when $typed comes back as $owner', ({ typed, owner, shown }) => {
  expect(followOwner({ text: typed }, owner).text).toBe(shown)
})
