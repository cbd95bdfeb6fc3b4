/*
 * Holds the option sets that decide how a screen comes up, collected in `StaticNav` for routes to
 * pick from.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { isIOS } from '#/platform/flags'

type Options = Readonly<NativeStackNavigationOptions>

/**
 * Only iOS gets a see-through modal without a header; elsewhere it is an ordinary screen with an
 * untitled header.
 */
const transparentModal: Options = isIOS
  ? {
      presentation: 'modal',
      headerShown: false,
      contentStyle: { backgroundColor: 'transparent' },
      title: '',
    }
  : { headerShown: true, title: '' }

const headerModal: Options = {
  presentation: 'modal',
  headerShown: true,
  headerLargeTitleEnabled: false,
}

/**
 * With the gesture off, an iOS user cannot swipe the screen away, so it needs its own way out.
 */
const slideFromBottom: Options = {
  animation: 'slide_from_bottom',
  gestureEnabled: false,
  headerLargeTitleEnabled: false,
}

/** The ways in which a screen can come up. */
export const StaticNav = {
  transparentModal,
  headerModal,
  slideFromBottom,
  modal: { presentation: 'modal' } as Options,
}
