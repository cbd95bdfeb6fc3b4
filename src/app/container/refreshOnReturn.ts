import { navigationRef } from '#/navigation/navigationService'
import { app } from '#/platform/app'
import { network } from '#/platform/network'
import { shownIsOld } from '#/services/feedback/reportFailure'
import { watchMinutes } from '#/services/useByTheMinute'
import { DATE_IN_MILIS } from '#/utils/dates'
import { all } from '#/utils/subscriptions'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { useWorkoutStore } from '#/workout/state/stores'
import { isFirstScreenInFront } from '../navigation/shownTabs'
import { isOnline } from './queueTrigger'
import { fetchAll } from './startUpFetches'

/** After a longer time out of sight or offline everything is brought up to date, as at a start. */
const SHORT_ABSENCE = 5 * DATE_IN_MILIS.ONE_MIN

/** A tablet on a gym's wall is never out of sight. */
const LONG_VIEW = 15 * DATE_IN_MILIS.ONE_MIN

/** A browser's tab stays open for days while its user trains with the phone, or is long offline. */
export function refreshOnReturn(ended: AbortSignal) {
  let awaySince: number | undefined
  let freshSince = Date.now()

  function refresh() {
    const before = freshSince
    freshSince = Date.now()
    const library = useExerciseStore.getState().refreshAsync()
    // A device that wakes up may find its network only a moment later.
    library.catch(() => {
      freshSince = before
    })
    void fetchAll(library, ended)
  }

  function refreshOlderThan(age: number) {
    // Who trains with this device uses no other, and gyms have slow networks for a whole history.
    const isTraining = useWorkoutStore.getState().inProgress
    if (awaySince === undefined && !isTraining && Date.now() - freshSince > age) refresh()
  }

  function look(state = app.state()) {
    if (state !== 'active' || !isOnline()) {
      awaySince ??= Date.now()
      return
    }
    if (awaySince === undefined) return
    const wasLongAway = Date.now() - awaySince > SHORT_ABSENCE
    awaySince = undefined
    if (wasLongAway) refresh()
    // A computer that was put to sleep in view hears of that only when it wakes up.
    else refreshOlderThan(SHORT_ABSENCE)
  }

  /** The first screen of a tab is where the user looks for what was done with another device. */
  function lookAround() {
    if (isFirstScreenInFront()) refreshOlderThan(SHORT_ABSENCE)
  }

  look()
  return all(
    app.onState(look),
    network.onChange(() => look()),
    navigationRef.addListener('state', lookAround),
    watchMinutes(() => refreshOlderThan(LONG_VIEW)),
    shownIsOld.add(refresh),
  )
}
