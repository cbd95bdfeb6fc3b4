import { View } from 'react-native'
import { isIOS } from '#/platform/flags'
import { ThemedIcon } from '../icons/ThemedIcon'
import { useTheme } from '../theme/ThemeContext'

/** The arrow of a header's way back; the header takes the press. */
export function NavigationBackButton() {
  const { colors } = useTheme()
  return (
    <View style={{ marginStart: isIOS ? 20 : 10 }}>
      {isIOS ? (
        <ThemedIcon name="chevron-back" size={30} />
      ) : (
        <ThemedIcon type="MaterialCommunityIcons" name="arrow-left" size={25} color={colors.Font} />
      )}
    </View>
  )
}
