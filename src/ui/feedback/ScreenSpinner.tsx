import { View } from 'react-native'
import { Spinner } from './Spinner'

/** All that a screen shows while its data loads. */
export function ScreenSpinner() {
  return (
    <View style={{ flex: 1, justifyContent: 'center' }}>
      <Spinner size="small" />
    </View>
  )
}
