/*
 * Lists the routines with a search field and hands the pressed one to the onSelect that came with
 * the route. usePicker supplies the field, the close button and the pick function, which leaves
 * the screen with the choice. The list is filtered on each render from the routines in the store
 * and the current search text.
 */
import { StyleSheet } from 'react-native'
import { RoutineCard } from '#/features/routines/RoutineCard'
import { RoutineActions } from '#/features/routines/routineActions'
import { useLocalize } from '#/localization/LocalizationContext'
import { toSentence } from '#/localization/sentence'
import type { ScreenProps } from '#/navigation/params/all'
import { EmptyListPlaceholder, Header, ScreenFlatList, Spacer, Spacing } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { simplifyQuery } from '#/utils/texts'
import { searchByEveryWords } from '#/workout/exercises/search'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { usePicker } from './usePicker'

/** Picks a routine to start. */
export default function SelectRoutineWorkoutScreen({ route }: ScreenProps<'SelectRoutineWorkout'>) {
  const { t } = useLocalize()
  const routines = useRoutineStore((state) => state.routines)
  const { search, pick } = usePicker(routines, route.params.onSelect)
  // Splitting an empty query still gives one empty word, so the list of words is never empty.
  const words = simplifyQuery(search.text).split(' ')
  // Sets the right side alone, as the close button on the left comes from usePicker.
  useHeader({
    headerRight: () => <Header.AddIcon onPress={() => RoutineActions.createNewRoutine()} />,
  })
  // When routines exist, an empty list can only be due to the query, and noQueryData tells the
  // placeholder so.
  return (
    <>
      {search.field}
      <ScreenFlatList
        data={routines.filter((routine) => searchByEveryWords(words, routine, ({ name }) => name))}
        searchText={search.text}
        contentContainerStyle={styles.list}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <RoutineCard variant="wide" routine={item} onPress={() => pick(item)} />
        )}
        ItemSeparatorComponent={Gap}
        ListEmptyComponent={
          <EmptyListPlaceholder
            title={toSentence(t('routine.no_routines'))}
            noQueryData={routines.length > 0}
          />
        }
      />
    </>
  )
}

const Gap = () => <Spacer x={1.5} />

const styles = StyleSheet.create({ list: { padding: Spacing.Horizontal } })
