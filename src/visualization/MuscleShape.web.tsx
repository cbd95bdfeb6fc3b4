import type { SVGProps } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import type { MuscleShapeProps } from './muscleShapeProps'

/** The browser's own element: react-native-web 0.21 makes an HTML button of a `Path` with the role. */
export function MuscleShape({ muscle, path, fill, onPress }: MuscleShapeProps) {
  const { t } = useLocalize()
  const button: SVGProps<SVGPathElement> | undefined = onPress && {
    role: 'button',
    'aria-label': t(`enums.muscle.${muscle}`),
    tabIndex: 0,
    cursor: 'pointer',
    onClick: () => onPress(muscle),
    // A click would focus the shape and leave a box around both of its halves (Chromium 156).
    onMouseDown: (event) => event.preventDefault(),
    onKeyDown(event) {
      if (event.key !== 'Enter' && event.key !== ' ') return
      event.preventDefault()
      if (!event.repeat) onPress(muscle)
    },
  }
  return <path data-testid={muscle} d={path} fill={fill} {...button} />
}
