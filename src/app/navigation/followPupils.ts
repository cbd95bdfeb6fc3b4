import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native'
import { MasterNavigator, PupilDetailsNavigator } from '#/navigation/navigator'
import { usePupilStore } from '#/state/coach/pupilStore'
import { pupilWorkouts } from '#/workout/state/unfinishedWorkouts'

/**
 * A pupil whom the coach has written down gets another identifier by registering. The screens that
 * show them go on with that one, and so does a workout that the coach has not saved for them yet.
 */
export const followPupils = () =>
  usePupilStore.subscribe(({ coops }, before) => {
    for (const { id, pupilId } of coops) {
      const earlier = before.coops.find((coop) => coop.id === id)
      if (!earlier || earlier.pupilId === pupilId) continue
      pupilWorkouts.rename(earlier.pupilId, pupilId)
      renameRoutes(earlier.pupilId, pupilId)
    }
  })

function renameRoutes(from: string, pupilId: string) {
  for (const navigator of [MasterNavigator, PupilDetailsNavigator]) {
    for (const place of placesOf(from, navigator.container?.getRootState())) {
      navigator.dispatch({ ...CommonActions.setParams({ pupilId }), ...place })
    }
  }
}

/**
 * Where actions for them go. Without its stack as the target, one reaches only the screens in front
 * and those around them.
 */
function placesOf(
  pupilId: string,
  state: NavigationState | PartialState<NavigationState> | undefined,
): { source: string; target?: string }[] {
  return (state?.routes ?? []).flatMap(({ key, params, state: inner }) => {
    const isTheirs = key && params && 'pupilId' in params && params.pupilId === pupilId
    return [...(isTheirs ? [{ source: key, target: state?.key }] : []), ...placesOf(pupilId, inner)]
  })
}
