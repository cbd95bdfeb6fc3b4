/*
 * Connects the general folder picker to the routine store, which supplies the folders and creates
 * new ones; the remaining props come from the route.
 */
import { FolderPicker } from '#/features/folders/FolderPicker'
import type { ScreenProps } from '#/navigation/params/all'
import { useRoutineStore } from '#/workout/routines/routineStore'

export default function SelectRoutineGroupScreen({ route }: ScreenProps<'SelectRoutineGroup'>) {
  const folders = useRoutineStore((state) => state.groups)
  const createFolder = useRoutineStore((state) => state.createFolder)
  return <FolderPicker {...route.params} folders={folders} createFolder={createFolder} />
}
