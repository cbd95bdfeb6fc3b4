/*
 * Lays an SVG ring over a view in place of its native border. The style yields the border widths,
 * corner radii and paddings; the native border is then zeroed and its widths go into the padding,
 * so the content stays where it was. The size from useOnLayout feeds both the gradient's line and
 * the ring's path, which therefore share one coordinate system.
 */
import { type ComponentProps, useId } from 'react'
import { StyleSheet, type ViewProps } from 'react-native'
import Animated from 'react-native-reanimated'
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg'
import { useOnLayout } from '../../layout/useOnLayout'
import { type Corners, gradientLine, ringPath, type Sides } from './ring'

interface Props extends ViewProps {
  /** From top to bottom, unless `useAngle` is set: then at `angle` degrees, 0 being upwards. */
  gradientProps: { colors: string[]; angle?: number; useAngle?: boolean }
  linearTransition?: ComponentProps<typeof Animated.View>['layout']
}

/**
 * The sides are zeroed one by one because a side's own width in the style would win over a general
 * borderWidth of 0.
 */
const NO_BORDER = {
  borderWidth: 0,
  borderTopWidth: 0,
  borderRightWidth: 0,
  borderBottomWidth: 0,
  borderLeftWidth: 0,
}

/** A view whose border is a gradient. Widths, corners and paddings are those of its style. */
export function GradientBorderView(props: Props) {
  const { gradientProps, linearTransition, style, children, ...rest } = props
  // The stops are spread evenly: three colours sit at 0, 0.5 and 1, and a single one at 0, as the
  // divisor is then 1.
  const { colors, angle = 0, useAngle } = gradientProps
  const { width, height, onLayout } = useOnLayout()
  // The fill finds its gradient by id, so two borders with the same id could take each other's
  // colours.
  const gradient = useId()
  const { border, padding, corners } = measuresOf(StyleSheet.flatten(style) ?? {})
  // A border of 2 and a padding of 10 become a padding of 12.
  const [top, right, bottom, left] = border.map((side, index) => side + (padding[index] ?? 0))
  return (
    <Animated.View
      {...rest}
      layout={linearTransition}
      onLayout={onLayout}
      style={[
        style,
        NO_BORDER,
        { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left },
      ]}
    >
      {children}
      <Svg width={width} height={height} style={styles.border}>
        <Defs>
          <LinearGradient
            id={gradient}
            gradientUnits="userSpaceOnUse"
            {...gradientLine({ width, height }, useAngle ? angle : 180)}
          >
            {colors.map((color, index) => (
              <Stop key={color} offset={index / (colors.length - 1 || 1)} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        <Path
          d={ringPath({ width, height }, border, corners)}
          fillRule="evenodd"
          fill={`url(#${gradient})`}
        />
      </Svg>
    </Animated.View>
  )
}

/**
 * The order matters: ringPath takes widths and radii by position, clockwise from the top and from
 * the top left.
 */
const SIDES = ['Top', 'Right', 'Bottom', 'Left']
const CORNERS = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft']

function measuresOf(style: Record<string, unknown>) {
  // A side's own value goes first: borderWidth 2 with borderTopWidth 4 gives 4, 2, 2, 2.
  const read = (name: string, general: string) => Number(style[name] ?? style[general] ?? 0)
  return {
    border: SIDES.map((side) => read(`border${side}Width`, 'borderWidth')) as Sides,
    padding: SIDES.map((side) => read(`padding${side}`, 'padding')),
    corners: CORNERS.map((corner) => read(`border${corner}Radius`, 'borderRadius')) as Corners,
  }
}

/**
 * The ring is drawn after the children and covers them, so it has to let touches through.
 */
const styles = StyleSheet.create({
  border: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
