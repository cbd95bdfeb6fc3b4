/*
 * Shows the exercises as one flat list in which a string is a section title and an object is an
 * exercise. The search text, the selection and the route's filter go into `useListContent`, and
 * its entries feed both the list and the column of letters. These two are linked both ways: rows
 * in sight write their letter into a small store that the column reads, and a picked letter
 * scrolls the list to its title. What a press on a row does is left to `useChoice`.
 */
import { FlashList, type FlashListRef, type ListRenderItemInfo } from '@shopify/flash-list'
import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { createStore } from 'zustand'
import { ExerciseListItem } from '#/features/exercises/ExerciseListItem'
import { useExerciseListFilters } from '#/features/exercises/listFilters'
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { initialOf } from '#/localization/collation'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import type { ExerciseListParams } from '#/navigation/params/exercises'
import { isWeb } from '#/platform/flags'
import { systemKeyboard } from '#/platform/systemKeyboard'
import { EmptyPlaceholder, icons, readableWidth, ScreenSpinner } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { inBrowser } from '#/ui/layout/unlayered'
import { dismissOnDrag } from '#/ui/lists/dismissOnDrag'
import { ListCell } from '#/ui/lists/ListCell'
import { listScroller } from '#/ui/lists/listScroller'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'
import { AlphabeticalScrollPicker } from './AlphabeticalScrollPicker'
import { ExerciseBottomFilter } from './ExerciseBottomFilter'
import { FilterTags } from './FilterTags'
import { FloatingButton } from './FloatingButton'
import { PICKER_WIDTH } from './measures'
import { SectionTitle } from './SectionTitle'
import { useChoice } from './useChoice'
import { type ListEntry, useListContent } from './useListContent'

/**
 * One object shared by all renders, so that a route without parameters does not hand `useChoice` a
 * new one each time.
 */
const PLAIN_LIBRARY: ExerciseListParams = {}
/** Each typed letter redraws the rows beyond the edges too, so these are few. */
const DRAW_DISTANCE = 200
/**
 * A row counts as in sight only when all of it shows, and then at once, without a minimum time.
 */
const FULLY_VISIBLE = { itemVisiblePercentThreshold: 100, minimumViewTime: 0 }
/** After a search the best matches must show, not what was in sight before. */
const FREE_POSITION = { disabled: true }

const FLOATING = 72

/**
 * TypeScript infers a type guard from this comparison, which is what lets the functions below read
 * `entry.id` and pass an entry on as an exercise.
 */
const isTitle = (entry: ListEntry | undefined) => typeof entry === 'string'
/**
 * A title is its own key, so the same title must not occur twice in the entries.
 */
const keyOf = (entry: ListEntry) => (isTitle(entry) ? entry : entry.id)
/**
 * FlashList reuses cells only within one kind, so a title's cell is not rebuilt as an exercise
 * row.
 */
const kindOf = (entry: ListEntry) => (isTitle(entry) ? 'title' : 'exercise')
/**
 * In the alphabetical order a title is itself a letter, and a row gives the initial of its name.
 * In other orders a title is no letter, but then the picker that reads the result is not shown.
 */
const letterOf = (entry: ListEntry) => (isTitle(entry) ? entry : initialOf(getExerciseName(entry)))

/** The library, and the picker for every screen that needs an exercise. */
export default function ExerciseListScreen({ route }: ScreenProps<'ExerciseList'>) {
  const params = route.params ?? PLAIN_LIBRARY
  const { t, locale } = useLocalize()
  const list = useRef<FlashListRef<ListEntry>>(null)
  // `useState` is used for its lazy start, so one store lasts as long as the screen. The screen
  // itself does not subscribe to it.
  const [letter] = useState(() => createStore<string | undefined>(() => undefined))
  const [isFilling, setFilling] = useState(false)
  const search = useHeaderSearch({
    placeholder: t('exercise.search_exercises'),
    autoCapitalize: locale === 'en' ? 'words' : 'sentences',
    hideNavigationBar: true,
  })
  const choice = useChoice(params)
  const { entries, question, sortBy } = useListContent(
    search.text,
    choice.selectedIds,
    params.filter,
  )
  const hasLetters = sortBy === 'alphabetically'
  useFiltersWhileOpen()

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new answer is read from its top
  useLayoutEffect(() => {
    // Runs before the new entries are painted, so they are not first seen at the old scroll
    // position. Clearing the letter makes the picker fall back to the first section until the rows
    // in sight report again.
    list.current?.scrollToTop({ animated: false })
    letter.setState(undefined)
  }, [question])

  function refresh() {
    // Read at the moment of the pull, without subscribing the screen to the whole store.
    const { exercises, refreshAsync } = useExerciseStore.getState()
    // Only an empty library gives way to the full spinner. With exercises at hand the list stays,
    // and the pull control alone shows the progress.
    setFilling(Object.keys(exercises).length === 0)
    // `finally` takes the spinner away after a failure too, and still passes the failure on to the
    // caller.
    return refreshAsync().finally(() => setFilling(false))
  }

  function jumpTo(title: string) {
    // The picker reports only letters found in `activeLetters`, which are the titles of these same
    // entries, so the index exists.
    void list.current?.scrollToIndex({ index: entries.indexOf(title), animated: false })
  }

  // A row is `first` at the top of the list or right after a title. An unselected row gets `false`
  // under multiselect but `undefined` otherwise, which tells "not chosen yet" from "nothing to
  // tick".
  function renderEntry({ item, index }: ListRenderItemInfo<ListEntry>) {
    if (isTitle(item)) return <SectionTitle title={item} isLetter={hasLetters} />
    const isSelected = choice.selectedIds.includes(item.id)
    return (
      <ExerciseListItem
        exercise={item}
        first={index === 0 || isTitle(entries[index - 1])}
        selected={isSelected || (params.multiselect ? false : undefined)}
        onPress={choice.choose}
        onInfoPress={choice.showDetails}
      />
    )
  }

  // Stands below all hooks, since these must run in the same order in every render. The spinner
  // replaces the search field and the filter bar too.
  if (isFilling) return <ScreenSpinner />
  return (
    <>
      {search.field}
      <View style={styles.body}>
        {/* Not a `ScreenFlatList`: these rows hold no state, and reusing them keeps typing quick. */}
        <FlashList
          CellRendererComponent={ListCell}
          renderScrollComponent={listScroller}
          ref={list}
          data={entries}
          renderItem={renderEntry}
          keyExtractor={keyOf}
          getItemType={kindOf}
          drawDistance={DRAW_DISTANCE}
          stickyHeaderIndices={
            hasLetters ? undefined : entries.flatMap((entry, at) => (isTitle(entry) ? at : []))
          }
          maintainVisibleContentPosition={FREE_POSITION}
          viewabilityConfig={FULLY_VISIBLE}
          onViewableItemsChanged={({ viewableItems }) => {
            // The third row in full sight decides, or the last one if fewer are. With 'A', an
            // exercise under it and then 'B' at the top, the letter is already 'B'. When no row is
            // fully in sight the letter stays as it was.
            const telling = viewableItems.slice(0, 3).at(-1)?.item
            if (telling) letter.setState(letterOf(telling))
          }}
          showsVerticalScrollIndicator={!hasLetters}
          contentInsetAdjustmentBehavior="automatic"
          keyboardDismissMode={dismissOnDrag}
          onTouchMove={isWeb ? systemKeyboard.dismiss : undefined}
          keyboardShouldPersistTaps="handled"
          refreshControl={<PullToRefresh onRefresh={refresh} />}
          overrideProps={{ style: styles.list }}
          contentContainerStyle={[
            readableWidth,
            styles.content,
            hasLetters && styles.besideLetters,
          ]}
          ListHeaderComponent={FilterTags}
          ListEmptyComponent={
            <View role="alert">
              <EmptyPlaceholder title={t('exercise.not_found')} style={styles.empty} />
            </View>
          }
          ListFooterComponent={
            <Row.Group variant="primary">
              <Row.Button
                hideArrow
                isPreferred
                icon={icons.plus}
                title={t('exercise.add_new_exercise')}
                onPress={() => choice.create(search.text)}
              />
            </Row.Group>
          }
        />
        <View style={styles.overlay}>
          <View style={[readableWidth, styles.controls]}>
            {hasLetters && (
              <AlphabeticalScrollPicker
                activeLetters={entries.filter(isTitle)}
                value={letter}
                onChange={jumpTo}
              />
            )}
            {params.multiselect && (
              <FloatingButton
                count={choice.selected.length}
                isReady={choice.isReady}
                isSuperset={params.superset}
                onPress={choice.submit}
              />
            )}
          </View>
        </View>
      </View>
      <ExerciseBottomFilter />
    </>
  )
}

/** The filters end with the list, unless an administrator keeps them. */
function useFiltersWhileOpen() {
  const { keepFilters, clearFilters } = useExerciseListFilters()
  // Fixed at the value found on opening, so a change of the setting meanwhile does not alter what
  // happens on leaving.
  const [isKept] = useState(keepFilters)
  // `clearFilters` is returned as the cleanup and so runs when the screen is unmounted. It must
  // keep its identity between renders: a new function would trigger the cleanup and empty the
  // filters while the list is still in use.
  useEffect(() => (isKept ? undefined : clearFilters), [isKept, clearFilters])
}

const styles = StyleSheet.create({
  // The height of one result, for which the filter bar gives way.
  body: { flex: 1, minHeight: 65 },
  // Clear of the floating button, and so is what takes the focus.
  content: { paddingBottom: FLOATING },
  list: inBrowser({ scrollPaddingBottom: FLOATING }),
  besideLetters: { paddingEnd: PICKER_WIDTH },
  empty: { paddingTop: 48, paddingBottom: 24 },
  overlay: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  controls: { flex: 1, pointerEvents: 'box-none' },
})
