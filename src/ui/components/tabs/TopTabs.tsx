import { type ReactNode, useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, View } from 'react-native'
import { app } from '#/platform/app'
import { ThemedTouchable } from '../../buttons/ThemedTouchable'
import { readableWidth } from '../../layout/readableWidth'
import { horizontalOffset } from '../../lists/horizontalOffset'
import { Text } from '../../text/Text'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'

export interface TopTab {
  title: string
  content: ReactNode | ((isShown: boolean) => ReactNode)
  testID?: string
}

interface Props {
  tabs: readonly TopTab[]
  /** About the least that a tab takes. The bar scrolls where that is more than there is. */
  tabWidth?: number
  onSelect?: () => void
}

/** A few pages under one header. Each is drawn when first chosen, and keeps what was entered. */
export function TopTabs({ tabs, tabWidth: usualWidth, onSelect }: Props) {
  const styles = useStyles(themed)
  const bar = useRef<ScrollViewInstance>(null)
  /** In the order in which they were last chosen. */
  const [visited, setVisited] = useState([0])
  const selected = visited.findLast((index) => index < tabs.length)

  const [barWidth, setBarWidth] = useState(0)
  const tabWidth = usualWidth && peekingWidth(usualWidth, tabs.length, barWidth)
  const size = tabWidth ? { width: tabWidth, flexGrow: 1 } : { flex: 1 }

  function select(index: number) {
    setVisited([...visited.filter((other) => other !== index), index])
    onSelect?.()
    if (!tabWidth) return
    // The tab before it stays in sight, and the one after it comes into sight.
    const longestWay = Math.max(0, tabs.length * tabWidth - barWidth)
    const way = Math.min(Math.max(0, index - 1) * tabWidth, longestWay)
    bar.current?.scrollTo({ x: horizontalOffset(way, longestWay, app.isRTL()) })
  }

  return (
    <>
      <View style={styles.bar}>
        <ScrollView
          ref={bar}
          horizontal
          role="tablist"
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={readableWidth}
          onLayout={({ nativeEvent }) =>
            nativeEvent.layout.width > 0 && setBarWidth(nativeEvent.layout.width)
          }
          contentContainerStyle={tabWidth ? styles.scrolling : styles.fitting}
        >
          {tabs.map(({ title, testID }, index) => (
            <ThemedTouchable
              key={title}
              role="tab"
              aria-selected={index === selected}
              testID={testID}
              iosVariant="opacity"
              onPress={() => select(index)}
              style={[styles.tab, size, index === selected && styles.selected]}
            >
              <Text
                variant="subhead"
                weight="600"
                color={index === selected ? 'primary' : 'inactive'}
                style={styles.title}
              >
                {title}
              </Text>
            </ThemedTouchable>
          ))}
        </ScrollView>
      </View>
      {tabs.map(({ title, content }, index) => (
        <View key={title} style={index === selected ? styles.page : styles.hidden}>
          {visited.includes(index) &&
            (typeof content === 'function' ? content(index === selected) : content)}
        </View>
      ))}
    </>
  )
}

/** A bar that scrolls ends in the middle of a tab, or nothing would tell that there are more. */
function peekingWidth(usual: number, count: number, bar: number) {
  if (bar < usual || bar >= count * usual) return usual
  return bar / (Math.floor(bar / usual - 0.4) + 0.5)
}

const themed = createStyleSheet((colors) => ({
  bar: { backgroundColor: colors.BackgroundSecondary },
  fitting: { flex: 1 },
  scrolling: { flexGrow: 1 },
  tab: {
    justifyContent: 'center',
    minHeight: 46,
    paddingHorizontal: 2,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: colors.Primary },
  title: { textAlign: 'center' },
  page: { flex: 1 },
  hidden: { display: 'none' },
}))
