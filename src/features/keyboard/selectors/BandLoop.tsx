import { View } from 'react-native'
import { Radius, useColor } from '#/ui'
import { KEEPS_COLOR } from '#/ui/theme/keepsColor'
import { clamp } from '#/utils/clamp'

interface Props {
  /** The band's power in kilograms: the stronger, the thicker. */
  weight: number
  color: string
  width: number
  height: number
}

/** The lightest band can still be seen, and the heaviest is still a loop. */
const thickness = (weight: number) => clamp(weight / 5, 1, 10)

/** A resistance band. Its rim shows a black one in the dark, and a white one in the light. */
export function BandLoop({ weight, color, width, height }: Props) {
  const outlineColor = useColor('inactive')
  return (
    <View
      style={{
        ...KEEPS_COLOR,
        width,
        height,
        borderRadius: Radius.Full,
        borderWidth: thickness(weight),
        borderColor: color,
        outlineWidth: 1,
        outlineStyle: 'solid',
        outlineColor,
      }}
    />
  )
}
