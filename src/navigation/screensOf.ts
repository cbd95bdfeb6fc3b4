import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { i18n } from '#/localization/i18n'
import type { RouteGroup } from './route'

/** The props of a stack's screens for a group of routes, in the group's order. */
export function screensOf(group: RouteGroup, options?: NativeStackNavigationOptions) {
  return Object.entries(group).map(([name, route]) => ({
    name,
    component: route.screen,
    options: { ...options, title: route.title && i18n.t(route.title), ...route.options },
  }))
}
