/*
 * Shows the weight history as a list, with the summary and the chart scrolling along as its
 * header. Both read the store themselves, so nothing is handed to them. A long press on an entry
 * opens its actions: editing goes to the form with that entry, deleting goes straight to the
 * store.
 */
import { StyleSheet, View } from 'react-native'
import { useFreshMeasurements } from '#/features/body/useFreshMeasurements'
import { useWeightActions } from '#/features/body/useWeightActions'
import { WeightHistoryItem } from '#/features/body/WeightHistoryItem'
import type { ScreenProps } from '#/navigation/params/all'
import { useMeasurementStore } from '#/state/body/measurementStore'
import { Header, ScreenFlatList, Spacing } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { WeightChart } from './WeightChart'
import { WeightSummary } from './WeightSummary'

export default function WeightScreen({ navigation }: ScreenProps<'Weight'>) {
  useFreshMeasurements('weights')
  const history = useMeasurementStore((store) => store.weightHistory)
  const showActions = useWeightActions({
    onEdit: (updateData) => navigation.navigate('UpdateWeight', { updateData }),
    // Reads the store at the moment of the call, as an action needs no subscription.
    onDelete: (entry) => useMeasurementStore.getState().deleteWeight(entry),
  })

  useHeader({
    // Without params the form has no entry to edit, so it adds a new one.
    headerRight: () => <Header.AddIcon onPress={() => navigation.navigate('UpdateWeight')} />,
  })

  // The list header is passed as an element, not as an inline component. A new component type on
  // each render would remount the chart and lose the chosen period.
  return (
    <ScreenFlatList
      data={history}
      keyExtractor={({ id }) => id}
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        <View style={styles.top}>
          <WeightSummary />
          <WeightChart />
        </View>
      }
      renderItem={({ item, index }) => (
        <WeightHistoryItem item={item} index={index} history={history} onLongPress={showActions} />
      )}
    />
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: Spacing.Large },
  top: {
    ...Spacing.HorizontalSpacing,
    gap: Spacing.Large,
    paddingTop: Spacing.Large,
    paddingBottom: Spacing.Base,
  },
})
