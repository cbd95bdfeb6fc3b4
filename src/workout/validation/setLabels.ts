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

const letters = {
  WARM_UP: 'workout.warm_up_first_letter',
  DROPSET: 'workout.drop_set_first_letter',
  MYO_REPS: 'workout.myo_reps_first_letter',
} satisfies Partial<Record<SetType, TextKey>>

/** "W", "1", "2", "D", "3"; in a superset "S1", "S2". Only normal sets are counted. */
export function getSetSequence(set: LabelledSet, row: LabelledRow): string {
  if (set.type !== 'NORMAL') return i18n.t(letters[set.type])
  const number = row.sets.slice(0, set.sequence).filter(({ type }) => type === 'NORMAL').length
  return `${row.isSuperset ? i18n.t('workout.superset_first_letter') : ''}${number}`
}

/** "Working set: 3". Every set but a warm-up is a working set. */
export function getSequenceForDetails(
  { type, sequence }: LabelledSet,
  { sets }: Pick<LabelledRow, 'sets'>,
): string {
  const warmUps = sets.slice(0, sequence).filter((set) => set.type === 'WARM_UP').length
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
