/*
 * Answers the requests about a user's training bands and training settings. Bands are rows of
 * their own, and changing or deleting one first looks up its owner through a shared helper.
 * Settings are part of the account, so they are read from the signed-in user and written by saving
 * the whole account.
 */
import type { Handlers } from '#/api/generated/server/handlers'
import type { TrainingBandDto } from '#/api/generated/training'
import { saveAccount } from '../../context/account'
import type { Context } from '../../context/context'
import { found, Refusal } from '../../utils/refusal'
import { bandsOf } from './bands'

export const trainingHandlers = {
  trainingBandGet: (_, { database, user }) => bandsOf(database, user.id),

  trainingBandPost({ createBand: { name, description, weight, color } }, context) {
    const { database, now: createdAt, user } = context
    const id = context.newId()
    database.run`INSERT OR REPLACE INTO bands (id, userId, createdAt, name, description, weight, color)
      VALUES (${id}, ${user.id}, ${createdAt}, ${name}, ${description}, ${weight}, ${color})`
    return { id, createdAt, name, description, weight, color }
  },

  trainingBandPut({ updateBand }, context) {
    const { id, name, description, weight, color } = updateBand
    // The owner is split off here so that it does not end up in the answer below.
    const { userId, ...band } = found(findBand(context, id))
    if (userId !== context.user.id) throw new Refusal('forbidden')
    const { database, now: updatedAt } = context
    database.run`UPDATE bands SET name = ${name}, description = ${description}, weight = ${weight},
      color = ${color}, updatedAt = ${updatedAt} WHERE id = ${id}`
    return { ...band, ...updateBand, updatedAt }
  },

  trainingBandDelete({ bandId }, context) {
    const band = findBand(context, bandId)
    // A band that does not exist passes without a refusal, so deleting twice ends the same way as
    // deleting once.
    if (band && band.userId !== context.user.id) throw new Refusal('forbidden')
    context.database.run`DELETE FROM bands WHERE id = ${bandId}`
  },

  trainingSettingsGet: (_, { user }) => user.trainingSettings,

  trainingSettingsPut: ({ updateTrainingSettingsCommand: trainingSettings }, context) =>
    saveAccount(context, { ...context.user, trainingSettings }).trainingSettings,
} satisfies Partial<Handlers<Context>>

/**
 * Finds a band whoever owns it, so callers must compare its userId with the signed-in user before
 * they change anything.
 */
function findBand({ database }: Context, id: string) {
  return database.get<TrainingBandDto & { userId: string }>`SELECT * FROM bands WHERE id = ${id}`
}
