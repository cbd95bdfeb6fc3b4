import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { Spacing, Text } from '#/ui'
import { useLiveText } from '#/ui/text/useLiveText'
import type { EffortScale } from '../types'
import { rpeEmoji } from './rpeEmoji'

interface Props {
  rpe?: number | null
  intensityIndicator?: EffortScale
}

type Level = `${6 | 7 | 8 | 9}${'' | '_5'}` | '10'

/** Says what the chosen effort means, or else what the scale is. */
export function IntensityIndicatorDetails({ rpe, intensityIndicator = 'rpe' }: Props) {
  const { t } = useLocalize()
  const emoji = rpe ? rpeEmoji[rpe] : undefined
  const level = String(rpe).replace('.', '_') as Level
  const text = t(emoji ? `workout.rpe_levels.${level}` : `workout.${intensityIndicator}_info`)
  return (
    <View style={styles.panel} {...useLiveText(text)}>
      {emoji && (
        <Text size={50} allowFontScaling={false} aria-hidden>
          {emoji}
        </Text>
      )}
      <Text
        variant="callout"
        weight="600"
        color={emoji ? undefined : 'inactive'}
        maxFontSizeMultiplier={1.1}
        style={[styles.text, emoji !== undefined && styles.level]}
      >
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', paddingHorizontal: Spacing.Base },
  text: { textAlign: 'center' },
  // Room for three lines, so that the face stays where it is from level to level.
  level: { height: 63 },
})
