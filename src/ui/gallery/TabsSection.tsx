/*
 * Shows the themed tabs twice: as a list of weeks that can be added to and deleted from, and as a
 * disabled bar whose add button has two actions. The weeks live in the local state of their own
 * component.
 */
import { useState } from 'react'
import { ThemedTabs } from '../components/tabs/ThemedTabs'
import { Text } from '../text/Text'
import { type GallerySection, Specimen } from './section'

export const tabsSection: GallerySection = {
  title: 'Tabs',
  Content: () => (
    <>
      <Specimen name="weeks">
        <Weeks />
      </Specimen>
      <Specimen name="disabled, with a menu to add">
        <ThemedTabs
          disabled
          data={['Block 1']}
          renderTabTitle={(block) => block}
          addButton={{ title: 'Add block', actions: [{ title: 'Empty' }, { title: 'Copy' }] }}
        />
      </Specimen>
    </>
  ),
}

function Weeks() {
  const [weeks, setWeeks] = useState([1, 2, 3, 4, 5, 6, 7, 8])
  return (
    <ThemedTabs
      title="Weeks"
      data={weeks}
      initialTab={3}
      keyExtractor={String}
      renderTabTitle={(week) => `Week ${week}`}
      renderTabSubtitle={(week) => (week % 4 === 0 ? 'Deload' : undefined)}
      renderTab={({ item }) => <Text>Training of week {item}</Text>}
      actions={(week) => [
        {
          title: 'Delete',
          destructive: true,
          onPress: () => setWeeks(weeks.filter((other) => other !== week)),
        },
      ]}
      addButton={{
        title: 'Add week',
        // The next number follows the last week, not the count: with week 3 deleted from 1 to 8,
        // the new one is 9. The numbers stay ascending and unique, as the keys require. An empty
        // list begins again at 1.
        onPress: () => setWeeks([...weeks, (weeks.at(-1) ?? 0) + 1]),
      }}
    />
  )
}
