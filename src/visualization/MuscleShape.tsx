/*
 * Draws one muscle as a path that, given `onPress`, reports its own muscle when pressed.
 */
import { Path } from 'react-native-svg'
import type { MuscleShapeProps } from './muscleShapeProps'

export function MuscleShape({ muscle, path, fill, onPress }: MuscleShapeProps) {
  const press = onPress && (() => onPress(muscle))
  return <Path testID={muscle} d={path} fill={fill} onPress={press} />
}
