// Modules run when they are first used. These can't wait: they connect the client with the session,
// and a store restores itself, hears of a sign-in and is reached by a sign-out only once it has loaded.
import '#/auth/session'
import '#/auth/signOut'
import '#/platform/notifications'
import '#/workout/exercises/exerciseStore'
import '#/workout/history/historyStore'
import '#/workout/plans/planSessionStore'
import '#/workout/queue/queueStore'
import '#/workout/routines/routineStore'
import '#/workout/state/stores'
import '#/workout/trainingSettings'
