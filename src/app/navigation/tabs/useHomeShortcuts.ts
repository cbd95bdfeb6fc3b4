/*
 * Builds one list of shortcuts and uses it twice. The hook hands the ids, translated titles and
 * icons to quickActions, and a press comes back as a bare id, which is looked up in a freshly
 * built list to find its tab and screen. The listener lives as long as the effect that added it.
 */
import { useEffect } from 'react'
import { RoleUtils } from '#/auth/authStore'
import { useLocalize } from '#/localization/LocalizationContext'
import type { TextKey } from '#/localization/translate'
import { Navigation } from '#/navigation/navigationService'
import type { ClassicTab, Destination } from '#/navigation/params/all'
import { analytics } from '#/platform/analytics'
import type { Off } from '#/platform/common'
import { quickActions } from '#/platform/quickActions'
import { errorReporter } from '#/services/logging/errorReporter'

interface HomeShortcut {
  id: string
  title: TextKey
  icon?: string
  tab: ClassicTab
  opens: Destination
}

const homeShortcuts = (): HomeShortcut[] => [
  {
    id: 'routine_list',
    title: 'routine.start_routine',
    icon: 'symbol:plus',
    tab: 'Trenvo',
    opens: ['RoutineList'],
  },
  RoleUtils.isAdmin()
    ? {
        id: 'admin_analytics',
        title: 'analytics.header',
        icon: 'symbol:chart.xyaxis.line',
        tab: 'ProfileTab',
        opens: ['AdminAnalytics'],
      }
    : {
        id: 'add_bodyweight',
        title: 'bodyweight.add_weight',
        icon: 'symbol:scalemass',
        tab: 'ProfileTab',
        opens: ['UpdateWeight'],
      },
  {
    id: 'one_rep_max_calculator',
    title: 'one_rep_max.one_rep_max_calculator',
    tab: 'ProfileTab',
    opens: ['OneRepMaxCalculator'],
  },
  {
    id: 'load_the_bar_calculator',
    title: 'bar_calculator.title',
    tab: 'ProfileTab',
    opens: ['LoadBarTab'],
  },
]

/** Fills the menu of the app's icon, and opens what is chosen there. */
export function useHomeShortcuts() {
  const { t } = useLocalize()

  useEffect(() => {
    let isMounted = true
    let stop: Off | undefined
    // The answer may come after the cleanup has run. Without the isMounted check a listener would
    // then be added that nothing removes, as stop was still undefined when the cleanup called it.
    quickActions.isSupported().then((isSupported) => {
      if (!isSupported || !isMounted) return
      // A new t runs the effect again, which sets the titles anew.
      quickActions.set(
        homeShortcuts().map(({ id, title, icon }) => ({ id, title: t(title), icon })),
      )
      stop = quickActions.onUse(open)
    }, errorReporter.capture)
    return () => {
      isMounted = false
      stop?.()
    }
  }, [t])
}

async function open(id: string) {
  analytics.logEvent('home_shortcut_pressed', { type: id })
  // The role is read again here, so an id that the menu got under another role is not found and
  // opens nothing.
  const chosen = homeShortcuts().find((shortcut) => shortcut.id === id)
  if (!chosen) return
  // The switch must settle first. For 'routine_list' the next call is then openInTab('Trenvo',
  // 'RoutineList').
  await Navigation.switchToCoach(false)
  Navigation.openInTab(chosen.tab, ...chosen.opens)
}
