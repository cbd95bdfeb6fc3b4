import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { G, Path, Svg } from 'react-native-svg'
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
  const coloured = orderByDescending(
    muscles.filter(({ muscle, isPressable }) => isPressable && levels[muscle]),
    ({ muscle }) => levels[muscle],
  ).map(({ muscle }) => t(`enums.muscle.${muscle}`))

  return (
    <Svg
      testID={testID}
      viewBox={drawing.viewBox.join(' ')}
      {...size}
      {...(onPress ? undefined : spokenAs(coloured.join(', ')))}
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

const styles = StyleSheet.create({
  // Two figures of half the screen's height are wider than a slim phone.
  figure: { flexShrink: 1 },
})
