/*
 * Offers a fixed set of counts as segments, for units or for weeks, with the texts to match. The
 * segments work with strings, so the number is converted on the way in and on the way out.
 */
import { StyleSheet } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { Row } from '#/ui/components/rows/Row'

const choices = { units: ['1', '2', '3', '4', '5', '6'], weeks: ['2', '4', '6', '8', '10', '12'] }

interface Props {
  of: keyof typeof choices
  value: number
  onChange(count: number): void
  disabled?: boolean
}

/** How many units a week has, or how many weeks a block. */
export function CountRow({ of, value, onChange, disabled }: Props) {
  const { t } = useLocalize()
  // The literal type keeps the keys exact: weeks leads to cycles_gen.select_number_of_weeks.title.
  const texts = `cycles_gen.select_number_of_${of}` as const
  return (
    <Row.Group
      title={t(`${texts}.header_title`)}
      footerTitle={t(`${texts}.footer`)}
      disabled={disabled}
    >
      <Row.Segmented
        title={t(`${texts}.title`)}
        values={choices[of]}
        value={String(value)}
        onPress={(text) => onChange(Number(text))}
        segmentStyle={styles.segments}
      />
    </Row.Group>
  )
}

const styles = StyleSheet.create({ segments: { width: 186 } })
