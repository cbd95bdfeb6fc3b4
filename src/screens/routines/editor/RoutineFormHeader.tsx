/*
 * Edits a routine's name, notes and folder at the top of the form. Values are read from the editor
 * store in the context and each change is dispatched straight back to it, so nothing is kept here
 * and RoutineForm finds the current state when it saves.
 */
import { LongText, ShortText } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import { useLocalize } from '#/localization/LocalizationContext'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { icons, Spacer } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'

export function RoutineFormHeader() {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  // The context holds the store hook itself: it is called with selectors and also carries
  // dispatch. The local name starts with "use" because it is called as a hook.
  const useEditor = useWorkoutContext()
  const { dispatch } = useEditor
  // A name nobody has touched is null and shows as an empty field. Clearing a typed name leaves ''
  // instead, which RoutineForm refuses to save.
  const name = useEditor(({ workout }) => workout.name)
  const notes = useEditor(({ workout }) => workout.notes)
  const folderId = useEditor(({ workout }) => workout.routineGroupId)
  // Undefined when the routine has no folder or its id matches no group; the button then shows the
  // prompt to select one.
  const folder = useRoutineStore(({ groups }) => groups.find(({ id }) => id === folderId))

  function chooseFolder() {
    navigation.navigate('SelectRoutineGroup', {
      selectedFolderId: folder?.id,
      // The picker may hand back nothing, in which case the folder id is dispatched as undefined.
      onSelect: (chosen) =>
        dispatch({ type: '@workout/CHANGE_ROUTINE_FOLDER', folderId: chosen?.id }),
    })
  }

  return (
    <>
      <Row.Group>
        <Row.Input
          placeholder={t('routine.routine_name')}
          maxLength={ShortText.maxLength}
          value={name ?? ''}
          onFocus={() => keyboardCommands.dismiss()}
          onChangeText={(name) => dispatch({ type: '@workout/SET_WORKOUT_NAME', name })}
        />
        <Row.Input
          multiline
          placeholder={t('workout.notes')}
          maxLength={LongText.maxLength}
          value={notes ?? ''}
          onFocus={() => keyboardCommands.dismiss()}
          onChangeText={(notes) => dispatch({ type: '@workout/SET_NOTES', notes })}
        />
      </Row.Group>
      <Row.Group title={t('folder.folder')}>
        <Row.Button
          icon={icons.folder}
          title={folder?.name ?? t('folder.select_folder')}
          onPress={chooseFolder}
        />
      </Row.Group>
      <Spacer />
    </>
  )
}
