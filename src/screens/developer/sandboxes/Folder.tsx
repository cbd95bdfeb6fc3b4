import { AccordionSection, Alert, icons, Row, WrappedContextMenu } from '../kit'
import type { SampleFolder } from './sampleFolders'

const ACTIONS = [{ title: 'item' }]

export function Folder({ folder }: { folder: SampleFolder }) {
  return (
    <AccordionSection
      section={folder}
      expandKey={folder.title}
      renderItem={([title, description]) => (
        <WrappedContextMenu key={title} actions={ACTIONS}>
          <Row.Button
            title={title}
            label={description}
            hideArrow
            onPress={() => Alert.alert(title, description)}
          />
        </WrappedContextMenu>
      )}
      EmptyComponent={
        <Row.Button
          variant="primary"
          isPreferred
          icon={icons.addCircleOutline}
          title="Kliknij aby dodać plan"
          label="Brak Planów w tym folderze"
          onPress={() => Alert.alert('Dodaj plan')}
        />
      }
    />
  )
}
