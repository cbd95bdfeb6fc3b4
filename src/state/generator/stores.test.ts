/*
 * Runs the generator stores through their public actions and checks the units they hold
 * afterwards. The stores are module-wide and keep their state between tests, so the groups prepare
 * them anew or load what they need first. The expected numbers follow from `workoutTypeConfig`, so
 * a change of its ranges shows up here.
 */
import { beforeEach, describe, expect, it } from 'vitest'
import type { ProgramLoadIndicator } from '#/api'
import { useCycleUnitStore } from './cycleUnitStore'
import { matchesTemplate } from './intensities'
import { useMesocycleGeneratorStore } from './mesocycleStore'
import { useMicrocycleStore } from './microcycleStore'
import type { CycleTemplate } from './records'
import { singlePlanUnit, useSinglePlanUnitStore } from './singlePlanUnitStore'
import { bench, plank, testCycleSet, testUnit } from './testUnits'
import { workoutTypeConfig } from './workoutTypes'

describe('a generated unit', () => {
  const store = useCycleUnitStore.getState
  // Taken once for all tests, so they also rely on the actions still working after `reset`.
  const { actions } = store()
  /** Number, range and rest of the warm-up, main and drop sets. */
  const setsOf = (index: number) =>
    store().unit.exercises[index]?.sets.map((set) => [
      set.sets,
      set.minReps,
      set.maxReps,
      set.restTime,
    ])

  beforeEach(() => {
    store().reset()
    // The type comes before the exercises, because new sets take their ranges from it.
    store().initConfig('hypertrophy')
    actions.addExercise([bench, plank], false)
    actions.addSet(0, 'DROPSET')
    // The warm-up is put in front, so the bench has a warm-up, a main and a drop set at the
    // indexes 0, 1 and 2.
    actions.addSet(0, 'WARM_UP')
  })

  it('starts its sets from the ranges of its type', () => {
    // The sets added later rest 60_000 or not at all; only the set that came with the exercise has
    // the 180_000 of hypertrophy.
    expect(setsOf(0)).toEqual([
      [1, 8, 12, 60_000],
      [3, 6, 12, 180_000],
      [3, 6, 12, undefined],
    ])
    // A timed set: the main rest serves as minimum, maximum and rest.
    expect(setsOf(1)).toEqual([[3, 180_000, 180_000, 180_000]])
  })

  it('starts them again for another type', () => {
    store().initConfig('power')
    // The warm-up takes the ranges of power but keeps its rest, and the drop set keeps the values
    // it got from hypertrophy.
    expect(setsOf(0)).toEqual([
      [1, 3, 5, 60_000],
      [3, 1, 3, 300_000],
      [3, 6, 12, undefined],
    ])
    expect(setsOf(1)).toEqual([[3, 300_000, 300_000, 300_000]])
  })

  it('keeps what was typed when its type is chosen again', () => {
    expect(store().isTyped()).toBe(false)
    actions.setSet(0, 1, { sets: 5 })
    // Choosing the same type again must not start the sets anew, or the 5 would be lost; another
    // type does discard it.
    store().initConfig('hypertrophy')
    expect(setsOf(0)?.[1]).toEqual([5, 6, 12, 180_000])
    expect(store().isTyped()).toBe(true)
    store().initConfig('power')
    expect(store().isTyped()).toBe(false)
  })

  it('takes loaded parameters, but keeps its times', () => {
    actions.loadParameters(workoutTypeConfig.strength)
    // Here the usual numbers count, 2 and 5, instead of the fewest, and the warm-up takes the rest
    // of its type as well.
    expect(setsOf(0)).toEqual([
      [2, 10, 15, 120_000],
      [5, 1, 6, 300_000],
      [3, 6, 12, undefined],
    ])
    expect(setsOf(1)).toEqual([[5, 180_000, 180_000, 300_000]])
  })

  it('loses an exercise with its last set, and a superset with its second member', () => {
    actions.addExercise([bench, plank], true)
    // Index 3 is the plank of the new superset. Its only set goes, so it goes too, and the bench
    // left at index 2 is no longer a superset.
    actions.removeSet(3, 0)
    expect(store().unit.exercises.map(({ isSuperset }) => isSuperset)).toEqual([
      false,
      false,
      false,
    ])
  })
})

describe('a template', () => {
  const microcycle = useMicrocycleStore.getState
  const saved = (intensity: string, loadIndicator: ProgramLoadIndicator): CycleTemplate => ({
    id: 'push',
    name: 'Push',
    schemaType: 'microcycle',
    createdAt: 0,
    schema: [testUnit('a', [testCycleSet({ intensity })])],
    loadIndicator,
  })

  it.each([
    ['8', 'RPE', '2', 'RIR'],
    ['7,5', 'RPE', '2.5', 'RIR'],
    ['0', 'RIR', '78.6', 'ONE_RM'],
    ['75', 'ONE_RM', '8.5', 'RPE'],
    ['7.2', 'RPE', undefined, 'RIR'],
    ['', 'RIR', undefined, 'RPE'],
    ['hard', 'RPE', undefined, 'RPE'],
  ] as const)('with "%s" %s loads as %s %s, unchanged', (text, from, loaded, to) => {
    // RPE 8 is RIR 2, and a decimal comma is read like a point. Text that has no counterpart, such
    // as 7.2 or "hard", loads as no intensity, the latter even when the scale stays the same.
    microcycle().load(saved(text, from), to)
    expect(microcycle().units[0]?.exercises[0]?.sets[0]?.intensity).toBe(loaded)
    // Converting must not count as a change, even where the intensity was dropped.
    expect(matchesTemplate(microcycle().units, saved(text, from), to)).toBe(true)
  })

  it('is changed by an edit, until that is taken back', () => {
    const template = saved('8', 'RPE')
    microcycle().load(template, 'RIR')
    const matchesWith = (tempo?: string) => {
      microcycle().actionsFor(0).setSet(0, 0, { tempo })
      return matchesTemplate(microcycle().units, template, 'RIR')
    }
    // The calls run in this order: the first sets a tempo, and the second clears it again.
    expect([matchesWith('31X0'), matchesWith(undefined)]).toEqual([false, true])
  })
})

describe('a mesocycle', () => {
  const mesocycle = useMesocycleGeneratorStore.getState
  const firstUnits = () => mesocycle().schema.weeks.map(({ units }) => units[0]?.exercises)
  const ids = () => firstUnits().map((rows) => rows?.map(({ exerciseId }) => exerciseId).join(''))
  const week = (weekSequence: number) => ({ weekSequence, unitSequence: 1 })

  beforeEach(() => mesocycle().load({ weeks: 2, units: [testUnit('a b')], loadIndicator: 'RIR' }))

  it('is edited week by week', () => {
    // Index 1 is the second week. The first keeps its 3 sets although both were loaded from the
    // same unit.
    mesocycle().actionsFor(1, 0).setSet(0, 0, { sets: 5 })
    expect(firstUnits().map((rows) => rows?.[0]?.sets[0]?.sets)).toEqual([3, 5])
  })

  it('loses a marked exercise in all weeks, but not its copies', () => {
    mesocycle().copyExercisesToUnit({ from: week(1), to: week(2) }, ['a'])
    mesocycle().batchRemoveExercises(['a'])
    // The second week was "aba" before the removal. The copy at its end has a new key, so only the
    // two originals go.
    expect(ids()).toEqual(['b', 'ba'])
  })
})

it('a single unit holds only the exercises that it was given last', () => {
  singlePlanUnit.addExercises([bench, bench])
  singlePlanUnit.addExercises([plank, bench], 2)
  singlePlanUnit.insertWarmup(1)
  // Takes the only set of the plank and so the plank itself; the bench with the warm-up moves up
  // to sequence 1.
  singlePlanUnit.removeSet(0, 0)
  expect(useSinglePlanUnitStore.getState().exercises).toMatchObject([
    { exerciseId: 'bench', sequence: 1, sets: [{ type: 'WARM_UP' }, { type: 'NORMAL' }] },
  ])
})
