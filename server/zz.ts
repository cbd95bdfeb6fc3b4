/*
 * Starts a test backend, gives one user a long history of workouts and prints how long single
 * operations on it take. The exercises come first, because the workouts refer to their ids, and
 * the deletion of the account is timed last, because the measurements before it need the history.
 */
import { startTestBackend } from '/work/main/server/testing/backend.ts'
import { randomId } from '#/utils/ids'
const b = await startTestBackend()
const admin = await b.signUp('admin', 'admin')
const anna = await b.signUp('anna')
const ids: string[] = []
for (let i = 0; i < 30; i++) {
  const e = await admin.exercises.exercisePost({ bodyPart: 'CHEST', weightType: 'BARBELL', lang: { en: 'x' + i }, isPublic: true, units: i % 3 ? ['WEIGHT', 'REPS'] : ['REPS'], weightInvolvementPercent: i % 3 ? undefined : 70 } as never)
  ids.push(e.id)
}
await anna.weights.weightMeasurementPost({ weight: 80 })
const day = 86_400_000
/**
 * Builds a workout of 8 exercises with 4 sets each. The exercises lie 3 apart from the seed on and
 * wrap at 30: seed 20 takes 20, 23, 26, 29, 2 and so on. Weights grow slowly with the seed.
 */
const mk = (at: number, seed: number) => ({
  createdAt: at, id: randomId(), startedAt: at, name: 'W', durationInMinutes: 60, repMaxBestCount: 0, volumeBestCount: 0, weightBestCount: 0, repsBestCount: 0,
  workoutExercises: Array.from({ length: 8 }, (_, r) => ({
    exerciseId: ids[(seed + r * 3) % 30]!, sequence: r + 1, isSuperset: false, metric: 'NOT_SET' as const, units: ['WEIGHT', 'REPS'] as never, id: randomId(),
    sets: Array.from({ length: 4 }, (_, s) => ({ id: randomId(), sequence: s + 1, isProgress: false, weight: Math.round(40 + seed / 60 + Math.random() * 20), type: 'NORMAL' as const, reps: 5 + s, timer: 90000, bandWeights: [], bodyweight: 0, isRepMaxBest: false, isVolumeBest: false, isWeightBest: false, isRepsBest: false })),
  })),
})
const start = b.time.now - 6000 * day
let t = performance.now()
const N = Number(process.env.N ?? 5000)
for (let i = 0; i < N; i++) {
  await anna.workouts.v2WorkoutPost(mk(start + i * day, i) as never)
  // The seconds for 1000 workouts are also the milliseconds for one: 2500 ms for the block print
  // as 2.50.
  if (i % 1000 === 999) { console.log(i + 1, ((performance.now() - t) / 1000).toFixed(2), 'ms per create'); t = performance.now() }
}
const timed = async (name: string, f: () => Promise<unknown>) => { const t = performance.now(); await f(); console.log(name, (performance.now() - t).toFixed(1), 'ms') }
await timed('newest', () => anna.workouts.v2WorkoutPost(mk(start + N * day, 5) as never))
// Falls half a day after workout 100, so it lands inside the history and not at its end.
await timed('past', () => anna.workouts.v2WorkoutPost(mk(start + 100.5 * day, 5) as never))
/**
 * Lies a day before the first workout, and 500 exceeds what `mk` gives the others: about 143 at
 * most for seed 4999.
 */
const heavy = mk(start - day, 3); for (const e of heavy.workoutExercises) for (const s of e.sets) s.weight = 500
await timed('past record of all', () => anna.workouts.v2WorkoutPost(heavy as never))
await timed('its deletion', () => anna.workouts.workoutDelete(heavy.id))
await timed('history', () => fetch(b.url + '/Workout', { headers: { authorization: 'Bearer ' + anna.auth.token.token } }).then((r) => r.text()).then((x) => console.log(x.length)))
await timed('equalize', () => fetch(b.url + '/Workout/equalize/progressesV2', { method: 'POST', headers: { authorization: 'Bearer ' + anna.auth.token.token } }).then((r) => r.text()))
await timed('page', () => anna.workouts.v2WorkoutGet(anna.id, undefined, undefined, 50, 50))
await timed('weight', () => anna.weights.weightMeasurementPost({ weight: 81 }))
await timed('user', () => anna.user.userGet())
await timed('user', () => anna.user.userGet())
await timed('delete account', () => anna.user.userUsernameDelete(anna.auth.user.userName))
console.log((await admin.exercises.exerciseGet())[0]!.usedCount)
await b.stop()
