/*
 * Holds the window's navigation container and whatever follows its state. `useStart` settles the
 * first state, and nothing is drawn until then, because the container reads `initialState` only
 * when it mounts. Later changes refit the panes, update the browser history and, if the route has
 * another name, log a screen view. Actions that no navigator handles go to `openAtHome`.
 */
import {
  type InitialState,
  NavigationContainer,
  type NavigationContainerRef,
} from '@react-navigation/native'
import { type PropsWithChildren, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { AccessibilityInfo } from 'react-native'
import { handleNotification } from '#/features/notifications/pushRouting'
import { useLocalize } from '#/localization/LocalizationContext'
import { isRightToLeft } from '#/localization/languages'
import { navigationRef } from '#/navigation/navigationService'
import { MasterNavigator } from '#/navigation/navigator'
import type { RouteParams } from '#/navigation/params/all'
import { analytics } from '#/platform/analytics'
import { app } from '#/platform/app'
import { isAndroid } from '#/platform/flags'
import { Consts } from '#/services/constants'
import { errorReporter } from '#/services/logging/errorReporter'
import { sentryUtils } from '#/services/logging/sentryUtils'
import { useTheme } from '#/ui'
import { browserHistory } from './browserHistory'
import { lastWindow } from './lastWindow'
import { followLinks, launchState } from './links'
import { openAtHome } from './openPlace'
import { fitPanes, usePanesByWidth } from './usePanesByWidth'

/**
 * Both references have to name the same container; React passes null when it unmounts. Defined
 * outside the component, the function stays the same, so a new drawing does not detach and attach
 * them again.
 */
function bind(container: NavigationContainerRef<RouteParams> | null) {
  navigationRef.current = container
  MasterNavigator.setRef(container)
}

const pageTitle = {
  formatter: (options?: { title?: string }) =>
    options?.title ? `${options.title} · ${Consts.appName}` : Consts.appName,
}

export function MyNavigationContainer({ children }: PropsWithChildren) {
  const { NavigationTheme } = useTheme()
  const { locale } = useLocalize()
  const start = useStart()
  const reported = useRef<string>(undefined)

  useEffect(followLinks, [])
  // `keep` is returned, not called: it runs as the cleanup, when this component goes.
  useLayoutEffect(() => lastWindow.keep, [])
  usePanesByWidth()

  // With the first drawing: `onReady` comes only after every effect of the start has run (React
  // Navigation 7.5).
  useLayoutEffect(() => {
    if (start) app.hideLaunchScreen({ fade: true })
  }, [start])

  function followFirstScreen() {
    // The first screen counts as reported, so that a change which stays on it logs nothing.
    reported.current = navigationRef.getCurrentRoute()?.name
    fitPanes()
    browserHistory.follow()
  }

  function followScreen() {
    fitPanes()
    browserHistory.follow()
    const current = navigationRef.getCurrentRoute()
    // The same screen with other params ends here, but the panes and the history have followed it
    // already.
    if (!current || current.name === reported.current) return
    sentryUtils.addNavBreadcrumb(reported.current, current.name, current.params)
    analytics.logScreenView({ screen_name: current.name, screen_class: current.name })
    reported.current = current.name
    // iOS reads out a new screen's title by itself, and in a browser the title gets the focus.
    const { title }: { title?: string } = navigationRef.getCurrentOptions() ?? {}
    if (isAndroid && title) AccessibilityInfo.announceForAccessibility(title)
  }

  if (!start) return null
  return (
    <NavigationContainer
      ref={bind}
      theme={NavigationTheme}
      direction={isRightToLeft(locale) ? 'rtl' : 'ltr'}
      initialState={start.state}
      documentTitle={pageTitle}
      onReady={followFirstScreen}
      onStateChange={followScreen}
      onUnhandledAction={openAtHome}
    >
      {children}
    </NavigationContainer>
  )
}

/** Undefined until it is known whether a reload, a link or a notification names the first screen. */
function useStart() {
  // The object tells "known, but without a state" from "not known yet": `{ state: undefined }`
  // lets the container mount with its default screen.
  const [start, setStart] = useState<{ state?: InitialState } | undefined>(() => {
    const state = browserHistory.restore()
    return state && { state }
  })

  useEffect(() => {
    if (start) return
    // A failure is reported and turns into undefined, so the last step still runs and falls back
    // on the last window. Without that, the launch screen would stay.
    void launchState((data) => void handleNotification({ data }, true).catch(errorReporter.capture))
      .catch(errorReporter.capture)
      .then((state) => setStart({ state: state ?? lastWindow.reopen() }))
  }, [start])

  return start
}
