/*
 * Shows the folders as checkboxes and hands the chosen one to the caller. A press on a row and a
 * newly made folder both end in choose, which moves the tick, leaves the screen and then reports.
 */
import { useState } from 'react'
import type { FolderDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { EmptyListPlaceholder, Header, icons, ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import { askForName } from './folderActions'

interface Props {
  folders: readonly FolderDto[]
  selectedFolderId?: string | null
  /** Gives nothing if it has made none. */
  createFolder(name: string): Promise<FolderDto | undefined>
  /** Called after the screen has left; with nothing when the ticked folder was pressed. */
  onSelect(folder?: FolderDto): void
}

/** A whole screen: one of the folders is chosen, or a new one. */
export function FolderPicker({ folders, selectedFolderId, createFolder, onSelect }: Props) {
  const { t } = useLocalize()
  const { isShown, leave } = useLeave()
  // A copy of its own, so the tick moves at once, without waiting for the caller to pass a new id.
  const [selectedId, setSelectedId] = useState(selectedFolderId)

  function choose(folder?: FolderDto) {
    // Drops a second quick press, and also a folder whose creation ends after the user has left:
    // it then exists, but is not selected.
    if (!isShown()) return
    setSelectedId(folder?.id)
    leave()
    onSelect(folder)
  }

  async function create(name: string) {
    // A rejection is not caught here, because askForName reports it and asks again.
    const folder = await createFolder(name)
    if (folder) choose(folder)
  }

  const add = () => askForName(t('folder.enter_folder_name'), create)
  const offer = { title: t('folder.create_new_folder'), onPress: add }
  useHeader({
    headerRight: () => (
      <Header.Icon {...icons.folderAdd} aria-label={t('common.button.add')} onPress={add} />
    ),
  })

  // Must stay below the hooks, which have to run in the same order whether or not there are
  // folders.
  if (folders.length === 0) return <EmptyListPlaceholder button={offer} />
  return (
    <ScreenScrollView>
      <Row.Group>
        {folders.map((folder) => (
          <Row.Checkbox
            key={folder.id}
            icon={icons.folder}
            title={folder.name}
            checked={folder.id === selectedId}
            onPress={(wasChecked) => choose(wasChecked ? undefined : folder)}
          />
        ))}
      </Row.Group>
    </ScreenScrollView>
  )
}
