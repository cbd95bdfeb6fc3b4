/*
 * Passes the kind of background down to the components that stand on it.
 */
import { createContext, type PropsWithChildren, useContext } from 'react'

/** The background that rows and navigation arrows stand on. */
type NavigationThemeType = 'primary' | 'secondary'

const Context = createContext<NavigationThemeType | undefined>(undefined)

export function NavigationThemeProvider(
  props: PropsWithChildren<{ themeType: NavigationThemeType }>,
) {
  return <Context value={props.themeType}>{props.children}</Context>
}

/**
 * Gives undefined outside a provider, so callers need a default of their own.
 */
export const useNavigationThemeType = () => useContext(Context)
