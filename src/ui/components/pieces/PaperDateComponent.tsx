/*
 * Takes a date in three forms and lets the localized moment format it twice: once as a short
 * weekday, which is then title-cased, and once as the day number, which has no leading zero.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { toTitleCase } from '#/utils/texts'
import { Text } from '../../text/Text'

interface Props {
  children: Date | number | string
  style?: StyleProp<ViewStyle>
  textColor?: string
}

/** A calendar leaf: the weekday over the day of the month. */
export function PaperDateComponent({ children, style, textColor }: Props) {
  // Without a `textColor` both texts get no colour style, so each keeps the colour of its own
  // variant.
  const ink = textColor ? { color: textColor } : undefined
  const date = useLocalize().moment(children)
  return (
    <View style={[styles.leaf, style]}>
      <Text variant="caption1" color="inactive" weight="500" style={ink}>
        {toTitleCase(date.format('ddd'))}
      </Text>
      <Text variant="headline" weight="700" tabular style={ink}>
        {date.format('D')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  // Arabic has no short weekdays.
  leaf: { minWidth: 30, alignItems: 'center' },
})
