import { useNavigation } from '@react-navigation/native'

/** Goes back, unless the screen is already on its way out: a double tap must not close two. */
export function useLeave() {
  const navigation = useNavigation()
  return {
    isShown: () => navigation.isFocused(),
    leave: () => navigation.isFocused() && navigation.goBack(),
  }
}
