/*
 * Lists the user's training bands, with a header button to add one. The bands come straight from
 * `useBands` and no copy is kept here. Editing and deleting are left to `BandRow`.
 */
import { StyleSheet } from 'react-native'
import { toHeading } from '#/localization/heading'
import { useLocalize } from '#/localization/LocalizationContext'
import { toSentence } from '#/localization/sentence'
import type { ScreenProps } from '#/navigation/params/all'
import { isIOS } from '#/platform/flags'
import { useBands } from '#/state/bands/bandStore'
import { Divider, EmptyListPlaceholder, Header, ScreenFlatList, Spacing } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { BandRow } from './BandRow'

export default function TrainingBandListScreen({ navigation }: ScreenProps<'TrainingBandList'>) {
  const { t } = useLocalize()
  const { bands } = useBands()
  // Without bands the placeholder stands alone: the list doesn't scroll, and the padding and the
  // divider are left out.
  const hasBands = bands.length > 0
  useHeader({
    title: toHeading(t('bands.training_bands')),
    // The form is opened without params, which it takes as a request for a new band.
    headerRight: () => <Header.AddIcon onPress={() => navigation.navigate('NewTrainingBand')} />,
  })
  return (
    <ScreenFlatList
      data={bands}
      scrollEnabled={hasBands}
      contentContainerStyle={hasBands && styles.list}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <BandRow band={item} />}
      ListHeaderComponent={isIOS && hasBands ? <Divider withHorizontalSpacing /> : null}
      ListEmptyComponent={
        <EmptyListPlaceholder
          title={toSentence(t('bands.no_training_bands'))}
          subtitle={t('bands.add_first_band_description')}
        />
      }
    />
  )
}

const styles = StyleSheet.create({ list: { paddingTop: Spacing.Horizontal } })
