/*
 * Tries the list pieces with small and very large data: a flat history, the same workouts by
 * month, several carousels and rows that can be dragged. The workouts are computed once at load
 * from their index, so they are the same on each run. Samples that change, such as History and
 * Measurements, copy what they need into their own state and leave the shared arrays as they are.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LinkButton } from '../buttons/LinkButton'
import { ThemedTouchable } from '../buttons/ThemedTouchable'
import { Icon } from '../icons/Icon'
import { Radius } from '../layout/radius'
import { Spacing } from '../layout/spacing'
import { CAROUSEL_ITEM_SPACING, CAROUSEL_ITEM_WIDTH } from '../lists/carouselMeasures'
import type { DraggableRowInfo } from '../lists/DraggableRow'
import { FlatListCarousel } from '../lists/FlatListCarousel'
import {
  NestableDraggableFlatList,
  NestableScrollContainer,
} from '../lists/NestableDraggableFlatList'
import { ScreenFlatList } from '../lists/ScreenFlatList'
import { ScreenSectionList, type SectionListHandle } from '../lists/ScreenSectionList'
import { ScrollCarousel } from '../lists/ScrollCarousel'
import { SectionCarousel } from '../lists/SectionCarousel'
import { DividerSeparator } from '../pieces/Divider'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'
import { type GallerySection, Specimen } from './section'

const names = ['Push day', 'Pull day', 'Legs', 'Upper body', 'Full body', 'Conditioning']

/**
 * Varies the rows by remainders instead of chance. Index 11 gives "Conditioning" (11 % 6 = 5), 6
 * sets (11 % 9 + 4) and 5700 kg (407 % 90 = 47, plus 10, times 100), and it has notes because 11 %
 * 7 = 4. Three of each seven in a row have notes, so row heights differ. The empty name is there
 * for the type checker, as the remainder stays within the array.
 */
const workouts: Workout[] = Array.from({ length: 5000 }, (_, index) => ({
  id: `workout-${index}`,
  name: names[index % names.length] ?? '',
  details: `${(index % 9) + 4} sets, ${(((index * 37) % 90) + 10) * 100} kg`,
  notes: index % 7 > 3 ? 'Slept badly, still a new record on the last set.' : undefined,
}))

/**
 * Cuts the workouts into 250 slices of 20, which uses each of the 5,000 once. "Month 200" has
 * index 199 and holds the indexes 3980 to 3999. A change to either length has to keep the product
 * equal, or months end up empty or workouts are left out.
 */
const months = Array.from({ length: 250 }, (_, index) => ({
  title: `Month ${index + 1}`,
  data: workouts.slice(index * 20, index * 20 + 20),
}))

interface Workout {
  id: string
  name: string
  details: string
  notes?: string
}

export const listsSection: GallerySection = {
  title: 'Lists',
  // Where a carousel is given an itemWidth, the card's width has to agree with it, as with 200
  // here; the screen-wide one passes none and sizes its cards by CAROUSEL_ITEM_WIDTH. The empty
  // carousel names its type argument because an empty array offers nothing to infer Workout from.
  Content: () => (
    <>
      <Specimen name="5,000 workouts">
        <History />
      </Specimen>
      <Specimen name="5,000 workouts by month">
        <Months />
      </Specimen>
      <Specimen name="carousel">
        <FlatListCarousel
          data={workouts.slice(0, 9)}
          itemWidth={200}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <Card {...item} width={200} />}
        />
      </Specimen>
      <Specimen name="screen-wide carousel">
        <FlatListCarousel
          data={workouts.slice(0, 4)}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <Card {...item} width={CAROUSEL_ITEM_WIDTH} />}
        />
      </Specimen>
      <Specimen name="carousel of views">
        <ScrollCarousel>
          {workouts.slice(0, 3).map((workout) => (
            <View key={workout.id} style={{ marginEnd: CAROUSEL_ITEM_SPACING }}>
              <Card {...workout} width={CAROUSEL_ITEM_WIDTH} />
            </View>
          ))}
        </ScrollCarousel>
      </Specimen>
      <Specimen name="titled carousel">
        <SectionCarousel
          sectionTitle="Received plans"
          rightButton={{ onPress: () => {} }}
          data={workouts.slice(0, 3)}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <Card {...item} width={200} />}
        />
      </Specimen>
      <Specimen name="empty carousel">
        <SectionCarousel<Workout>
          sectionTitle="Routines"
          data={[]}
          renderItem={() => null}
          emptyPlaceholderTitle="No Routines"
          emptyPlaceholderDescription="Add your first Routine to start your workout templates faster!"
        />
      </Specimen>
      <Specimen name="draggable rows">
        <Measurements />
      </Specimen>
    </>
  ),
}

function History() {
  const [history, setHistory] = useState(workouts)
  // Made anew on each render and added only on a press. The id follows the length, so the first is
  // "new-5000" and the next "new-5001"; this stays unique as long as rows are never removed.
  const newest = { id: `new-${history.length}`, name: 'New workout', details: 'Just now' }
  return (
    <>
      <LinkButton title="Add workout" onPress={() => setHistory([newest, ...history])} />
      <View style={styles.screen}>
        <ScreenFlatList
          data={history}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <WorkoutRow {...item} />}
          ItemSeparatorComponent={DividerSeparator}
        />
      </View>
    </>
  )
}

function Months() {
  // Null until the list has mounted, which is why the press uses optional chaining. The target
  // counts from 0, so sectionIndex 199 is "Month 200", far beyond the rows drawn at first.
  const list = useRef<SectionListHandle<(typeof months)[number]>>(null)
  return (
    <>
      <LinkButton
        title="Go to month 200"
        onPress={() => list.current?.scrollToLocation({ sectionIndex: 199, itemIndex: 0 })}
      />
      <View style={styles.screen}>
        <ScreenSectionList
          ref={list}
          sections={months}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <WorkoutRow {...item} />}
          renderSectionHeader={({ section }) => <MonthHeader title={section.title} />}
          ItemSeparatorComponent={DividerSeparator}
          stickySectionHeadersEnabled
        />
      </View>
    </>
  )
}

/**
 * Notes are optional, and a row without them is one line of text shorter, so the lists can't
 * assume a single row height.
 */
function WorkoutRow({ name, details, notes }: Workout) {
  return (
    <ThemedTouchable style={styles.row}>
      <View>
        <Text variant="headline">{name}</Text>
        <Text variant="footnote" color="inactive">
          {details}
        </Text>
        {notes && <Text variant="subhead">{notes}</Text>}
      </View>
    </ThemedTouchable>
  )
}

function MonthHeader({ title }: { title: string }) {
  // The header sticks to the top while rows pass beneath it, so it needs the page's background;
  // without one, the text of the rows would show through.
  const { colors } = useTheme()
  return (
    <View style={[styles.month, { backgroundColor: colors.Background }]}>
      <Text variant="subhead" weight="600" color="inactive">
        {title}
      </Text>
    </View>
  )
}

function Card({ name, details, width }: Workout & { width: number }) {
  const { colors } = useTheme()
  // Belongs to the single card, so it shows that presses reach the right one: the first press
  // replaces the details with "Opened 1". A card that is unmounted starts again from 0.
  const [presses, setPresses] = useState(0)
  return (
    <ThemedTouchable
      style={[styles.card, { width, backgroundColor: colors.BackgroundSecondary }]}
      onPress={() => setPresses(presses + 1)}
    >
      <Text variant="headline">{name}</Text>
      <Text variant="footnote" color="inactive">
        {presses > 0 ? `Opened ${presses}` : details}
      </Text>
    </ThemedTouchable>
  )
}

/**
 * The names double as keys for the draggable list, so each may appear only once.
 */
const sites = ['Neck', 'Shoulders', 'Chest', 'Biceps', 'Forearms', 'Waist', 'Hips', 'Thighs']

function Measurements() {
  // Starts in the order of sites and takes over the reordered data after each drag. Skipping that
  // would hand the list its old order on the next render.
  const [rows, setRows] = useState(sites)
  return (
    <NestableScrollContainer style={styles.measurements}>
      <NestableDraggableFlatList
        data={rows}
        keyExtractor={(site) => site}
        renderItem={(info) => <Measurement {...info} />}
        onDragEnd={({ data }) => setRows(data)}
      />
    </NestableScrollContainer>
  )
}

/**
 * A long press calls drag, which the list supplies for this row, and a short tap does nothing. The
 * delay keeps an ordinary scroll that begins on a row from picking it up at once.
 */
function Measurement({ item, drag, isActive }: DraggableRowInfo<string>) {
  const { colors } = useTheme()
  // The row being dragged turns to another grey, which sets it apart from the rows it passes over.
  const backgroundColor = isActive ? colors.Gray(4) : colors.BackgroundSecondary
  return (
    <ThemedTouchable
      style={[styles.row, styles.draggable, { backgroundColor }]}
      onLongPress={drag}
      delayLongPress={200}
    >
      <Text variant="headline">{item}</Text>
      <Icon name="reorder-three-outline" size={30} color={colors.Gray(2)} />
    </ThemedTouchable>
  )
}

/**
 * The heights of screen and measurements give those lists a viewport of their own inside the
 * gallery's scrolling page. Without a bound, a list of 5,000 rows would stretch to its full
 * length, and windowing would have nothing to leave out.
 */
const styles = StyleSheet.create({
  screen: { height: 500 },
  measurements: { height: 320 },
  row: { paddingVertical: 10, paddingHorizontal: Spacing.Horizontal },
  month: { paddingVertical: 6, paddingHorizontal: Spacing.Horizontal },
  card: {
    padding: Spacing.Large,
    borderRadius: Radius.Large,
    height: 110,
    justifyContent: 'flex-end',
  },
  draggable: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
