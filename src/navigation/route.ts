import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { type ComponentType, createElement } from 'react'
import type { TextKey } from '#/localization/translate'
import { EmptyListPlaceholder } from '#/ui'
import { type LoadScreen, lazyScreen } from './lazyScreen'

interface Route<Parameters> {
  screen: ComponentType<object>
  title?: TextKey
  options?: NativeStackNavigationOptions
  /** The screen needs the whole height, so the tab bar slides away. */
  hidesTabBar?: boolean
  /** Carries the type of the route's parameters; never a value. */
  parameters?: Parameters
}

export type RouteGroup = Record<string, Route<unknown>>

/** The parameters of each route of a group, as the navigators expect them. */
export type ParametersOf<Group extends RouteGroup> = {
  [Name in keyof Group]: Group[Name] extends Route<infer Parameters> ? Parameters : never
}

/** An entry of the table of routes. The type names the parameters: `route<{ id: string }>({ ... })`. */
export function route<Parameters = undefined>({
  load,
  ...rest
}: Omit<Route<Parameters>, 'screen'> & { load: LoadScreen }): Route<Parameters> {
  return { ...rest, screen: lazyScreen(load) }
}

export const emptyRoute = (title: TextKey): Route<undefined> => ({ title, screen: EmptyScreen })

function EmptyScreen() {
  return createElement(EmptyListPlaceholder)
}
