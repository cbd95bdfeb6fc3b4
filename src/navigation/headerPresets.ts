import { HeaderTitle } from '@react-navigation/elements'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { type ComponentProps, createElement, useMemo } from 'react'
import type { TextInputChangeEvent } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS, isWeb } from '#/platform/flags'
import { animatedInvisibleHeaderIos, Colors, READABLE_WIDTH, useTheme } from '#/ui'
import { BrowserBackButton } from './BrowserBackButton'
import { HeaderBackground } from './HeaderBackground'
import { StaticNav } from './presentations'

type Options = NativeStackNavigationOptions

const margin = `max(0px, (100% - ${READABLE_WIDTH}px) / 2)`

/**
 * In a browser the header keeps to the width of the content, and a long title gives way to the
 * controls at the end, on two lines: its last word may be the number of a week. The types know only
 * what phones understand.
 */
const browserHeader = {
  headerLeft: ({ canGoBack, tintColor }: { canGoBack?: boolean; tintColor?: string }) =>
    canGoBack ? createElement(BrowserBackButton, { tintColor }) : null,
  headerLeftContainerStyle: { marginStart: margin },
  headerTitle: (title: ComponentProps<typeof HeaderTitle>) =>
    createElement(HeaderTitle, { ...title, numberOfLines: 2 }),
  headerTitleContainerStyle: { flexShrink: 1 },
  headerRightContainerStyle: { flexBasis: 'auto', flexShrink: 0, marginEnd: margin },
}

/** Stronger than the titles within a screen. */
const STRONG_TITLE = { fontSize: 20, fontWeight: '700' } as const

/** The looks of stack headers, for the active palette and language. */
export function useNavigationOptions() {
  const { colors, NavigationTheme } = useTheme()
  const { t } = useLocalize()

  return useMemo(() => {
    const { TransparentHeader: isTransparent = false, Background, BackgroundSecondary } = colors
    const hasLine = colors.NavBorder !== undefined
    const veil: Options = {
      headerTransparent: isTransparent,
      headerBlurEffect: isTransparent ? colors.HeaderBlurType : undefined,
    }

    const SectionHeader: Options = isIOS
      ? {
          headerShown: true,
          // Titles within these lists stick below the header. Since iOS 26 such a list jumps when the
          // header changes its height, as it would with a large title.
          headerTransparent: false,
          headerLargeTitleEnabled: false,
          headerLargeStyle: undefined,
          headerShadowVisible: false,
          headerStyle: { backgroundColor: NavigationTheme.colors.card },
        }
      : { headerShadowVisible: false }

    const LargeHeader: Options = isIOS
      ? {
          ...veil,
          // Only with the content beneath the header does iOS shrink title and search as it scrolls.
          headerTransparent: true,
          ...(!isTransparent && { headerStyle: { backgroundColor: NavigationTheme.colors.card } }),
          headerShown: true,
          headerLargeTitleEnabled: true,
          headerLargeTitleShadowVisible: false,
          headerShadowVisible: hasLine,
          // The title stands on the screen's own colour. Since iOS 26 any other would cover it.
          headerLargeStyle: { backgroundColor: 'transparent' },
        }
      : { headerShown: true, headerShadowVisible: true }

    const SecondaryHeader: Options = {
      ...(isIOS && {
        ...veil,
        headerStyle: { backgroundColor: Colors.setOpacity(colors.Gray(5), 0.5) },
      }),
      headerShown: true,
      headerLargeTitleEnabled: false,
      contentStyle: { backgroundColor: colors.Gray(6) },
    }

    const formEditHeader: Options = {
      headerShown: true,
      headerLargeTitleEnabled: false,
      headerShadowVisible: true,
      headerTransparent: false,
      headerBackButtonDisplayMode: 'minimal',
      headerStyle: { backgroundColor: isIOS ? Background : BackgroundSecondary },
    }

    const baseModal: Options = {
      presentation: 'modal',
      headerShown: true,
      headerTransparent: false,
      headerShadowVisible: !isIOS,
      headerBackVisible: true,
      headerBackTitle: t('common.button.back'),
      headerBackButtonDisplayMode: 'minimal',
      headerStyle: { backgroundColor: BackgroundSecondary },
      contentStyle: { backgroundColor: BackgroundSecondary },
    }

    const darkTransparent: Options = {
      headerLargeTitleEnabled: false,
      headerLargeStyle: undefined,
      headerBlurEffect: undefined,
      headerShadowVisible: hasLine,
      headerTransparent: isIOS,
      ...(isIOS && {
        headerStyle: isTransparent ? { backgroundColor: 'transparent' } : undefined,
        // The stack calls it as a function (@react-navigation/native-stack 7.22): a component's hooks would
        // become the stack's own.
        headerBackground: () => createElement(HeaderBackground),
      }),
    }

    const searchPreset: Options = {
      ...veil,
      presentation: 'modal',
      headerShown: true,
      headerLargeTitleEnabled: false,
      headerLargeTitleShadowVisible: false,
      headerLargeStyle: { backgroundColor: BackgroundSecondary },
      contentStyle: { backgroundColor: BackgroundSecondary },
    }

    /** With `onSearch` the header gets a search bar that reports every change of its text. */
    const searchModal = ({ onSearch }: { onSearch?: (text: string) => void } = {}): Options => ({
      ...searchPreset,
      ...(onSearch && {
        headerSearchBarOptions: {
          onChangeText: ({ nativeEvent }: TextInputChangeEvent) => onSearch(nativeEvent.text),
          cancelButtonText: t('common.button.cancel'),
          placeholder: t('coach.search_pupil_placeholder'),
          autoFocus: true,
          hideWhenScrolling: false,
          autoCapitalize: 'none',
          hideNavigationBar: false,
          headerIconColor: colors.Font,
        },
      }),
    })

    return {
      SectionHeader,
      TransparentModal: StaticNav.transparentModal,
      LargeHeader,
      SecondaryHeader,
      NavigatorBaseOptions: {
        // Otherwise the clock follows the system, whose light appearance can have a dark palette here.
        statusBarStyle: colors.isDark ? 'light' : 'dark',
        ...(isIOS
          ? {
              ...veil,
              // Controls line up with the content, and would hang out of the glass of iOS 26.
              headerLeftBackgroundVisible: false,
              headerRightBackgroundVisible: false,
              // Since iOS 26 every swipe to the right would go back, those of rows, messages and charts too.
              fullScreenGestureEnabled: false,
              // Since iOS 27 it could slide away while a list scrolls, with its buttons.
              headerMinimizeBehavior: 'never',
            }
          : {
              headerShadowVisible: true,
              headerTitleStyle: STRONG_TITLE,
              ...(isWeb && browserHeader),
            }),
      } satisfies Options,
      searchModal: Object.assign(searchModal, searchPreset),
      formEditHeader,
      baseModal,
      darkTransparent,
    }
  }, [colors, NavigationTheme, t])
}

/** For screens whose header fades in while they scroll. @public */
export const NavOptions = { animatedInvisibleHeaderIos }

export type HeaderPreset = 'LargeHeader' | 'SectionHeader' | 'formEditHeader' | 'baseModal'
