import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import type { TextKey } from '#/localization/translate'
import type { HeaderPreset } from '#/navigation/headerPresets'
import type { ScreenName, ScreenProps } from '#/navigation/params/all'

/** Navigators mount whole groups; `stacks.ts` says which. */
export type Group =
  | 'signedOut'
  | 'onboarding'
  | 'onboardingV3'
  | 'info'
  | 'generic'
  | 'rootAuthorized'
  | 'social'
  | 'editProfile'
  | 'modal'
  | 'profile'
  | 'settings'
  | 'developer'
  | 'logs'
  | 'trenvo'
  | 'workoutPrograms'
  | 'analytics'
  | 'chatList'
  | 'chat'
  | 'pupilList'
  | 'pupils'
  | 'coachPlans'
  | 'pane'

/** How a screen is named in links and in the browser: `path/id/id?query=…`, after its tab's path. */
export interface Address<Key = string> {
  path: string
  /** Identifiers only: addresses are bookmarked, shared and logged. */
  ids?: Key[]
  query?: Key[]
  /** Stay with the browser's entry, for a reload. Links neither carry nor set them. */
  kept?: Key[]
}

export interface Route<Props = object> {
  load(): Promise<{ default: ComponentType<Props> }>
  groups: Group[]
  /**
   * Left out, it is the route's name, as `my-screen` for MyScreen. Null for a screen that lives on
   * what a reload takes away: the screen beneath it is shown then.
   */
  address?: Address | null
  title?: TextKey
  /** In place of the header that its group has. */
  header?: HeaderPreset
  options?: NativeStackNavigationOptions
  /** The screen needs the whole height, so the tab bar slides away. */
  hidesTabBar?: boolean
  /** The screen may be shown before the logged workouts are read. */
  needsNoHistory?: true
}

type TextKeys<Params> = {
  [Key in keyof Params]-?: NonNullable<Params[Key]> extends string ? Key : never
}[keyof Params]

type AddressOf<Params> = Address<TextKeys<NonNullable<Params>>>

/** A screen that needs parameters has to say whether an address can carry them. */
type Addressed<Params> = undefined extends Params
  ? { address?: AddressOf<Params> | null }
  : { address: (Pick<Params, TextKeys<Params>> extends Params ? AddressOf<Params> : never) | null }

/** An area's table: one entry for each route that its parameters declare. */
export type Routes<Params> = {
  [Name in keyof Params & ScreenName]: Route<ScreenProps<Name>> & Addressed<Params[Name]>
}
