import { randomId } from '#/utils/ids'
import { saveExercise } from '../areas/exercises/exercises'
import { hashPassword } from '../areas/identity/passwords'
import { savePlan } from '../areas/plans/plans'
import { createFeaturedRoutine } from '../areas/routines/featuredRoutines'
import { type Context, createContext, type Services } from '../context'
import { addAccount, administrator, coach } from './accounts'
import { library } from './library'
import { featuredPlans } from './plans/featuredPlans'
import { featuredRoutines } from './routines'

/** Exercises are never deleted: a database without any is new. */
export async function fillNewDatabase(services: Services) {
  const { database, secrets } = services
  if (database.get`SELECT 1 FROM exercises LIMIT 1`) return
  // No transaction can wait for these.
  const [administratorHash, coachHash] = await Promise.all([
    hashPassword(secrets.administratorPassword),
    hashPassword(secrets.coachPassword),
  ])
  const context = createContext(services, undefined)
  database.transaction(() => {
    const { id: userId } = addAccount(context, administrator, administratorHash)
    addAccount(context, coach, coachHash)
    addExercises(context)
    // Lists show the newest first.
    for (const routine of featuredRoutines().reverse()) createFeaturedRoutine(context, routine)
    for (const plan of featuredPlans().reverse()) {
      savePlan(context, { ...plan, id: randomId(), userId, createdAt: context.now })
    }
  })
}

function addExercises(context: Context) {
  for (const { usedCount, ...exercise } of Object.values(library)) {
    saveExercise(context, { ...exercise, createdAt: context.now })
    context.database.run`UPDATE exercises SET baseCount = ${usedCount} WHERE id = ${exercise.id}`
  }
}
