import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native'
import { use } from 'react'

/** The screen's own navigation. Sheets lie outside of all screens, and get the app's. */
export function useNearestNavigation() {
  const ofApp = use(NavigationContainerRefContext)
  return use(NavigationContext) ?? ofApp
}
