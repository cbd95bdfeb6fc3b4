import type { SetType } from '#/api'
import { i18n } from '#/localization/i18n'
import { labelled } from '#/localization/labelled'
import type { TextKey } from '#/localization/translate'

interface LabelledSet {
  sequence: number
  type: SetType
}

interface LabelledRow {
  isSuperset: boolean
  sets: readonly Pick<LabelledSet, 'type'>[]
}

const names = {
  WARM_UP: 'workout.warm_up',
  DROPSET: 'workout.drop_set',
  MYO_REPS: 'workout.myo_reps',
} satisfies Partial<Record<SetType, TextKey>>

const countOf = (type: SetType, upTo: number, { sets }: Pick<LabelledRow, 'sets'>) =>
  sets.slice(0, upTo).filter((set) => set.type === type).length

/** "W", "1", "2", "D", "3"; in a superset "S1", "S2". Only normal sets are counted. */
export function getSetSequence(set: LabelledSet, row: LabelledRow): string {
  if (set.type !== 'NORMAL') return i18n.t(`${names[set.type]}_first_letter`)
  const number = countOf('NORMAL', set.sequence, row)
  return `${row.isSuperset ? i18n.t('workout.superset_first_letter') : ''}${number}`
}

/** "Set 2", "Warm up 1", "Drop set 2": for the ear, to which all warm-ups would be "W". */
export function getSetName(set: LabelledSet, row: LabelledRow): string {
  return set.type === 'NORMAL'
    ? `${i18n.t('workout_set.set')} ${getSetSequence(set, row)}`
    : `${i18n.t(names[set.type])} ${countOf(set.type, set.sequence, row)}`
}

/** "Working set: 3". Every set but a warm-up is a working set. */
export function getSequenceForDetails(
  { type, sequence }: LabelledSet,
  row: Pick<LabelledRow, 'sets'>,
): string {
  const warmUps = countOf('WARM_UP', sequence, row)
  return type === 'WARM_UP'
    ? labelled(i18n.t('workout.warm_up'), warmUps)
    : labelled(i18n.t('workout.working_set'), sequence - warmUps)
}

/** A superset has one button for all its members, below the last one. */
export function shouldShowAddSet(row: {
  isSuperset: boolean
  supersetStarts?: boolean | null
}): boolean {
  return !row.isSuperset || row.supersetStarts === false
}
