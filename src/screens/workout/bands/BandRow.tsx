/*
 * Shows one training band with its loop, name, power and date, and offers to edit or delete it
 * when pressed. The action sheet leads either to the band form or to a second question, and the
 * store is asked to delete once that is confirmed. The row keeps no state of its own and draws
 * what its `band` prop holds.
 */
import { StyleSheet, View } from 'react-native'
import type { TrainingBandDto } from '#/api'
import { BandLoop } from '#/features/keyboard/selectors/BandLoop'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { ThemedActionSheet } from '#/services/feedback/actionSheet'
import { reportFailure } from '#/services/feedback/reportFailure'
import { useTrainingBandStore } from '#/state/bands/bandStore'
import { Alert, Spacing, Text } from '#/ui'
import { ThemedContainer } from '#/ui/components/cards/ThemedContainer'
import { useUnits } from '#/workout/arithmetic/useUnits'

export function BandRow({ band }: { band: TrainingBandDto }) {
  const { t, moment } = useLocalize()
  const { printUnits } = useUnits()
  const power = printUnits(band.weight)

  // `destructiveButtonIndex` counts from zero through the options, so it has to move along with
  // the delete entry when options are added or reordered.
  function showOptions() {
    // The whole band travels as a route param, and the form takes its starting values from it.
    const edit = () => Navigation.navigate('NewTrainingBand', { mode: 'edit', band })
    ThemedActionSheet({
      message: `${band.name} ${power}`,
      options: [
        { title: t('common.button.edit'), onPress: edit },
        { title: t('common.button.delete'), onPress: askToDelete },
      ],
      destructiveButtonIndex: 1,
    })
  }

  function askToDelete() {
    // The store is read at the press, which spares each row a subscription. Nothing waits for the
    // deletion, so a rejection has to be caught here to reach the user.
    const remove = () => useTrainingBandStore.getState().deleteBand(band).catch(reportFailure)
    Alert.alert(t('alerts.delete_band_description'), undefined, [
      { text: t('common.button.delete'), style: 'destructive', onPress: remove },
      { text: t('common.button.cancel'), style: 'cancel' },
    ])
  }

  return (
    <ThemedContainer style={styles.row} onPress={showOptions} onLongPress={showOptions}>
      <BandLoop weight={band.weight} color={band.color} width={20} height={45} />
      <View style={styles.texts}>
        <Text variant="headline" numberOfLines={2}>
          {band.name}
        </Text>
        <Text tabular variant="subhead" color="inactive">
          {power}
        </Text>
      </View>
      <Text tabular variant="footnote" color="inactive">
        {`${t('common.added_at')} ${moment(band.createdAt).format('L')}`}
      </Text>
    </ThemedContainer>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Horizontal },
  texts: { flex: 1, gap: 2, alignItems: 'flex-start' },
})
