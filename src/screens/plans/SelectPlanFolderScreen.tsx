/*
 * Passes the route's parameters to the folder picker, with the coach store's folders and
 * createFolder taking precedence over them.
 */
import { FolderPicker } from '#/features/folders/FolderPicker'
import type { ScreenProps } from '#/navigation/params/all'
import { useCoachProgramFolders } from '#/state/coach/programFolderStore'

export default function SelectPlanFolderScreen({ route }: ScreenProps<'SelectPlanFolder'>) {
  const { folders, createFolder } = useCoachProgramFolders()
  return <FolderPicker {...route.params} folders={folders} createFolder={createFolder} />
}
