import type { PropsWithChildren } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { LocalizationContextProvider } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { AlertBox, GlobalSpinner, ThemeContextProvider, Toast } from '#/ui'

/** The order matters: what stands further in may use everything around it. */
export function Providers({ children }: PropsWithChildren) {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <ThemeContextProvider>
        <LocalizationContextProvider>
          <SafeAreaProvider>
            {children}
            <Toast />
            <GlobalSpinner />
            {!isIOS && <AlertBox />}
          </SafeAreaProvider>
        </LocalizationContextProvider>
      </ThemeContextProvider>
    </GestureHandlerRootView>
  )
}
