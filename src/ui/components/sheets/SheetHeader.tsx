/*
 * Lays out the top of a sheet: title and submit button in a row, the subtitle below, then a gap
 * and a line. Parts without their option are left out, but the gap stays. `onSubmit` is called as
 * it is, so closing the sheet is left to the caller.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { isWeb } from '#/platform/flags'
import { Spacing } from '../../layout/spacing'
import { HeaderButton } from '../../navHeaders/HeaderButton'
import { Divider } from '../../pieces/Divider'
import { Spacer } from '../../pieces/Spacer'
import { Text } from '../../text/Text'

export interface SheetHeaderOptions {
  title?: string
  subtitle?: string
  /** Brings a button to the end of the title's row. */
  onSubmit?: () => void
  /**
   * Without it the button shows the localized text for "done".
   */
  submitText?: string
  /** Whether a line parts the header from the content. */
  shadowVisible?: boolean
}

/**
 * With `onSubmit` alone the row is still drawn. Its empty text holds the start, so that
 * `space-between` keeps the button at the end, and it loses the heading role, or a screen reader
 * could find a heading without words.
 */
export function SheetHeader(props: SheetHeaderOptions) {
  const { title, subtitle, onSubmit, submitText, shadowVisible = true } = props
  const { t } = useLocalize()
  return (
    <View testID="sheet-header">
      {title || onSubmit ? (
        <View style={styles.row}>
          <Text
            variant="title2"
            weight="bold"
            role={title ? 'heading' : undefined}
            style={styles.title}
          >
            {title}
          </Text>
          {onSubmit && (
            <View style={styles.submit}>
              <HeaderButton title={submitText ?? t('common.button.done')} onPress={onSubmit} />
            </View>
          )}
        </View>
      ) : null}
      {subtitle ? (
        <Text variant="footnote" color="inactive" weight={300} style={styles.subtitle}>
          {subtitle}
        </Text>
      ) : null}
      <Spacer x={2} />
      {shadowVisible && <Divider style={styles.divider} />}
    </View>
  )
}

/**
 * The negative vertical margins take `Spacing.Base` off the button's height above and below, so
 * that it doesn't stretch the row. `flexShrink` makes a long title wrap instead of pushing the
 * button out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: Spacing.Large,
    marginTop: Spacing.Base,
  },
  title: { flexShrink: 1 },
  // In a browser the button brings a side margin of its own.
  submit: { marginVertical: -Spacing.Base, marginEnd: isWeb ? -Spacing.Horizontal : 0 },
  subtitle: { marginHorizontal: Spacing.Large, marginTop: Spacing.Base },
  divider: { flex: 0 },
})
