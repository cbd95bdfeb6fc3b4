import { emptyRoute, type ParametersOf, type RouteGroup, route } from './route'

/**
 * Every screen that is reached by name: what it takes, where its code is and how it comes up. The
 * navigators mount whole groups; the first route of a group is where its stack starts.
 */
export const signedOutScreens = {
  Auth: route({
    load: () => import('#/screens/onboarding/AuthScreen'),
    options: { animation: 'fade' },
  }),
} satisfies RouteGroup

export const profileScreens = {
  Profile: route({
    load: () => import('#/screens/settings/ProfileScreen'),
    title: 'profile.title',
  }),
  LanguageList: route({
    load: () => import('#/screens/settings/LanguageScreen'),
    title: 'settings.select_language',
  }),
} satisfies RouteGroup

// The tabs whose areas are still to come start at an empty page.

export const logScreens = {
  TrainingHistory: emptyRoute('logs.header'),
} satisfies RouteGroup

export const trenvoScreens = {
  TrenvoScreen: emptyRoute('logs.trainings.one'),
} satisfies RouteGroup

export const analyticsScreens = {
  Analytics: emptyRoute('analytics.header'),
} satisfies RouteGroup

export const messageScreens = {
  ChatList: emptyRoute('messages.chats'),
} satisfies RouteGroup

export type TabParameters = {
  ProfileTab: undefined
  LogsTab: undefined
  Trenvo: undefined
  AnalyticsTab: undefined
  MessagesTab: undefined
}

/** For `Navigation.navigate` and the navigation hooks: a wrong name or parameter does not compile. */
export type RouteParameters = ParametersOf<typeof signedOutScreens & typeof profileScreens> & {
  Tabs: { screen: keyof TabParameters; initial?: boolean; params?: object } | undefined
}

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParameters {}
  }
}

const groups: RouteGroup[] = [signedOutScreens, profileScreens]

export const TAB_HIDDEN_ROUTES: ReadonlySet<string> = new Set(
  groups.flatMap((group) => Object.keys(group).filter((name) => group[name]?.hidesTabBar)),
)
