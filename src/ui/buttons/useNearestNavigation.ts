import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native'
import { use } from 'react'

/** That of the screen around; sheets, which lie outside of all screens, get that of the app. */
export function useNearestNavigation() {
  const ofApp = use(NavigationContainerRefContext)
  return use(NavigationContext) ?? ofApp
}
