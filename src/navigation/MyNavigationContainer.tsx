/*
 * Holds the navigation of the app, gives it palette and direction, and reports the screens that
 * the user moves to. `showApp` runs when the navigator is ready and notes the first screen;
 * `reportScreen` then compares each new state with the last noted name.
 */
import { NavigationContainer } from '@react-navigation/native'
import { type PropsWithChildren, useRef } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { isRightToLeft } from '#/localization/languages'
import { analytics } from '#/platform/analytics'
import { app } from '#/platform/app'
import { isWeb } from '#/platform/flags'
import { sentryUtils } from '#/services/logging/sentryUtils'
import { useTheme } from '#/ui'
import { preloadIcons } from '#/ui/icons/fonts'
import { navigationRef } from './navigationService'

// In a browser each screen gets an address made of the routes' names, for its back button.
const addresses = { prefixes: [], enabled: isWeb }

export function MyNavigationContainer({ children }: PropsWithChildren) {
  const { NavigationTheme } = useTheme()
  const { locale } = useLocalize()
  // A ref, because noting a name must not draw the container again.
  const reported = useRef<string>(undefined)

  function showApp() {
    // The first screen is noted but not logged here; it becomes the origin of the first
    // breadcrumb.
    reported.current = navigationRef.getCurrentRoute()?.name
    app.hideLaunchScreen({ fade: true })
    // The next screen finds its icons there.
    preloadIcons()
  }

  function reportScreen() {
    const current = navigationRef.getCurrentRoute()
    // The state also changes with a route's parameters. Only names are compared, so the same
    // screen with other parameters is not reported.
    if (!current || current.name === reported.current) return
    sentryUtils.addNavBreadcrumb(reported.current, current.name, current.params)
    analytics.logScreenView({ screen_name: current.name, screen_class: current.name })
    // Comes last, since the breadcrumb above still needs the previous name.
    reported.current = current.name
  }

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={NavigationTheme}
      direction={isRightToLeft(locale) ? 'rtl' : 'ltr'}
      linking={addresses}
      documentTitle={{ enabled: false }}
      onReady={showApp}
      onStateChange={reportScreen}
    >
      {children}
    </NavigationContainer>
  )
}
