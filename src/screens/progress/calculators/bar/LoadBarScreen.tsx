/*
 * Turns a typed weight into plates, using what the user owns. The text goes through readNumber
 * into loadTheBar, whose result is drawn on the bar and listed below it. Two messages may appear,
 * together if need be: the plates don't fit on the sleeve, or all of them are not enough.
 */
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { LinkButton, ScreenScrollView, Spacing, Text } from '#/ui'
import { WeightThemedInput } from '#/ui/components/pickers/WeightThemedInput'
import { useLiveText } from '#/ui/text/useLiveText'
import { readNumber, roundTo } from '#/workout/arithmetic/numbers'
import { Barbell } from './Barbell'
import { LoadedPlates } from './LoadedPlates'
import { fitsOnSleeve, loadTheBar } from './loading'
import { usePlateInventory } from './usePlateInventory'

/** Which plates make a weight. */
export function LoadBarScreen({ onEditInventory }: { onEditInventory: () => void }) {
  const { t } = useLocalize()
  const equipment = usePlateInventory()
  const { barWeight, units } = equipment
  const [target, setTarget] = useState('')
  // With a bar of 20 and a pair each of 20, 10 and 5, a target of 85 leaves 32.5 per side. That
  // takes 20 and 10, and the total stays at 80 without a message, since the 5 is still unused.
  // Text that is no number loads nothing.
  const { takenPlates, missingPlates, availableWeight } = useMemo(
    () => loadTheBar(readNumber(target), equipment),
    [target, equipment],
  )

  // When the plates don't fit on the bar, the last that did stay there.
  const [drawn, setDrawn] = useState(takenPlates)
  const fits = fitsOnSleeve(takenPlates)
  // Setting state while rendering makes React render again at once, before the outdated bar is
  // shown. The comparison ends this only if takenPlates keeps its identity, so the memo above and
  // a stable equipment object are both needed.
  if (fits && drawn !== takenPlates) setDrawn(takenPlates)

  // The available weight covers the plates of both sides but not the bar. Pairs of 20, 10 and 5
  // give 70, and a bar of 20 makes it 90.
  const available = `${roundTo(availableWeight + barWeight, 4)} ${units.toLowerCase()}`
  const tooMany = fits ? undefined : t('bar_calculator.to_many_plates')
  const tooFew = missingPlates
    ? t('bar_calculator.available_weight_is', { weight: available })
    : undefined
  const live = useLiveText([tooMany, tooFew].filter(Boolean).join('. '))

  // The bar and the list both get the drawn plates, not the computed ones, so they agree even
  // while the plates don't fit.
  return (
    <ScreenScrollView contentContainerStyle={styles.content}>
      <Barbell value={drawn} />
      <View style={styles.target}>
        <WeightThemedInput
          aria-label={t('bar_calculator.enter_weight')}
          placeholder={t('bar_calculator.enter_weight')}
          width={160}
          maxLength={7}
          value={target}
          onChangeText={setTarget}
        />
        <View {...live} style={styles.messages}>
          {tooMany && <Message text={tooMany} />}
          {tooFew && (
            <>
              <Message text={tooFew} />
              <LinkButton title={t('common.button.edit')} weight="600" onPress={onEditInventory} />
            </>
          )}
        </View>
      </View>
      <LoadedPlates side={drawn} barWeight={barWeight} />
    </ScreenScrollView>
  )
}

const Message = ({ text }: { text: string }) => (
  <Text variant="subhead" color="primary" style={styles.message}>
    {text}
  </Text>
)

const styles = StyleSheet.create({
  content: { gap: Spacing.Large, paddingTop: Spacing.Large, paddingHorizontal: Spacing.Horizontal },
  target: { alignItems: 'center', gap: Spacing.Base },
  messages: { alignItems: 'center', gap: Spacing.Base },
  message: { textAlign: 'center' },
})
