import { Path } from 'react-native-svg'
import { useLocalize } from '#/localization/LocalizationContext'
import type { MuscleShapeProps } from './muscleShapeProps'

export function MuscleShape({ muscle, path, fill, onPress }: MuscleShapeProps) {
  const { t } = useLocalize()
  const button = onPress && {
    accessible: true,
    accessibilityLabel: t(`enums.muscle.${muscle}`),
    onPress: () => onPress(muscle),
  }
  return <Path testID={muscle} d={path} fill={fill} {...button} />
}
