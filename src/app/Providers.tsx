/*
 * Wraps the app in its providers and adds the layers that float above the screens. Data reaches
 * the screens through the nested contexts, while sheets, portals, toasts and the spinner are
 * mounted once, beside the children. The two sheets load lazily within a Suspense of their own, so
 * the screens stay visible meanwhile. When the gallery is open, a plain Fragment takes the place
 * of the navigation container.
 */
import { Fragment, lazy, type PropsWithChildren, Suspense } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { KeyboardLessInputProvider } from '#/features/pickers/keyboardLess/KeyboardLessInputProvider'
import { LocalizationContextProvider } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { AlertBox, GlobalSpinner, ThemeContextProvider, Toast } from '#/ui'
import { guardDoubleTaps } from '#/ui/components/gestures/guardDoubleTaps'
import { BeneathLayers, PortalHost } from '#/ui/components/portal/Portal'
import { TooltipProvider } from '#/ui/components/tooltip/TooltipProvider'
import { ErrorBoundary } from './crash/ErrorBoundary'
import { isGalleryOpen } from './gallery'
import { frontScreen } from './navigation/frontScreen'
import { MyNavigationContainer } from './navigation/MyNavigationContainer'
import { untilLoaded } from './untilLoaded'

// These load just after the first screen. A question asked before that waits for its sheet.
const PelmarActionSheet = lazy(async () => {
  const load = () => import('#/ui/components/sheets/PelmarActionSheet')
  // React's lazy expects a module with a default export, so the named component is wrapped as one.
  // The import sits in a function, which leaves it to untilLoaded when to call it.
  return { default: (await untilLoaded(load)).PelmarActionSheet }
})

const WorkoutLogConfigSheet = lazy(async () => {
  const load = () => import('#/features/workoutPanel/WorkoutLogConfigSheet')
  return { default: (await untilLoaded(load)).WorkoutLogConfigSheet }
})

// The gallery is no route, and keeps its own address.
const Navigation = isGalleryOpen ? Fragment : MyNavigationContainer

/**
 * Made once for the module, so each render spreads the same handlers onto the root view.
 */
const againstDoubleTaps = guardDoubleTaps(frontScreen)

/** The order matters: what stands further in may use everything around it. */
export function Providers({ children }: PropsWithChildren) {
  // ErrorBoundary stands inside the theme, language and safe area contexts, so what it shows in
  // place of a crash can use them. Toast, GlobalSpinner and AlertBox are outside Navigation and
  // cannot use its context.
  return (
    <GestureHandlerRootView style={{ flex: 1 }} {...againstDoubleTaps}>
      <ThemeContextProvider>
        <LocalizationContextProvider>
          <SafeAreaProvider>
            <ErrorBoundary>
              <TooltipProvider>
                <KeyboardLessInputProvider>
                  <Navigation>
                    <BeneathLayers>{children}</BeneathLayers>
                    <Suspense>
                      <PelmarActionSheet />
                      <WorkoutLogConfigSheet />
                    </Suspense>
                    <PortalHost />
                  </Navigation>
                </KeyboardLessInputProvider>
              </TooltipProvider>
              <Toast />
              <GlobalSpinner />
              {!isIOS && <AlertBox />}
            </ErrorBoundary>
          </SafeAreaProvider>
        </LocalizationContextProvider>
      </ThemeContextProvider>
    </GestureHandlerRootView>
  )
}
