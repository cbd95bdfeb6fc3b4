/*
 * Leaves a gap of a multiple of the base spacing, in height unless `horizontal` is set.
 */
import { View } from 'react-native'
import { Spacing } from '../layout/spacing'

interface Props {
  /** How many times the base spacing. */
  x?: number
  horizontal?: boolean
}

export function Spacer({ x = 1, horizontal }: Props) {
  return <View style={{ [horizontal ? 'width' : 'height']: Spacing.Base * x }} />
}

export const SectionSpacer = () => <Spacer x={2.5} />
