/*
 * Shows the measurements of one body site and lets the user delete them, add one or step to a
 * neighbouring site. The site lives in the route parameters: stepping only replaces the parameter,
 * and the title, entries and neighbours follow from it. Deletions go through the store after a
 * confirmation, and the list follows the store.
 */
import { StyleSheet, View } from 'react-native'
import { useShallow } from 'zustand/react/shallow'
import type { MeasureMuscleGroup } from '#/api'
import { RecordRow } from '#/features/body/RecordRow'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { reportFailure } from '#/services/feedback/reportFailure'
import { useMeasurementStore } from '#/state/body/measurementStore'
import { siteName } from '#/state/body/overviewMessage'
import { EmptyListPlaceholder, Header, ScreenFlatList, Spacing, Text } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useIsTight } from '#/ui/layout/useIsTight'
import { isKnownSite, UnknownSite } from './UnknownSite'

type Props = ScreenProps<'BodyMeasurement'>

/**
 * Checks the site before SiteHistory mounts, so the hooks there run only for a known site and need
 * no early return among them.
 */
export default function BodyMeasureScreen(props: Props) {
  return isKnownSite(props.route.params.measurePart) ? <SiteHistory {...props} /> : <UnknownSite />
}

function SiteHistory({ route, navigation }: Props) {
  const site = route.params.measurePart
  const { t, moment } = useLocalize()
  // `filter` builds a new array on each call. useShallow compares the entries instead, so other
  // changes in the store do not count as a change here.
  const entries = useMeasurementStore(
    useShallow((store) => store.measurementHistory.filter(({ bodyPart }) => bodyPart === site)),
  )
  const settings = useMeasurementStore((store) => store.measureBodyParts)
  // Hidden sites are skipped when stepping, but the current one stays in even if hidden, as its
  // place is needed to find its neighbours.
  const sites = settings.filter(({ name, visible }) => visible || name === site)
  const place = sites.findIndex(({ name }) => name === site)
  // At either end the index falls outside the list, which gives undefined and disables that arrow.
  // For the first of three sites, `place` is 0, so `previous` reads index -1 and `next` index 1.
  const [previous, next] = [sites[place - 1]?.name, sites[place + 1]?.name]
  // The arrows to other sites give way to "Add", which is the only way to a new entry.
  const hidesSteps = useIsTight()
  // Changes the site on the same screen instead of opening another, so going back leaves the
  // history at once however many sites were stepped through.
  const show = (measurePart?: MeasureMuscleGroup) =>
    measurePart && navigation.setParams({ measurePart })

  useHeader({
    title: siteName(site),
    headerRight: () => (
      <View style={styles.controls}>
        {!hidesSteps && (
          <Header.UpDown
            upDisabled={!previous}
            downDisabled={!next}
            onUpPress={() => show(previous)}
            onDownPress={() => show(next)}
          />
        )}
        <Header.AddIcon
          onPress={() => navigation.navigate('AddBodyMeasurement', { bodyPart: site })}
        />
      </View>
    ),
  })

  const offerDeletion = (id: string) =>
    confirmDestructive({
      button: t('common.button.delete'),
      // The deletion is asynchronous, so its failure is caught here and reported; otherwise the
      // rejection would go unhandled.
      onConfirm: () =>
        useMeasurementStore.getState().deleteBodyMeasurement(id).catch(reportFailure),
    })

  return (
    <ScreenFlatList
      data={entries}
      keyExtractor={({ id }) => id}
      contentContainerStyle={styles.content}
      ListEmptyComponent={<EmptyListPlaceholder />}
      renderItem={({ item }) => (
        <RecordRow onLongPress={() => offerDeletion(item.id)}>
          <Text variant="callout" weight="600">
            {moment(item.createdAt).format('LL')}
          </Text>
          <Text tabular>{item.circumference} cm</Text>
        </RecordRow>
      )}
    />
  )
}

const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Base },
  content: { paddingTop: Spacing.Base, paddingBottom: Spacing.Large },
})
