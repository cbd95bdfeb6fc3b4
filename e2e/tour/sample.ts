/*
 * Collects the people and records whose ids the tours put into addresses, all loaded through the
 * lifter's API. `Sample` follows from what `loadSample` returns, so a new field is known to the
 * stops at once.
 */
import { samplePerson } from '../accounts'

export type Sample = Awaited<ReturnType<typeof loadSample>>

/** The sample people, and one record of each kind for the addresses that need an identifier. */
export async function loadSample() {
  const lifter = await samplePerson('lifter@trenvo.example')
  const coach = await samplePerson('coach@trenvo.example')
  const { api } = lifter
  // An empty list would leave the record undefined, as `!` only satisfies the compiler: the
  // backend needs one of each.
  const [post] = await api.posts.postsUserUserIdGet(lifter.id)
  // Stays a list because the latest start is picked below.
  const workouts = await api.workouts.workoutGet()
  const [routine] = await api.routines.routineGet()
  const [featuredRoutine] = await api.featuredRoutines.featuredRoutineGet()
  const [planSession] = await api.planSessions.v2WorkoutProgramSessionGet()
  const chats = await api.chats.chatUserChatsUserIdGet(lifter.id)
  const [cooperation] = await api.coaching.trainerGet()
  return {
    lifter,
    coach,
    cooperation: cooperation!,
    post: post!,
    workout: workouts.sort((a, b) => b.startedAt - a.startedAt)[0]!,
    routine: routine!,
    featuredRoutine: featuredRoutine!,
    planSession: planSession!,
    plan: await api.plans.workoutProgramIdGet(planSession!.workoutPlanId),
    chat: chats.at(-1)!,
  }
}
