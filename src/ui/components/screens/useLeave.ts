import { useNavigation } from '@react-navigation/native'

/** Goes back, unless the screen is already on its way out: a double tap must not close two. */
export function useLeave() {
  const navigation = useNavigation()
  return {
    isShown: () => navigation.isFocused(),
    /** For an answer to whoever has opened the screen. */
    leaveWith(handOver: () => unknown) {
      if (!navigation.isFocused()) return
      navigation.goBack()
      handOver()
    },
    leave() {
      if (navigation.isFocused()) return navigation.goBack()
      // While a form was being saved, the user has gone to another tab. Left open, it would be saved
      // again. A screen that is on its way out never gets the focus back.
      const stopWaiting = navigation.addListener('focus', () => {
        stopWaiting()
        navigation.goBack()
      })
    },
  }
}
