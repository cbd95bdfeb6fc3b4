import { StyleSheet, View } from 'react-native'
import type { TrainingBandDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { ThemedActionSheet } from '#/services/feedback/actionSheet'
import { reportFailure } from '#/services/feedback/reportFailure'
import { useTrainingBandStore } from '#/state/bands/bandStore'
import { Alert, Radius, Spacing, Text, useColor } from '#/ui'
import { ThemedContainer } from '#/ui/components/cards/ThemedContainer'
import { useUnits } from '#/workout/arithmetic/useUnits'

const LOOP_WIDTH = 20

export function BandRow({ band }: { band: TrainingBandDto }) {
  const { t, moment } = useLocalize()
  const { printUnits } = useUnits()
  const outlineColor = useColor('inactive')
  const power = printUnits(band.weight)
  const thickness = Math.min(Math.max(band.weight / 5, 1), LOOP_WIDTH / 2)

  function showOptions() {
    const edit = () => Navigation.navigate('NewTrainingBand', { mode: 'edit', band })
    ThemedActionSheet({
      message: `${band.name} ${power}`,
      options: [
        { title: t('common.button.cancel') },
        { title: t('common.button.edit'), onPress: edit },
        { title: t('common.button.delete'), onPress: askToDelete },
      ],
      cancelButtonIndex: 0,
      destructiveButtonIndex: 2,
    })
  }

  function askToDelete() {
    const remove = () => useTrainingBandStore.getState().deleteBand(band).catch(reportFailure)
    Alert.alert(t('alerts.delete_band_description'), undefined, [
      { text: t('common.button.delete'), style: 'destructive', onPress: remove },
      { text: t('common.button.cancel'), style: 'cancel' },
    ])
  }

  return (
    <ThemedContainer style={styles.row} onPress={showOptions} onLongPress={showOptions}>
      <View
        style={[styles.loop, { borderColor: band.color, borderWidth: thickness, outlineColor }]}
      />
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
  // The rim shows a black band in the dark, and a white one in the light.
  loop: {
    width: LOOP_WIDTH,
    height: 45,
    borderRadius: Radius.Full,
    outlineWidth: 1,
    outlineStyle: 'solid',
  },
  texts: { flex: 1, gap: 2, alignItems: 'flex-start' },
})
