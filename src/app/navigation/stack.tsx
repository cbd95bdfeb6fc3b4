import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native'
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack'
import type { ComponentProps, PropsWithChildren } from 'react'
import { View } from 'react-native'
import { useRole } from '#/auth/authStore'
import { useLocalize } from '#/localization/LocalizationContext'
import { useNavigationOptions } from '#/navigation/headerPresets'
import { useIsSplitView, useSideMargin } from '#/ui'
import { TransparentHeaderContext } from '#/ui/lists/listTop'
import { routeOf, screensIn } from '../routes/all'
import type { Group } from '../routes/route'
import { lazyScreen } from './lazyScreen'
import type { Groups, StackLayout } from './stacks'

export const Stack = createNativeStackNavigator()

type StackRouter = Router<
  StackNavigationState<Record<string, object | undefined>>,
  NavigationAction
>

/** Navigating to a screen that is open further down returns to it; only a push opens it twice. */
const returningRouter = (router: StackRouter): Partial<StackRouter> => ({
  getStateForAction(state, action, options) {
    const payload = action.type === 'NAVIGATE' ? { ...action.payload, pop: true } : action.payload
    return router.getStateForAction(state, { ...action, payload }, options)
  },
})

export function StackNavigator(props: ComponentProps<typeof Stack.Navigator>) {
  return <Stack.Navigator UNSTABLE_router={returningRouter as never} {...props} />
}

/** Headers and tab bars see to their sides themselves. */
function BetweenSides({ children }: PropsWithChildren) {
  const paddingHorizontal = useSideMargin()
  const isPane = useIsSplitView()
  return <View style={[{ flex: 1 }, !isPane && { paddingHorizontal }]}>{children}</View>
}

/** Both in one: a screen's layout replaces that of its navigator. */
const layout: ComponentProps<typeof Stack.Screen>['layout'] = ({ options, children }) => (
  <TransparentHeaderContext value={options.headerTransparent === true}>
    <BetweenSides>{children}</BetweenSides>
  </TransparentHeaderContext>
)

/** Gives a stack's screens for groups of routes. A route of two groups takes the first one's header. */
export function useScreens() {
  const { t } = useLocalize()
  const { isAdmin } = useRole()
  const presets = useNavigationOptions()

  return (groups: Groups, unanimated: readonly string[] = []) => {
    const screens = new Map<string, NativeStackNavigationOptions | undefined>()
    for (const [group, preset] of Object.entries(groups)) {
      if (group === 'developer' && !isAdmin) continue
      for (const name of screensIn(group as Group)) {
        if (!screens.has(name)) screens.set(name, preset ? presets[preset] : undefined)
      }
    }
    return [...screens].map(([name, preset]) => {
      const route = routeOf(name)!
      const options: NativeStackNavigationOptions = {
        ...preset,
        ...(route.header && presets[route.header]),
        // Without one the header would show the route's name until the screen has set its own.
        title: route.title ? t(route.title) : '',
        ...route.options,
        ...(unanimated.includes(name) && { animation: 'none' }),
      }
      return (
        <Stack.Screen
          key={name}
          name={name}
          component={lazyScreen(route)}
          options={options}
          layout={layout}
        />
      )
    })
  }
}

/** The stack of a tab or of a detail pane. */
export function RouteStack(props: { layout: StackLayout; unanimated?: readonly string[] }) {
  const { layout, unanimated } = props
  const { NavigatorBaseOptions } = useNavigationOptions()
  const screens = useScreens()(layout.groups, unanimated)
  return (
    <StackNavigator initialRouteName={layout.first} screenOptions={NavigatorBaseOptions}>
      {screens}
    </StackNavigator>
  )
}
