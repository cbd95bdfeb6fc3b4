/*
 * Joins the parameter maps of the separate areas into one, from screen name to parameters, and
 * derives from it the types that navigation calls are checked against. Two tab sets and a modal
 * stack are added to the screens, and the result is turned into argument lists for functions such
 * as `Navigation.openInTab`.
 */
import type { NavigatorScreenParams } from '@react-navigation/native'
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import type { ChatParams } from './chat'
import type { CoachParams } from './coach'
import type { DeveloperParams } from './developer'
import type { ExerciseParams } from './exercises'
import type { GeneralParams } from './general'
import type { GeneratorParams } from './generator'
import type { HistoryParams } from './history'
import type { OnboardingParams } from './onboarding'
import type { PlanParams } from './plans'
import type { ProgressParams } from './progress'
import type { RoutineParams } from './routines'
import type { SettingsParams } from './settings'
import type { SocialParams } from './social'
import type { WorkoutParams } from './workout'

/** The navigators ask for a plain record, which an interface is not. */
type Flat<Params> = { [Name in keyof Params]: Params[Name] }

/**
 * A name declared in two areas would get both parameter types intersected, not a compile error, so
 * names must stay unique across the areas.
 */
export type ScreenParams = Flat<
  ChatParams &
    CoachParams &
    DeveloperParams &
    ExerciseParams &
    GeneralParams &
    GeneratorParams &
    HistoryParams &
    OnboardingParams &
    PlanParams &
    ProgressParams &
    RoutineParams &
    SettingsParams &
    SocialParams &
    WorkoutParams
>
export type ScreenName = keyof ScreenParams

export type ClassicTab = 'ProfileTab' | 'LogsTab' | 'Trenvo' | 'AnalyticsTab' | 'MessagesTab'
export type CoachTab = 'PupilsTab' | 'PlansTab' | 'MessagesTab' | 'SettingsTab'
export type TabName = ClassicTab | CoachTab

/** A screen inside a stack: `{ screen, params }`. */
export type ScreenTarget = NavigatorScreenParams<ScreenParams>
/**
 * Two levels deep: `{ screen: 'ProfileTab', params: { screen: 'Theme' } }`. The type lets a tab
 * take any screen name, whether or not its stack has that screen.
 */
export type TabTarget<Tab extends TabName> = NavigatorScreenParams<
  Record<Tab, ScreenTarget | undefined>
>

export type RouteParams = Flat<
  ScreenParams & {
    Tabs: TabTarget<ClassicTab> | undefined
    CoachTabs: TabTarget<CoachTab> | undefined
    /**
     * Unlike the tab sets, it cannot be opened by name alone, since `undefined` is not allowed
     * here.
     */
    Modal: ScreenTarget
  }
>
export type RouteName = keyof RouteParams

/** A route's name and, if it needs any, its parameters. */
export type Destination = {
  /**
   * A union of tuples keeps name and parameters paired when spread: `['PupilList']` passes alone,
   * while `['PupilDetails']` without its `pupilId` does not compile.
   */
  [Name in RouteName]: undefined extends RouteParams[Name]
    ? [name: Name, params?: RouteParams[Name]]
    : [name: Name, params: RouteParams[Name]]
}[RouteName]

export type ScreenProps<Name extends ScreenName> = NativeStackScreenProps<RouteParams, Name>

declare global {
  namespace ReactNavigation {
    // Merged into the library's global interface, so that hooks such as `useNavigation` know these
    // routes without a type argument.
    interface RootParamList extends RouteParams {}
  }
}
