/*
 * Asks how hard a workout felt, with a slider over the exertion levels and a text for the chosen
 * one. The slider reports a level, PerceivedExertion keeps it, and Level fades over to its emoji,
 * label and description.
 */
import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { MagicSlider, Spacing, Text } from '../kit'
import { EXERTION_LEVELS, levelAt } from './exertionLevels'

interface Props {
  /** These three are percent of the track. */
  defaultValue: number
  minSafeRange: number
  maxSafeRange: number
  interactiveOnMount: boolean
  disabled: boolean
  style?: StyleProp<ViewStyle>
}

const QUESTION = 'Jak sie czujesz?'
/**
 * Milliseconds for each half of the change, so a full swap takes 300.
 */
const HALF_FADE = 150

export function PerceivedExertion({ minSafeRange, maxSafeRange, style, ...slider }: Props) {
  // The default is a percent, but the state holds an index: 85 starts at level 8. It is read on
  // mount only, so a later default does not move the text.
  const [level, setLevel] = useState(levelAt(slider.defaultValue))
  return (
    <View style={[styles.scale, style]}>
      <Text variant="headline" style={styles.centred}>
        {QUESTION}
      </Text>
      <Level level={level} />
      <Text variant="caption2" color="inactive" style={styles.centred}>
        ZAKRES NA PODSTAWIE DANYCH INTENSYWNOŚCI TRENINGU
      </Text>
      <MagicSlider
        {...slider}
        label={QUESTION}
        steps={EXERTION_LEVELS.length}
        safeRange={[minSafeRange, maxSafeRange]}
        onChangeValue={setLevel}
      />
      <Text variant="caption2" color="inactive" style={styles.centred}>
        BRAK WYSTARCZAJĄJĄCYCH DANYCH (RIR/RPE) ABY OKREŚLIĆ BAZOWY ODCZUWALNY WYSIŁEK
      </Text>
    </View>
  )
}

/** The level that is shown fades out before the next one fades in. */
function Level({ level }: { level: number }) {
  // Lags behind `level` on purpose, so the old text stays in place until it has faded out.
  const [shown, setShown] = useState(level)
  // Going from 3 to 5, shown is still 3 and the opacity runs to 0; once shown is 5 too, it runs
  // back to 1.
  const fading = useAnimatedStyle(
    () => ({ opacity: withTiming(shown === level ? 1 : 0, { duration: HALF_FADE }) }),
    [shown, level],
  )

  // Each new level restarts the wait, so a quick drag skips the levels in between and fades in
  // only the last.
  useEffect(() => {
    const wait = setTimeout(() => setShown(level), HALF_FADE)
    return () => clearTimeout(wait)
  }, [level])

  // An index outside the table gives empty texts instead of a crash.
  const [label, emoji, description] = EXERTION_LEVELS[shown] ?? []
  return (
    <Animated.View style={[styles.level, fading]}>
      <Text size={50}>{emoji}</Text>
      <Text weight="bold">{label}</Text>
      <Text variant="footnote" color="inactive" style={[styles.centred, styles.description]}>
        {description}
      </Text>
    </Animated.View>
  )
}

/**
 * The description's minimum height keeps the slider below from jumping between shorter and longer
 * texts.
 */
const styles = StyleSheet.create({
  scale: { gap: Spacing.Base },
  level: { alignItems: 'center', gap: Spacing.Base },
  centred: { textAlign: 'center' },
  description: { minHeight: 70 },
})
