/*
 * Gives a database without exercises its starting accounts, the exercise library, the featured
 * routines and plans and, if the settings ask for them, the sample people. The password hashes are
 * awaited first; all writing then happens in one synchronous transaction. Accounts come first in
 * it, because the administrator's id goes into the featured plans and the coach's id to the sample
 * people.
 */
import { randomId } from '#/utils/ids'
import { saveExercise } from '../areas/exercises/exercises'
import { hashPassword } from '../areas/identity/passwords'
import { saveImage } from '../areas/images/images'
import { savePlan } from '../areas/plans/plans'
import { createFeaturedRoutine, replaceFeaturedImage } from '../areas/routines/featuredRoutines'
import { type Context, createContext, type Services } from '../context/context'
import { readSecret } from '../host/secrets'
import type { Settings } from '../host/settings'
import { library } from '../library/library'
import { addAccount, administrator, coach } from './accounts'
import { readPicture } from './pictures'
import { featuredPlans } from './plans/featuredPlans'
import { featuredRoutines } from './routines'
import { addSamplePeople } from './sample/addSamplePeople'

/** Exercises are never deleted: a database without any is new. */
export async function fillNewDatabase(services: Services) {
  const { database, settings } = services
  if (database.get`SELECT 1 FROM exercises LIMIT 1`) return
  const hashOf = (name: keyof Settings['secrets']) => hashPassword(readSecret(settings, name))
  // No transaction can wait for these.
  const [administratorHash, coachHash, sampleHash] = await Promise.all([
    hashOf('administratorPassword'),
    hashOf('coachPassword'),
    settings.withSamplePeople ? hashOf('samplePassword') : undefined,
  ])
  const context = createContext(services, undefined)
  // The check above looks only at exercises, so a fill that stopped halfway and stayed in the
  // database would pass for a finished one and never be completed.
  database.transaction(() => {
    const { id: userId } = addAccount(context, administrator, administratorHash)
    const { id: coachId } = addAccount(context, coach, coachHash)
    addExercises(context)
    addCatalogue(context, userId)
    if (sampleHash) addSamplePeople(services, { coachId, hash: sampleHash })
  })
}

/** Backwards, because lists show the newest first. */
function addCatalogue(context: Context, userId: string) {
  // Reversing in place is harmless, since featuredRoutines builds a new array on each call.
  for (const { picture, ...routine } of featuredRoutines().reverse()) {
    replaceFeaturedImage(context, createFeaturedRoutine(context, routine).id, readPicture(picture))
  }
  for (const { picture, ...plan } of featuredPlans().reverse()) {
    const image = saveImage(context, readPicture(picture), userId)
    savePlan(context, { ...plan, image, id: randomId(), userId, createdAt: context.now })
  }
}

function addExercises(context: Context) {
  for (const { usedCount, ...exercise } of Object.values(library)) {
    saveExercise(context, { ...exercise, createdAt: context.now })
    // The count is kept out of the object given to saveExercise and written to its own column
    // afterwards, so the row must exist by then.
    context.database.run`UPDATE exercises SET baseCount = ${usedCount} WHERE id = ${exercise.id}`
  }
}
