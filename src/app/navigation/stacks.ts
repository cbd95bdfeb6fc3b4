import type { HeaderPreset } from '#/navigation/headerPresets'
import {
  MessagesDetailsNavigator,
  type PaneNavigator,
  PupilDetailsNavigator,
  SettingsDetailsNavigator,
} from '#/navigation/navigator'
import type { ClassicTab, CoachTab, ScreenName, TabName } from '#/navigation/params/all'
import { screensIn } from '../routes/all'
import type { Group } from '../routes/route'

/** The groups of routes that a stack holds, each with the header that its screens get there. */
export type Groups = Partial<Record<Group, HeaderPreset | null>>

export interface StackLayout {
  first: ScreenName
  groups: Groups
}

export interface TabLayout extends StackLayout {
  /** Its segment in addresses. */
  path: string
  /** On tablets the stack has a detail pane beside it. */
  pane?: StackLayout & { navigator: PaneNavigator }
}

const large = 'LargeHeader'
const form = 'formEditHeader'
const settings: Groups = { settings: large, editProfile: form, developer: large }

export const tabLayouts: Record<TabName, TabLayout> = {
  ProfileTab: { path: 'profile', first: 'Profile', groups: { profile: large, ...settings } },
  LogsTab: { path: 'logs', first: 'TrainingHistory', groups: { logs: large } },
  Trenvo: {
    path: 'training',
    first: 'TrenvoScreen',
    groups: { trenvo: large, workoutPrograms: large },
  },
  AnalyticsTab: { path: 'analytics', first: 'Analytics', groups: { analytics: large } },
  MessagesTab: {
    path: 'messages',
    first: 'ChatList',
    groups: { chatList: large, chat: form },
    pane: {
      navigator: MessagesDetailsNavigator,
      first: 'Placeholder',
      groups: { pane: null, chat: form },
    },
  },
  PupilsTab: {
    path: 'pupils',
    first: 'PupilList',
    groups: { pupilList: large, pupils: large, workoutPrograms: large },
    pane: {
      navigator: PupilDetailsNavigator,
      first: 'Placeholder',
      groups: { pane: null, pupils: large, workoutPrograms: large },
    },
  },
  PlansTab: {
    path: 'plans',
    first: 'CoachPlans',
    groups: { coachPlans: large, workoutPrograms: large },
  },
  SettingsTab: {
    path: 'settings',
    first: 'Settings',
    groups: settings,
    pane: { navigator: SettingsDetailsNavigator, first: 'EditProfile', groups: settings },
  },
}

interface TabSet<Tab extends TabName> {
  path: string
  tabs: Tab[]
  first: Tab
}

export const tabSets: { Tabs: TabSet<ClassicTab>; CoachTabs: TabSet<CoachTab> } = {
  Tabs: {
    path: 'classic',
    tabs: ['ProfileTab', 'LogsTab', 'Trenvo', 'AnalyticsTab', 'MessagesTab'],
    first: 'Trenvo',
  },
  CoachTabs: {
    path: 'coach',
    tabs: ['PupilsTab', 'PlansTab', 'MessagesTab', 'SettingsTab'],
    first: 'PupilsTab',
  },
}
export type TabSetName = keyof typeof tabSets

export const isTabSet = (name?: string): name is TabSetName =>
  name === 'Tabs' || name === 'CoachTabs'

/** What the root stack holds above the tabs: for everybody, and for the signed-in. */
export const openGroups: Groups = { info: null, generic: form }
export const authorizedGroups: Groups = { rootAuthorized: null, editProfile: form, social: large }
export const modalGroups: Groups = { modal: null, generic: null }

export const screensOf = (groups: Groups) => (Object.keys(groups) as Group[]).flatMap(screensIn)

export const holds = (groups: Groups, name: string) =>
  screensOf(groups).some((screen) => screen === name)
