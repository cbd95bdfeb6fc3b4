import { useEffect, useState } from 'react'
import type { WorkoutDto } from '#/api'
import { useNewestCopy } from '#/features/editing/useNewestCopy'
import { keyboardCommands } from '#/features/keyboard/bus'
import type { WorkoutPanelConfig } from '#/features/keyboard/WorkoutConfigContext'
import { useLocalize } from '#/localization/LocalizationContext'
import { Header } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'
import { followCopy, isUnchanged } from '#/workout/state/loadedCopies'
import type { WorkoutStore } from '#/workout/state/stores'
import type { WorkoutState } from '#/workout/state/types'
import { openEditors } from '#/workout/state/workoutEditors'
import { validateWorkout } from '#/workout/validation/validateWorkout'
import { WorkoutStoreContext } from '#/workout/WorkoutStoreContext'
import { EditWorkoutFields } from './EditWorkoutFields'
import { refuseTooLong } from './refuseTooLong'
import { WorkoutPanelContainer } from './WorkoutPanelContainer'
import { WorkoutPanelFooter } from './WorkoutPanelFooter'

interface Props {
  editor: WorkoutStore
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
export function WorkoutEditor(props: Props) {
  const { editor, config, saved, refresh, questionTitle, onSave } = props
  const { t } = useLocalize()
  const isLogged = editor.getState().workout.id !== null
  const isLowest = useIsLowest(editor)
  const leaveSaved = useUnsavedQuestion(isLogged && isLowest, {
    title: questionTitle,
    wouldLose: () => !isUnchanged(editor),
  })
  useNewestCopy(saved, {
    refresh,
    follow: (workout, isInFront) =>
      followCopy(editor, workout, isInFront, () =>
        editor.dispatch({ type: '@workout/LOAD_WORKOUT_DTO', workout }),
      ),
  })

  const save = () =>
    validateWorkout(editor, () => {
      if (!isLogged && refuseTooLong(editor.getState().workout)) return
      keyboardCommands.dismiss()
      onSave(editor.getState(), leaveSaved)
    })

  useHeader({
    headerBackTitle: t('common.button.back'),
    headerLeft: () => <Header.Close />,
    headerRight: () => <Header.Save onPress={save} />,
  })

  return (
    <WorkoutStoreContext value={editor}>
      <WorkoutPanelContainer
        config={config}
        header={<EditWorkoutFields />}
        footer={<WorkoutPanelFooter />}
      />
    </WorkoutStoreContext>
  )
}

/** Whether it is the only editor of its workout, or the lowest: an upper one leaves its corrections to that. */
function useIsLowest(editor: WorkoutStore) {
  const [isLowest] = useState(() => !openEditors.includes(editor))
  useEffect(() => {
    openEditors.push(editor)
    return () => void openEditors.splice(openEditors.lastIndexOf(editor), 1)
  }, [editor])
  return isLowest
}
