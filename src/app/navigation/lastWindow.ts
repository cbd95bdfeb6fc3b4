import { navigationRef } from '#/navigation/navigationService'
import { type OpenScreens, openScreens, reopen } from './openScreens'

let screens: OpenScreens = {}

/**
 * The system may take the window of an app that waits, and Android also does so to draw texts in another
 * weight (Expo 58). The app itself runs on, and opens its next window with the same screens.
 */
export const lastWindow = {
  /** To be called while its navigators are still there. */
  keep() {
    if (navigationRef.isReady()) screens = openScreens()
  },

  reopen: () => reopen(screens),

  forget() {
    screens = {}
  },
}
