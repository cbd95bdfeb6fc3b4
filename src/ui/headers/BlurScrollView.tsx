/*
 * Lays a scrolling page over a blurred, tinted background, with an optional strip, a line for
 * controls and a large title above the children. The scroll view reports its own height and that
 * of its content, and the comparison of the two decides whether it scrolls. The strip stands
 * outside the scroll view, so it stays in place while the content moves.
 */
import { type PropsWithChildren, type ReactNode, useState } from 'react'
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isIOS } from '#/platform/flags'
import { BlurViewIos } from '../images/BlurViewIos'
import { readableWidth } from '../layout/readableWidth'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'
import { HeaderBackdrop } from './HeaderBackdrop'

interface Props {
  /**
   * Left out, it takes no room; an empty string still renders a line.
   */
  title?: string
  /** What stands at the end of the line above the title. */
  rightHeader?: () => ReactNode
  /** The strip by which the page can be pulled down. */
  showBackdrop?: boolean
  contentContainerStyle?: StyleProp<ViewStyle>
  /**
   * Becomes the testID of the scroll view.
   */
  textID?: string
}

/** A modal page on a blurred background. It scrolls only when its content is taller than itself. */
export function BlurScrollView(props: PropsWithChildren<Props>) {
  const { title, rightHeader, showBackdrop, contentContainerStyle, textID, children } = props
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  // Both heights start at 0, so scrolling is off until the layout is measured. In a page 600 high,
  // content of 600 stays still and content of 640 scrolls. The padding counts as content.
  const [height, setHeight] = useState(0)
  const [contentHeight, setContentHeight] = useState(0)
  // The strip already gives distance at the top. With a bottom inset of 34 the content ends 54
  // above the edge. A caller's style comes later in the list and can replace either value.
  const padding = { paddingTop: showBackdrop ? 0 : 20, paddingBottom: bottom + 20 }
  return (
    <BlurViewIos
      blurType={colors.SheetBlurType}
      style={styles.page}
      viewStyle={{ backgroundColor: colors.Gray(6) }}
    >
      {showBackdrop && <HeaderBackdrop style={styles.backdrop} />}
      <ScrollView
        testID={textID}
        contentInsetAdjustmentBehavior="automatic"
        contentContainerStyle={[readableWidth, padding, contentContainerStyle]}
        scrollEnabled={contentHeight > height}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        onContentSizeChange={(_, newHeight) => setContentHeight(newHeight)}
      >
        {rightHeader && <View style={styles.rightHeader}>{rightHeader()}</View>}
        {title !== undefined && (
          <Text variant="largeTitle" weight="bold" style={styles.title}>
            {title}
          </Text>
        )}
        {children}
      </ScrollView>
    </BlurViewIos>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  backdrop: { backgroundColor: 'transparent' },
  rightHeader: { flex: 1, marginStart: 'auto', height: isIOS ? 40 : 0 },
  title: { marginHorizontal: 15, marginTop: 12 },
})
