import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useAuthStore } from '#/auth/authStore'
import { useTheme } from '#/ui'
import { useNavigationOptions } from './headerPresets'
import { signedOutScreens } from './routes'
import { screensOf } from './screensOf'
import { TabsNavigator } from './tabs/TabsNavigator'

const Stack = createNativeStackNavigator()

/**
 * Which screens exist follows the session: signing out takes everything of the user off the screen,
 * whoever asked for it and wherever the user was.
 */
export function RootStackNavigation() {
  const isSignedIn = useAuthStore(({ token }) => token !== null)
  const { NavigatorBaseOptions } = useNavigationOptions()
  const { NavigationTheme, colors } = useTheme()

  return (
    <Stack.Navigator
      screenOptions={{
        headerShown: false,
        navigationBarColor: isSignedIn ? NavigationTheme.colors.card : colors.Background,
        ...NavigatorBaseOptions,
      }}
    >
      {isSignedIn ? (
        <Stack.Screen name="Tabs" component={TabsNavigator} />
      ) : (
        screensOf(signedOutScreens).map((screen) => <Stack.Screen key={screen.name} {...screen} />)
      )}
    </Stack.Navigator>
  )
}
