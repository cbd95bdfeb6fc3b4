import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import type { WorkoutDto } from '#/api'
import { useNewestCopy } from '#/features/editing/useNewestCopy'
import { keyboardCommands } from '#/features/keyboard/bus'
import type { WorkoutPanelConfig } from '#/features/keyboard/WorkoutConfigContext'
import { useLocalize } from '#/localization/LocalizationContext'
import { Header } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'
import { followCopy, isUnchanged } from '#/workout/state/loadedCopies'
import { coveredEdits, useEditWorkoutStore } from '#/workout/state/stores'
import type { WorkoutState } from '#/workout/state/types'
import { validateWorkout } from '#/workout/validation/validateWorkout'
import { WorkoutStoreContext } from '#/workout/WorkoutStoreContext'
import { EditWorkoutFields } from './EditWorkoutFields'
import { refuseTooLong } from './refuseTooLong'
import { WorkoutPanelContainer } from './WorkoutPanelContainer'
import { WorkoutPanelFooter } from './WorkoutPanelFooter'

interface Props {
  config: WorkoutPanelConfig
  /** The workout as the device has it by now; a new one has no such copy. */
  saved?: WorkoutDto
  /** Asks the backend for a newer one. */
  refresh: () => unknown
  /** Heads the question before changes of a logged workout are lost. */
  questionTitle?: string
  /** With the way out that does not ask. */
  onSave: (edited: WorkoutState, leaveSaved: () => void) => void
}

/** A workout that is not under way, and the buttons that leave it or save it. */
export function WorkoutEditor({ config, saved, refresh, questionTitle, onSave }: Props) {
  const { t } = useLocalize()
  const { isLogged, wouldLose } = useOwnWorkout()
  const leaveSaved = useUnsavedQuestion(isLogged, { title: questionTitle, wouldLose })
  useNewestCopy(saved, {
    refresh,
    follow: (workout, isInFront) =>
      followCopy(useEditWorkoutStore, workout, isInFront, () =>
        useEditWorkoutStore.dispatch({ type: '@workout/LOAD_WORKOUT_DTO', workout }),
      ),
  })

  const save = () =>
    validateWorkout(useEditWorkoutStore, () => {
      if (!isLogged && refuseTooLong(useEditWorkoutStore.getState().workout)) return
      keyboardCommands.dismiss()
      onSave(useEditWorkoutStore.getState(), leaveSaved)
    })

  useHeader({
    headerBackTitle: t('common.button.back'),
    headerLeft: () => <Header.Close />,
    headerRight: () => <Header.Button title={t('common.button.save')} isPreferred onPress={save} />,
  })

  return (
    <WorkoutStoreContext value={useEditWorkoutStore}>
      <WorkoutPanelContainer
        config={config}
        ListHeaderComponent={EditWorkoutFields}
        ListFooterComponent={WorkoutPanelFooter}
      />
    </WorkoutStoreContext>
  )
}

/**
 * From an exercise's history other workouts may be edited over this one, in the same store. This one,
 * too: the upper editor then goes on with the corrections of the lower one.
 */
function useOwnWorkout() {
  const [{ id, isLowest }] = useState(() => {
    const { id } = useEditWorkoutStore.getState().workout
    return { id, isLowest: !coveredEdits.has(id) }
  })
  const onFocus = useCallback(() => {
    const { getState, setState } = useEditWorkoutStore
    const own = coveredEdits.get(id)
    if (own && getState().workout.id !== id) setState(own)
    return () => {
      // When all are closed together, the lowest goes first, and the others must leave nothing behind.
      if (isLowest || coveredEdits.has(id)) coveredEdits.set(id, getState())
    }
  }, [id, isLowest])
  useFocusEffect(onFocus)
  // After the last loss of the focus, which the hook above notes.
  useEffect(() => () => void (isLowest && coveredEdits.delete(id)), [id, isLowest])

  return {
    isLogged: id !== null,
    wouldLose() {
      const shown = useEditWorkoutStore.getState()
      const own = shown.workout.id === id ? shown : coveredEdits.get(id)
      return isLowest && own !== undefined && !isUnchanged(own.workout)
    },
  }
}
