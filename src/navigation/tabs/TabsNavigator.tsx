/*
 * Draws the bottom tab bar and gives each entry of `classicTabs` its own stack. State changes go
 * to `follow`, and the `style` from the same hook is spread last into the bar's style, so it wins
 * over the values set before it. The bar is positioned absolutely and therefore lies over the
 * screens' content.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useLocalize } from '#/localization/LocalizationContext'
import { device } from '#/platform/device'
import { isIOS } from '#/platform/flags'
import { HapticFeedback } from '#/services/haptics'
import { useTheme } from '#/ui'
import type { TabParameters } from '../routes'
import { TabBarBackground } from './TabBarBackground'
import { markStyle, TabIcon } from './TabIcon'
import { TabStack } from './TabStack'
import { classicTabs } from './tabs'
import { useTabBarSlide } from './useTabBarSlide'

/**
 * Made once, outside the component: a navigator created while drawing would be a new component
 * type each time, and its tabs would remount and lose their stacks.
 */
const Tabs = createBottomTabNavigator<TabParameters>()

/** The app as its users know it: five tabs, each with a stack of its own. */
export function TabsNavigator() {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const { follow, style } = useTabBarSlide()

  return (
    <Tabs.Navigator
      initialRouteName="Trenvo"
      screenListeners={{
        // Fires on a press of the tab already in front as well, not only on a change of tab.
        tabPress: () => HapticFeedback.TriggerIos('keyboardTap'),
        state: ({ data }) => follow(data.state),
      }}
      screenOptions={{
        headerShown: false,
        tabBarLabelStyle: { fontWeight: '500', lineHeight: 14, flexShrink: 0 },
        tabBarBackground: isIOS ? () => <TabBarBackground /> : undefined,
        tabBarStyle: { position: 'absolute', borderTopWidth: colors.NavBorder, ...style },
      }}
    >
      {classicTabs.map(({ name, testID, label, icons, screens }) => (
        <Tabs.Screen
          key={name}
          name={name}
          options={{
            tabBarButtonTestID: testID,
            tabBarLabel: icons || device.build.isTabletDevice ? t(label) : '',
            tabBarAccessibilityLabel: icons ? t(label) : t('workout.workouts'),
            tabBarIconStyle: icons ? undefined : markStyle,
            // An entry without `icons` gets the app's mark. On a phone its visible label is empty,
            // so the accessibility label above names it for screen readers.
            tabBarIcon: (props) => <TabIcon {...props} icons={icons} />,
          }}
        >
          {() => <TabStack screens={screens} />}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  )
}
