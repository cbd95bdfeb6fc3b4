/*
 * Shows the running workout in the panel, names the header after it and offers a menu for its
 * settings, notes, finish and deletion. The store of the running workout is provided through
 * context, from which the duration timer reads it, while the menu and the footer use that same
 * store directly. The panel is mounted after the frame of the screen, and the wake lock lives in a
 * component of its own.
 */
import { useEffect, useLayoutEffect, useMemo } from 'react'
import { WorkoutPanelContainer } from '#/features/workoutPanel/WorkoutPanelContainer'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import type { ScreenProps } from '#/navigation/params/all'
import { keepAwake } from '#/platform/keepAwake'
import { errorReporter } from '#/services/logging/errorReporter'
import { useWorkoutFlag } from '#/state/preferences/workoutFlags'
import { type ContextMenuAction, Header } from '#/ui'
import { useGrowth } from '#/ui/lists/useGrowth'
import { WorkoutActions } from '#/workout/actions'
import { useWorkoutStore } from '#/workout/state/stores'
import { useWorkoutLocalSettings } from '#/workout/trainingSettings'
import { WorkoutStoreContext } from '#/workout/WorkoutStoreContext'
import { NewWorkoutFooter } from './NewWorkoutFooter'
import { useLeaveAfterWorkout } from './useLeaveAfterWorkout'
import { WorkoutDurationTimer } from './WorkoutDurationTimer'

/** A longer title needs the room of the back button's text. */
const LONG_NAME = 26

/** The running workout. */
export default function NewWorkoutScreen({ navigation }: ScreenProps<'NewWorkout'>) {
  const { t } = useLocalize()
  const name = useWorkoutStore(({ workout }) => workout.name) ?? ''
  const settings = useWorkoutLocalSettings((state) => state.settings)
  // `checkProgressEnabled` follows the spread and so wins over a stored value. The memo hands on
  // the same object until the settings change, so that an ordinary render doesn't look like a new
  // config.
  const config = useMemo(() => ({ ...settings, checkProgressEnabled: true }), [settings])
  const isAlwaysOn = useWorkoutFlag('isAlwaysOn')
  useLeaveAfterWorkout(navigation.goBack)

  // The header comes a frame earlier: all at once would keep the next press waiting.
  const isFramed = useGrowth(1) === 1

  // A layout effect sets the title before the screen is painted. An empty name falls back to the
  // general title. A name of 26 characters keeps the default back button, and one of 27 makes it
  // minimal.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: name || t('workout.new_workout'),
      headerBackButtonDisplayMode: name.length > LONG_NAME ? 'minimal' : 'default',
      headerRight: () => <WorkoutMenu />,
    })
  }, [navigation, name, t])

  return (
    <WorkoutStoreContext value={useWorkoutStore}>
      {isAlwaysOn && <KeepAwake />}
      {isFramed && (
        <WorkoutPanelContainer
          config={config}
          header={<WorkoutDurationTimer />}
          footer={<NewWorkoutFooter />}
        />
      )}
    </WorkoutStoreContext>
  )
}

/**
 * Draws nothing: being mounted is what keeps the screen awake. Leaving the screen or switching the
 * preference off unmounts it, and the cleanup then lets the device sleep again. Failures are
 * reported and don't disturb the workout.
 */
function KeepAwake() {
  useEffect(() => {
    keepAwake.activate().catch(errorReporter.capture)
    // `void` drops the promise, as React expects a cleanup to return nothing.
    return () => void keepAwake.deactivate().catch(errorReporter.capture)
  }, [])
  return null
}

function WorkoutMenu() {
  const { t } = useLocalize()
  const actions: ContextMenuAction[] = [
    {
      title: t('settings.title'),
      systemIcon: 'slider.horizontal.3',
      onPress: () => Navigation.navigate('WorkoutSettings'),
    },
    {
      title: t('workout.finish_workout'),
      systemIcon: 'checkmark',
      onPress: () => WorkoutActions.finishCurrentWorkout(useWorkoutStore),
    },
    { title: t('common.edit_notes'), systemIcon: 'pencil', onPress: editNotes },
    {
      title: t('workout.delete_workout'),
      systemIcon: 'xmark',
      destructive: true,
      onPress: () => WorkoutActions.removeCurrentWorkout(useWorkoutStore),
    },
  ]
  return <Header.Options actions={actions} />
}

/**
 * The notes are read at the press, so the menu needs no subscription to them. Each change that the
 * notes screen passes back is dispatched to the running workout's store.
 */
function editNotes() {
  Navigation.navigate('Notes', {
    notes: useWorkoutStore.getState().workout.notes ?? undefined,
    autoSave: true,
    onChange: (notes: string) => useWorkoutStore.dispatch({ type: '@workout/SET_NOTES', notes }),
  })
}
