import { memo } from 'react'
import { type AccessibilityActionEvent, StyleSheet } from 'react-native'
import { G, Path, Svg } from 'react-native-svg'
import type { Muscle } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { isWeb } from '#/platform/flags'
import { orderByDescending } from '#/utils/lists'
import type { Drawing } from './drawings/drawing'
import { mirrored } from './drawings/mirror'
import { GetSize } from './getSize'
import { levelColor } from './levelColor'
import { MuscleShape } from './MuscleShape'
import type { VisualizationProps } from './types'
import { useMuscleLevels } from './useMuscleLevels'
import { useMuscleStyles } from './useMuscleStyles'

/** In points. With a thinner outline a small figure loses its head, hands and feet. */
const THINNEST_OUTLINE = 0.8

interface Props extends VisualizationProps {
  drawing: Drawing
  testID: string
}

export const Figure = memo(function Figure(props: Props) {
  const { drawing, width, height, style, onPress, testID } = props
  const look = useMuscleStyles(style)
  const { t } = useLocalize()
  const levels = useMuscleLevels(props)
  const { outline, hair, lines, inactive, muscles } = mirrored(drawing)
  const [, , boxWidth, boxHeight] = drawing.viewBox
  const size = GetSize(boxHeight / boxWidth, boxWidth / boxHeight, width, height)
  const thinnest = (THINNEST_OUTLINE * boxHeight) / size.height
  const outlineWidth = look.contoursStrokeWidth && Math.max(look.contoursStrokeWidth, thinnest)
  const pressable = muscles.filter(({ isPressable }) => isPressable)
  const nameOf = ({ muscle }: { muscle: Muscle }) => t(`enums.muscle.${muscle}`)
  const coloured = orderByDescending(
    pressable.filter(({ muscle }) => levels[muscle]),
    ({ muscle }) => levels[muscle],
  )
    .map(nameOf)
    .join(', ')

  return (
    <Svg
      testID={testID}
      viewBox={drawing.viewBox.join(' ')}
      {...size}
      {...(onPress
        ? pressedByName(
            coloured || t('visualization.header'),
            pressable.map((shape) => ({ name: shape.muscle, label: nameOf(shape) })),
            onPress,
          )
        : spokenAs(coloured))}
      style={styles.figure}
    >
      <G
        fill={look.backgroundFillColor}
        stroke={look.strokeContours}
        strokeWidth={outlineWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        <Path d={outline} />
        {hair && <Path d={hair} />}
        <Path d={lines} fill="none" strokeWidth={look.contoursStrokeWidth * 0.6} />
      </G>
      <Path d={inactive} fill={look.inactiveMuscleColor} />
      {muscles.map(({ muscle, path, isPressable }) => (
        <MuscleShape
          key={muscle}
          muscle={muscle}
          path={path}
          fill={levelColor(levels[muscle], look)}
          onPress={isPressable ? onPress : undefined}
        />
      ))}
    </Svg>
  )
})

/** A screen reader names the coloured muscles, and passes a figure without any. */
function spokenAs(muscles: string) {
  if (!muscles) return { 'aria-hidden': true }
  const role = 'img' as const
  return isWeb
    ? { role, 'aria-label': muscles }
    : { role, accessible: true, accessibilityLabel: muscles }
}

/**
 * A phone's screen reader presses the middle of a shape, which for most muscles lies between their two
 * halves, on another muscle. So it is offered them by name (test: "a phone's screen reader picks a muscle").
 */
function pressedByName(
  accessibilityLabel: string,
  accessibilityActions: { name: Muscle; label: string }[],
  onPress: (muscle: Muscle) => void,
) {
  if (isWeb) return undefined
  return {
    accessible: true,
    accessibilityLabel,
    accessibilityActions,
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      onPress(nativeEvent.actionName as Muscle),
  }
}

const styles = StyleSheet.create({
  // Two figures of half the screen's height are wider than a slim phone.
  figure: { flexShrink: 1 },
})
