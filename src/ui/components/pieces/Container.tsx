import { View, type ViewProps } from 'react-native'
import { Spacing } from '../../layout/spacing'

/** A view within the side margins of the screen. */
export function Container({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[Spacing.HorizontalSpacing, style]} />
}
