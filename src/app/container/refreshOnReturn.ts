import { navigationRef } from '#/navigation/navigationService'
import { app } from '#/platform/app'
import { network } from '#/platform/network'
import { DATE_IN_MILIS } from '#/utils/dates'
import { all } from '#/utils/subscriptions'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { useWorkoutStore } from '#/workout/state/stores'
import { isFirstScreenInFront } from '../navigation/shownTabs'
import { isOnline } from './queueTrigger'
import { fetchAll } from './startUpFetches'

/** After a longer time out of sight or offline everything is brought up to date, as at a start. */
const SHORT_ABSENCE = 5 * DATE_IN_MILIS.ONE_MIN

/** A browser's tab stays open for days while its user trains with the phone, or is long offline. */
export function refreshOnReturn() {
  let awaySince: number | undefined
  let freshSince = Date.now()

  function refresh() {
    freshSince = Date.now()
    void fetchAll(useExerciseStore.getState().refreshAsync())
  }

  function look(state = app.state()) {
    if (state !== 'active' || !isOnline()) {
      awaySince ??= Date.now()
      return
    }
    if (awaySince !== undefined && Date.now() - awaySince > SHORT_ABSENCE) refresh()
    awaySince = undefined
  }

  /** The first screen of a tab is where the user looks for what was done with another device. */
  function lookAround() {
    const isOld = Date.now() - freshSince > SHORT_ABSENCE
    // Who trains with this device uses no other, and gyms have slow networks for a whole history.
    const isTraining = useWorkoutStore.getState().inProgress
    if (isOld && !isTraining && awaySince === undefined && isFirstScreenInFront()) refresh()
  }

  look()
  return all(
    app.onState(look),
    network.onChange(() => look()),
    navigationRef.addListener('state', lookAround),
  )
}
