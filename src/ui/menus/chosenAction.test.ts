/*
 * Checks that a choice runs the action of the entry it leads to and no other. Each `entry` records
 * its title when it runs, so the recorded calls name what was reached.
 */
import { expect, it, vi } from 'vitest'
import { type ContextMenuAction, chosenAction } from './chosenAction'

const pressed = vi.fn()
const entry = (title: string, actions?: ContextMenuAction[]): ContextMenuAction => ({
  title,
  actions,
  onPress: () => pressed(title),
})

/**
 * The heading has no `onPress` and so runs nothing, while `Curve type` has both an action and a
 * submenu, which lets [1, 5] end at its own action.
 */
const chartSettings: ContextMenuAction[] = [
  { title: 'Curves', inlineChildren: true, actions: [entry('Volume'), entry('Best set')] },
  entry('Curve type', [entry('Smooth'), entry('Stepped')]),
]

it.each([
  { name: 'an entry of the menu', choice: { index: 1 }, runs: 'Curve type' },
  { name: 'an entry of a submenu', choice: { index: 1, indexPath: [1, 1] }, runs: 'Stepped' },
  { name: 'a heading', choice: { index: 0 }, runs: undefined },
  {
    name: 'an entry that has gone meanwhile',
    choice: { index: 5, indexPath: [1, 5] },
    runs: 'Curve type',
  },
  { name: 'nothing', choice: { index: 0, indexPath: [] }, runs: undefined },
])('runs only the action of $name', ({ choice, runs }) => {
  pressed.mockClear()
  chosenAction(chartSettings, choice)?.()
  expect(pressed.mock.calls.flat()).toEqual(runs ? [runs] : [])
})
