/*
 * Shows the page with the number `index`, fading between pages, with a footer below and, if
 * wanted, a close button on top. `Page`, `Content` and `Footer` are used as building blocks: the
 * view looks through its children for these very types and places what it finds. Content and
 * footer are looked up separately, so a footer can outlast the page that brought it.
 */
import { Children, type ComponentProps, Fragment, type PropsWithChildren } from 'react'
import {
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isIOS } from '#/platform/flags'
import { ModalCloseButtonBase } from '../../buttons/ModalCloseButton'
import { leaving } from '../../layout/leaving'
import { readableWidth } from '../../layout/readableWidth'
import { Spacing } from '../../layout/spacing'
import { useTheme } from '../../theme/ThemeContext'
import { FullScreenScrollView } from './FullScreenScrollView'
import { findLatestFooter, getComponent, type PageProps } from './pages'

type PartProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>

/**
 * Works as a marker: the paged view reads the children off this element and does not draw it.
 * Types are compared by identity, so a component that wraps a `Page` is not recognised as one.
 */
const Page = ({ children }: PageProps) => <View>{children}</View>

function Content({ style, children }: PartProps) {
  return (
    <FullScreenScrollView contentContainerStyle={[readableWidth, styles.content, style]}>
      {children}
    </FullScreenScrollView>
  )
}

function Footer({ style, children }: PartProps) {
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  // The bottom inset is in the margin and is taken off the offset, so the two add up to 100: with
  // an inset of 34 the offset is 66.
  return (
    <KeyboardAvoidingView enabled={isIOS} behavior="position" keyboardVerticalOffset={100 - bottom}>
      <View style={[readableWidth, { marginBottom: bottom, backgroundColor: colors.Background }]}>
        <View style={[styles.footer, style]}>{children}</View>
      </View>
    </KeyboardAvoidingView>
  )
}

interface Props extends Omit<ComponentProps<typeof View>, 'style'> {
  /** The page that is shown. */
  index?: number
  /** With it there is a close button, which goes back unless `onClose` is given. */
  navigationOptions?: { onClose?: () => void }
}

function PagedViewInternal({ index = 0, navigationOptions, children, ...rest }: Props) {
  const { top } = useSafeAreaInsets()
  // Null and false children are dropped here, so a page that is left out by a condition moves the
  // numbers of those after it.
  const pages = Children.toArray(children)
  const latest = findLatestFooter(pages, index, { Page, Footer })
  // The page is keyed by its index, so each change mounts a new one and loses the old one's state.
  // The footer is keyed by its owner and stays mounted while pages share it. Its prefix keeps the
  // keys of these siblings apart, as page 0 and owner 0 would otherwise both be "0".
  return (
    <View {...rest} style={[styles.fill, { paddingTop: top }]}>
      <Animated.View key={index} entering={FadeIn} exiting={leaving(FadeOut)} style={styles.fill}>
        {getComponent(getComponent(pages[index], Page)?.props.children, Content)}
      </Animated.View>
      {navigationOptions && (
        <View style={[styles.close, { top }]}>
          {/* It reaches the edge of the window: an area around it would widen the page. */}
          <ModalCloseButtonBase hitSlop={0} onPress={navigationOptions.onClose} />
        </View>
      )}
      {latest && <Fragment key={`footer-${latest.owner}`}>{latest.footer}</Fragment>}
    </View>
  )
}

/** Shows one of its pages at a time. A page without a footer keeps that of the page before. */
export const PagedView = Object.assign(PagedViewInternal, { Page, Content, Footer })

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: Spacing.Horizontal },
  footer: { marginHorizontal: 40, paddingVertical: 10, gap: 10 },
  close: { position: 'absolute', end: 10 },
})
