/*
 * Shows the folder of the draft and opens the screen to select another, whose choice is written
 * back to the store.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { useCoachProgramFolders } from '#/state/coach/programFolderStore'
import { icons } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useWorkoutProgramContextStore } from '../editorStore'

export function PlanFolderRow() {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  const useEditor = useWorkoutProgramContextStore()
  const folderId = useEditor(({ workoutPlan }) => workoutPlan.workoutProgramFolderId)
  // Undefined while the draft has no folder or the folder is not in the coach's list; the row then
  // asks to select one.
  const folder = useCoachProgramFolders(({ folders }) => folders.find(({ id }) => id === folderId))

  function choose() {
    navigation.navigate('SelectPlanFolder', {
      selectedFolderId: folderId,
      // A call without a folder changes nothing, so the draft keeps the one it has.
      onSelect: (chosen) => chosen && useEditor.getState().changeFolder(chosen.id),
    })
  }

  return (
    <Row.Button
      icon={icons.folder}
      title={folder?.name ?? t('folder.select_folder')}
      onPress={choose}
    />
  )
}
