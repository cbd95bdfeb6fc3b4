/*
 * Draws a record's type, and its count when above one, beside an award icon. The type is turned
 * into a translated label where the table has a key for it, and the theme decides between an
 * outlined and a filled badge.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import type { TextKey } from '#/localization/translate'
import { Icon } from '../../icons/Icon'
import { Radius } from '../../layout/radius'
import { Text } from '../../text/Text'
import { useTheme } from '../../theme/ThemeContext'

interface Props {
  /** What the record was set in, such as "1rm" or "reps". */
  type: string
  count?: number
  style?: StyleProp<ViewStyle>
}

const labels: Record<string, TextKey | undefined> = {
  vol: 'enums.exercise_metric.TOTAL_VOLUME',
  weight: 'exercise.weight',
  reps: 'exercise.reps',
  time: 'workout.time',
}

/** The badge of a personal record. */
export function AwardTag({ type, count = 1, style }: Props) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  // A type without a key is shown as it is, so "1rm" becomes "1RM".
  const key = labels[type]
  // Drops one full stop at the end, as a translation may be an abbreviation.
  const label = key ? t(key).replace(/\.$/, '') : type
  // On a dark palette text and outline share one colour and nothing is filled; otherwise that
  // colour fills the badge and the text contrasts with it.
  const color = colors.isDark ? colors.Secondary : colors.Appearance
  const look = {
    borderColor: colors.Secondary,
    backgroundColor: colors.isDark ? undefined : colors.Secondary,
  }
  return (
    <View style={[styles.tag, look, style]}>
      <Text weight="700" size={12} style={{ color }}>
        {count > 1 && `${count} x `}
        {label.toUpperCase()}
      </Text>
      <Icon type="FontAwesome5" name="award" size={11} color={color} style={styles.icon} />
    </View>
  )
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    // As high as the other tags, beside which it stands.
    borderWidth: 1,
    paddingHorizontal: 3,
    paddingVertical: 1,
    borderRadius: Radius.Tiny,
  },
  icon: { alignSelf: 'center', marginStart: 3 },
})
