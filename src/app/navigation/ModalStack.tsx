/*
 * Nests a stack inside one modal route, so that further screens pile up within the same sheet. The
 * screens come from `modalGroups` and share the base options, with an opaque header. The screen
 * named in the route's params decides whether a gesture may dismiss the sheet.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useLayoutEffect } from 'react'
import { useNavigationOptions } from '#/navigation/headerPresets'
import type { RouteParams } from '#/navigation/params/all'
import { isIOS } from '#/platform/flags'
import { useTheme } from '#/ui'
import { StackNavigator, useScreens } from './stack'
import { modalGroups } from './stacks'

/** One modal sheet that holds a chain of screens. */
export function ModalStack({ navigation, route }: NativeStackScreenProps<RouteParams, 'Modal'>) {
  const { colors } = useTheme()
  const { NavigatorBaseOptions } = useNavigationOptions()
  const screens = useScreens()
  const opened: string | undefined = route.params?.screen

  // `navigation` belongs to the navigator around the sheet, so this governs the sheet as a whole,
  // not the screens in it.
  useLayoutEffect(() => {
    // A slip of the finger must not throw a half-filled form away.
    navigation.setOptions({ gestureEnabled: opened !== 'NewExercise' && opened !== 'EditExercise' })
  }, [navigation, opened])

  return (
    <StackNavigator
      screenOptions={{
        ...NavigatorBaseOptions,
        headerShadowVisible: false,
        headerTransparent: false,
        headerStyle: { backgroundColor: isIOS ? colors.Background : colors.BackgroundSecondary },
        contentStyle: { backgroundColor: colors.Background },
      }}
    >
      {screens(modalGroups)}
    </StackNavigator>
  )
}
