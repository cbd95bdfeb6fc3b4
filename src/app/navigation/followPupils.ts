import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native'
import { MasterNavigator, PupilDetailsNavigator } from '#/navigation/navigator'
import { usePupilStore } from '#/state/coach/pupilStore'

/**
 * A pupil whom the coach has written down gets another identifier by registering. The screens that
 * show them, or hold a workout for them, go on with that one.
 */
export const followPupils = () =>
  usePupilStore.subscribe(({ coops }, before) => {
    for (const { id, pupilId } of coops) {
      const earlier = before.coops.find((coop) => coop.id === id)
      if (earlier && earlier.pupilId !== pupilId) rename(earlier.pupilId, pupilId)
    }
  })

function rename(from: string, pupilId: string) {
  for (const navigator of [MasterNavigator, PupilDetailsNavigator]) {
    for (const source of routesOf(from, navigator.container?.getRootState())) {
      navigator.dispatch({ ...CommonActions.setParams({ pupilId }), source })
    }
  }
}

function routesOf(
  pupilId: string,
  state: NavigationState | PartialState<NavigationState> | undefined,
): string[] {
  return (state?.routes ?? []).flatMap(({ key, params, state: inner }) => {
    const isTheirs = key && params && 'pupilId' in params && params.pupilId === pupilId
    return [...(isTheirs ? [key] : []), ...routesOf(pupilId, inner)]
  })
}
