import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { PlatformPressable } from '@react-navigation/elements'
import { useNavigationState } from '@react-navigation/native'
import type { PropsWithChildren } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import type { TabName } from '#/navigation/params/all'
import { device } from '#/platform/device'
import { isIOS, isWeb } from '#/platform/flags'
import { HapticFeedback } from '#/services/haptics'
import { useTheme } from '#/ui'
import { pathTo } from '../addresses'
import { DetailPane } from '../DetailPane'
import { hasPane, usePanes } from '../panes'
import { SplitView } from '../SplitView'
import { RouteStack } from '../stack'
import { type TabSetName, tabLayouts, tabSets } from '../stacks'
import { TabBarBackground } from './TabBarBackground'
import { markStyle, TabIcon, useLabelsBelow } from './TabIcon'
import { tabButtons } from './tabs'
import { useTabBarSlide } from './useTabBarSlide'

const Tabs = createBottomTabNavigator<Record<TabName, undefined>>()

interface Props {
  name: TabSetName
  badges: Partial<Record<TabName, number>>
}

/** A bar of tabs, each with a stack of its own. */
export function TabSet({ name, badges }: Props) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const slide = useTabBarSlide()
  const hasLabelsBelow = useLabelsBelow()
  const { tabs, first } = tabSets[name]
  const { width, height } = useWindowDimensions()
  const isLabelBeside = !hasLabelsBelow && (width >= 768 || width > height)

  return (
    <Tabs.Navigator
      initialRouteName={first}
      backBehavior="history"
      screenListeners={{
        tabPress: () => HapticFeedback.TriggerIos('keyboardTap'),
      }}
      screenOptions={{
        headerShown: false,
        tabBarInactiveTintColor: colors.Inactive,
        // As in the systems' own bars, whose height is fixed.
        tabBarAllowFontScaling: false,
        tabBarLabelPosition: isLabelBeside ? 'beside-icon' : 'below-icon',
        tabBarLabelStyle: { fontWeight: '500', lineHeight: 14, flexShrink: 0 },
        tabBarBackground: isIOS ? () => <TabBarBackground /> : undefined,
        tabBarStyle: { position: 'absolute', borderTopWidth: colors.NavBorder, ...slide },
      }}
    >
      {tabs.map((tab) => {
        const { testID, label, icons } = tabButtons[tab]
        const badge = badges[tab] || undefined
        const href = pathTo({ name: tabLayouts[tab].first, within: { tabSet: name, tab } })
        return (
          <Tabs.Screen
            key={tab}
            name={tab}
            component={TabScreen}
            options={{
              tabBarButton: (props) => <PlatformPressable {...props} href={href} />,
              tabBarButtonTestID: testID,
              tabBarBadge: badge,
              tabBarBadgeStyle: [styles.badge, isLabelBeside && styles.badgeBeforeIcon],
              tabBarLabel: icons || device.build.isTabletDevice ? t(label) : '',
              tabBarAccessibilityLabel: [icons ? t(label) : t('workout.workouts'), badge]
                .filter(Boolean)
                .join(', '),
              tabBarIconStyle: icons ? undefined : markStyle,
              tabBarIcon: (props) => <TabIcon {...props} icons={icons} />,
            }}
          />
        )
      })}
    </Tabs.Navigator>
  )
}

function TabScreen({ route }: { route: { name: TabName } }) {
  const content = <TabContent name={route.name} />
  return isWeb ? <Reachable tab={route.name}>{content}</Reachable> : content
}

/**
 * In a browser the other tabs only lie behind this one, where the Tab key would still find them
 * (@react-navigation/bottom-tabs 7.24).
 */
function Reachable({ tab, children }: PropsWithChildren<{ tab: TabName }>) {
  const isInFront = useNavigationState(({ routes, index }) => routes[index]?.name === tab)
  return <View style={[styles.tab, !isInFront && OUT_OF_REACH]}>{children}</View>
}

function TabContent({ name }: { name: TabName }) {
  const layout = tabLayouts[name]
  const isSplit = usePanes((panes) => hasPane(name, panes))
  const stack = <RouteStack layout={layout} />
  if (!layout.pane || !device.build.isTabletDevice) return stack
  return <SplitView master={stack} detail={isSplit && <DetailPane pane={layout.pane} />} />
}

const OUT_OF_REACH = { visibility: 'hidden' } as object

const styles = StyleSheet.create({
  tab: { flex: 1 },
  // It grows away from the icon and the label, which stay whole.
  badge: {
    start: '66%',
    end: 'auto',
    minWidth: 16,
    maxWidth: 'none',
    height: 16,
    fontSize: 12,
    fontWeight: '500',
    lineHeight: 16,
  },
  badgeBeforeIcon: { start: 'auto', end: '66%' },
})
