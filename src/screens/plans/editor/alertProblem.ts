/*
 * Turns a problem found in a plan draft into an alert whose buttons lead to a remedy. The kind of
 * problem picks the texts, and `isAll` decides between filling the plan and removing the one empty
 * part. Nothing is changed here directly: each button calls a function of `can`, which the form
 * puts together from the draft store, the editor's navigation and its own refs.
 */
import { i18n } from '#/localization/i18n'
import type { TextKey } from '#/localization/translate'
import type { DialogButton } from '#/platform/dialogs/types'
import type { WorkoutProgramEditorState } from '#/state/plans/draft/draftStores'
import { Alert } from '#/ui'
import { getBlockTitle, getWeekTitle } from '#/workout/plans/planTexts'
import type { PlanProblem } from './planProblem'
import type { EditorNavigation } from './useEditorNavigation'

interface Remedies
  extends Pick<WorkoutProgramEditorState, 'removeBlock' | 'removeWeek'>,
    Pick<EditorNavigation, 'openDay' | 'generateCycle' | 'generateDay'> {
  editName(): void
  showBlock(blockIndex: number): void
}

/**
 * Where generating starts for a plan that is empty throughout.
 */
const FIRST_WEEK = { blockIndex: 0, weekIndex: 0 }
const NO_WEEKS = 'workout_blocks.errors.missing_weeks_in_block'
const NO_DAYS = 'workout_blocks.errors.missing_workouts_in_week'

/**
 * `look` is spread last, so it adds a style or a preference to the button and would win over the
 * text and the action.
 */
const button = (key: TextKey, onPress?: () => void, look?: Partial<DialogButton>) => ({
  text: i18n.t(key),
  onPress,
  ...look,
})

const cancel = (onPress?: () => void) =>
  button('common.button.cancel', onPress, { style: 'cancel' })

/** Says why a plan can't be saved, and offers the ways out. */
export function alertProblem(problem: PlanProblem, can: Remedies) {
  // The two differ in the place they pass: a microcycle names week 0 of block 0, while a mesocycle
  // names block 0 with null for the week.
  const microcycle = button('workout_blocks.create_microcycle', () => can.generateCycle(FIRST_WEEK))
  const mesocycle = button('workout_blocks.create_mesocycle', () =>
    can.generateCycle({ blockIndex: 0, weekIndex: null }),
  )

  switch (problem.kind) {
    case 'noName':
      return Alert.alert(i18n.t('workout_blocks.errors.missing_plan_name'), undefined, [
        button('common.button.ok', can.editName),
      ])

    case 'noBlock':
      return Alert.alert(
        i18n.t('workout_blocks.errors.missing_blocks.title'),
        i18n.t('workout_blocks.errors.missing_blocks.subtitle'),
        [
          button('common.button.ok', undefined, { style: 'cancel' }),
          { ...mesocycle, isPreferred: true },
        ],
      )

    case 'emptyBlock': {
      // With `isAll`, removing one block wouldn't help, so generating is offered. Otherwise, for
      // `blockIndex` 2, one button removes the block at index 2 and cancel jumps to its tab, so
      // the user sees which one is meant.
      const { block, blockIndex, isAll } = problem
      const remove = button(`${NO_WEEKS}.remove_empty_block`, () => can.removeBlock(blockIndex), {
        style: 'destructive',
      })
      return Alert.alert(
        i18n.t(`${NO_WEEKS}.title`),
        i18n.t(`${NO_WEEKS}.subtitle`, { blockName: getBlockTitle(block) }),
        isAll
          ? [microcycle, mesocycle, cancel()]
          : [cancel(() => can.showBlock(blockIndex)), remove],
      )
    }

    case 'emptyWeek': {
      // As with blocks, except that the single day goes into the empty week itself, at `at`, while
      // a microcycle goes to the first week.
      const { week, at, isAll } = problem
      const addDay = button('workout_blocks.add_workout', () => can.generateDay(at))
      const remove = button(`${NO_DAYS}.remove_empty_week`, () => can.removeWeek(at), {
        style: 'destructive',
        isPreferred: true,
      })
      return Alert.alert(
        i18n.t(`${NO_DAYS}.title`),
        i18n.t(`${NO_DAYS}.subtitle`, { weekName: getWeekTitle(week) }),
        isAll
          ? [microcycle, addDay, cancel()]
          : [remove, cancel(() => can.showBlock(at.blockIndex))],
      )
    }

    case 'invalidRange':
      // The title is left empty and the text carries the message. The only button opens the day
      // where the range is, to be corrected there.
      return Alert.alert('', i18n.t('workout_blocks.errors.min_values_higher_than_max_values'), [
        button('common.button.ok', () => can.openDay(problem.at)),
      ])
  }
}
