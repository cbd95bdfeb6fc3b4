import { View, type ViewProps } from 'react-native'
import { isWeb } from '#/platform/flags'

/** Keypads, scales and the digits of a number keep their order in Arabic. */
export function LeftToRight({ style, ...rest }: ViewProps) {
  if (isWeb) return <View {...rest} {...{ dir: 'ltr' }} style={style} />
  return <View {...rest} style={[{ direction: 'ltr' }, style]} />
}
