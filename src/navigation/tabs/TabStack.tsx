import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useNavigationOptions } from '../headerPresets'
import type { RouteGroup } from '../route'
import { screensOf } from '../screensOf'

const Stack = createNativeStackNavigator()

/** The stack of one tab. It starts at the first of its screens. */
export function TabStack({ screens }: { screens: RouteGroup }) {
  const { NavigatorBaseOptions, LargeHeader } = useNavigationOptions()
  return (
    <Stack.Navigator screenOptions={NavigatorBaseOptions}>
      {screensOf(screens, LargeHeader).map((screen) => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  )
}
