import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { useStoredText } from '#/services/storage/useStored'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useScreenInsets } from '#/ui/lists/useScreenInsets'
import {
  DraggableAccordionProvider,
  DraggableItemScale,
  Header,
  NestableDraggableFlatList,
  NestableScrollContainer,
  ScreenFlatList,
  ScreenScrollView,
  ThemedIcon,
} from '../kit'
import { Folder } from './Folder'
import { SAMPLE_FOLDERS, type SampleFolder } from './sampleFolders'

const KINDS = {
  scroll: 'ScrollView',
  flat: 'FlatList',
  animated_flat: 'Animated.FlatList',
  flash: 'FlashList',
  draggable: 'NestableDraggableFlatList',
}

/** The same folding sections in each kind of list, to compare how they move. */
export default function FolderListDeveloper() {
  const [shown, show] = useStoredText('accordionListType')
  const [folders, setFolders] = useState(SAMPLE_FOLDERS)
  const insets = useScreenInsets({})

  const choices = Object.entries(KINDS).map(([kind, title]) => ({
    title,
    selected: kind === shown,
    onPress: () => show(kind),
  }))
  useHeader({ headerRight: () => <Header.Options actions={choices} /> })

  const list = {
    data: folders,
    keyExtractor: ({ title }: SampleFolder) => `draggable-item-${title}`,
    renderItem: ({ item }: { item: SampleFolder }) => <Folder folder={item} />,
  }

  switch (shown) {
    case 'scroll':
      return (
        <ScreenScrollView>
          {folders.map((folder) => (
            <Folder key={folder.title} folder={folder} />
          ))}
        </ScreenScrollView>
      )
    case 'flat':
      return <FlatList {...list} {...insets} />
    case 'animated_flat':
      return <Animated.FlatList {...list} {...insets} />
    case 'flash':
      return <ScreenFlatList {...list} />
    case 'draggable':
      return (
        <DraggableAccordionProvider delayToDrag={200}>
          <NestableScrollContainer {...insets}>
            <NestableDraggableFlatList
              {...list}
              renderItem={({ item, drag, isActive }) => (
                <DraggableItemScale
                  aria-label={item.title}
                  drag={drag}
                  isActive={isActive}
                  style={styles.draggable}
                >
                  {/* The header and the plans keep their own presses, so the folder is held by its edge. */}
                  <ThemedIcon
                    inactive
                    type="MaterialCommunityIcons"
                    name="drag"
                    size={24}
                    style={styles.grip}
                  />
                  <View style={styles.folder}>
                    <Folder folder={item} />
                  </View>
                </DraggableItemScale>
              )}
              onDragEnd={({ data }) => setFolders(data)}
            />
          </NestableScrollContainer>
        </DraggableAccordionProvider>
      )
    default:
      return null
  }
}

const styles = StyleSheet.create({
  draggable: { flexDirection: 'row' },
  grip: { padding: 10 },
  folder: { flex: 1 },
})
