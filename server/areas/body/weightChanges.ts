/*
 * Writes weights and keeps the records that depend on them up to date. Each of the three exported
 * functions passes its SQL to `change`, which compares the newest weight before and after it.
 * Changing and deleting check access against the owner in the stored row, whereas `addWeight`
 * takes the owner that its caller has settled.
 */
import type { ChangeWeightMeasurement, WeightMeasurementDto } from '#/api/generated/body'
import { requireAccess } from '../../context/access'
import type { Context } from '../../context/context'
import { found } from '../../utils/refusal'
import { reviewBodyWeight } from '../workouts/records'
import { newestWeight } from './weights'

type Row = WeightMeasurementDto & { userId: string }

export function addWeight(
  context: Context,
  userId: string,
  entry: Omit<WeightMeasurementDto, 'id'>,
): WeightMeasurementDto {
  const id = context.newId()
  const { createdAt, weight, goal, bodyfat } = entry
  change(context, userId, ({ database }) => {
    database.run`INSERT OR REPLACE INTO weights (id, userId, createdAt, weight, goal, bodyfat)
      VALUES (${id}, ${userId}, ${createdAt}, ${weight}, ${goal}, ${bodyfat})`
  })
  return { id, ...entry }
}

type Change = Omit<ChangeWeightMeasurement, 'createdAt'> & { createdAt?: number }

/** A date or weight left out stays; a goal or body fat left out is cleared. */
export function changeWeight(
  context: Context,
  { id, weight, goal = null, bodyfat = null, createdAt }: Change,
): WeightMeasurementDto {
  const { userId, ...before } = found(findEntry(context, id))
  requireAccess(context, userId)
  // An entry of 80 with a goal of 75, changed with only a weight of 82, keeps its date and becomes
  // 82 without a goal or body fat.
  const after = {
    ...before,
    createdAt: createdAt ?? before.createdAt,
    weight: weight ?? before.weight,
    goal,
    bodyfat,
  }
  change(context, userId, ({ database }) => {
    database.run`UPDATE weights
      SET createdAt = ${after.createdAt}, weight = ${after.weight}, goal = ${goal},
        bodyfat = ${bodyfat}
      WHERE id = ${id}`
  })
  return after
}

export function deleteWeight(context: Context, id: string) {
  const entry = findEntry(context, id)
  if (!entry) return
  requireAccess(context, entry.userId)
  change(context, entry.userId, ({ database }) => {
    database.run`DELETE FROM weights WHERE id = ${id}`
  })
}

/**
 * A null id finds nothing, since `= NULL` is never true in SQL.
 */
function findEntry({ database }: Context, id: string | null | undefined): Row | undefined {
  return database.get<Row>`SELECT * FROM weights WHERE id = ${id}`
}

/** Records of exercises that move the body too depend on its newest weight. */
function change(context: Context, userId: string, write: (context: Context) => void) {
  // Has to be read before the write. If the newest weight is 80, an older entry added behind it
  // leaves 80 and no review follows; a user's first entry turns `undefined` into a number and
  // causes one.
  const before = newestWeight(context.database, userId)?.weight
  write(context)
  const after = newestWeight(context.database, userId)?.weight
  if (after !== before) reviewBodyWeight(context, userId)
}
