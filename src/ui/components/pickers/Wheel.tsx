/*
 * Draws a scrolling column over a fixed band, where the row in the band is the one meant.
 * Scrolling only moves inBand; when the wheel has come to rest, or on a press anywhere, settle
 * offers that row to the owner through onChange. Taps, keys and reader steps call the owner
 * directly. The owner's value gives index, and a layout effect brings the wheel there when the
 * band shows another row.
 */
import {
  type ComponentRef,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useReducer,
  useRef,
  useState,
} from 'react'
import { type KeyDownEvent, ScrollView, View } from 'react-native'
import { Radius } from '../../layout/radius'
import { inBrowser } from '../../layout/unlayered'
import { useTimeout } from '../../layout/useTimeout'
import { Text } from '../../text/Text'
import { setOpacity } from '../../theme/colorMath'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'
import { onPressAnywhere } from '../gestures/onPressAnywhere'
import { readerSteps } from '../gestures/readerSteps'
import { findTyped, wheelKeys } from './wheelKeys'
import type { WheelProps } from './wheelProps'

const ITEM_HEIGHT = 44
/** How many items show above the chosen one, and below it. */
const NEIGHBOURS = 2
/** A wheel that has not moved for so long has come to rest. */
const QUIET = 120
/** Letters and digits typed within this time belong together. */
const TYPING = 1000

/** A column that is turned to one of its items: by scrolling, by a tap, by the arrow keys or by typing. */
export function Wheel<Value extends string | number>(props: WheelProps<Value>) {
  const { items, typable, value, onChange, style, testID } = props
  const styles = useStyles(themed)
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  // A value that no item has counts as the first row, so index is never -1.
  const index = Math.max(
    items.findIndex((item) => item.value === value),
    0,
  )
  // Home and End arrive as infinities: with 10 items they become 0 and 9. An empty list gives -1,
  // where choose finds no item.
  const within = (place: number) => Math.min(Math.max(place, 0), items.length - 1)
  // Runs ahead of index while the wheel turns, and meets it again once the owner has answered.
  const [inBand, setInBand] = useState(index)
  // Counts the stops, so that the layout effect runs after one even if index stayed the same.
  const [stops, countStop] = useReducer((count: number) => count + 1, 0)

  function choose(place: number) {
    const item = items[within(place)]
    if (item) onChange(item.value)
  }

  function settle() {
    // The scrolling that showChosen causes ends here, as the band then already holds the chosen
    // row.
    if (inBand === index) return
    choose(inBand)
    countStop()
  }
  const settling = useTimeout(settle, QUIET)

  // Who presses "Done" while the wheel still turns means what they see in the band.
  const settleNow = useEffectEvent(settle)
  useEffect(() => onPressAnywhere(() => settleNow()), [])

  // Also runs when the content changes its size, which puts the wheel on its row at the start and
  // after the items changed. Row 3 lies at 3 * 44 = 132.
  function showChosen() {
    setInBand(index)
    scroller.current?.scrollTo({ y: index * ITEM_HEIGHT, animated: false })
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: also after a stop, as the owner may have refused the item
  useLayoutEffect(() => {
    // If the owner took the row from the band, the two agree and the wheel is left where it is.
    if (inBand !== index) showChosen()
  }, [index, stops])

  const typed = useRef('')
  const typing = useTimeout(() => {
    typed.current = ''
  }, TYPING)

  function pressKey(event: KeyDownEvent) {
    const { key, ctrlKey, metaKey } = event.nativeEvent
    const step = wheelKeys[key]
    // Leaves shortcuts alone, and keys with longer names, such as Tab, unless they turn the wheel.
    if (ctrlKey || metaKey || (step === undefined && key.length > 1)) return
    event.preventDefault()
    if (step !== undefined) return choose(index + step)
    typed.current += key
    typing.startTimer()
    // The match may be one that can be typed but isn't among the items, so its value goes to the
    // owner without a place in the list.
    const found = findTyped(typed.current, items, typable)
    if (found) onChange(found.value)
  }

  return (
    <View style={[styles.wheel, style]}>
      <View style={styles.band} />
      <ScrollView
        ref={scroller}
        testID={testID}
        accessible
        tabIndex={0}
        role="spinbutton"
        aria-label={props['aria-label']}
        aria-valuenow={index}
        aria-valuetext={items[index]?.label}
        {...readerSteps((by) => choose(index + by))}
        onKeyDown={pressKey}
        onContentSizeChange={showChosen}
        onScroll={({ nativeEvent }) => {
          // An offset of 100 gives 2.27 and so row 2. A bounce beyond an end still counts as the
          // first or last row.
          setInBand(within(Math.round(nativeEvent.contentOffset.y / ITEM_HEIGHT)))
          settling.startTimer()
        }}
        scrollEventThrottle={16}
        snapToInterval={ITEM_HEIGHT}
        decelerationRate="fast"
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={styles.items}
      >
        {items.map((item, place) => (
          <Text
            key={item.value}
            tabular
            numberOfLines={1}
            allowFontScaling={false}
            color={place === inBand ? undefined : 'inactive'}
            weight={place === inBand ? '600' : '400'}
            onPress={() => choose(place)}
            style={styles.item}
          >
            {item.label}
          </Text>
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * Five rows of 44 make a height of 220, with the band at 88. The items have the same 88 as padding
 * above and below, so the first and the last row can reach the band as well.
 */
const themed = createStyleSheet((colors) => ({
  wheel: { flex: 1, height: (2 * NEIGHBOURS + 1) * ITEM_HEIGHT },
  band: {
    position: 'absolute',
    top: NEIGHBOURS * ITEM_HEIGHT,
    width: '100%',
    height: ITEM_HEIGHT,
    borderRadius: Radius.Small,
    backgroundColor: setOpacity(colors.Font, 0.09),
  },
  scroller: {
    borderRadius: Radius.Small,
    ...inBrowser({
      scrollSnapType: 'y mandatory',
      overflowAnchor: 'none',
      outlineOffset: -2,
      maskImage: 'linear-gradient(transparent,#000 30%,#000 70%,transparent)',
    }),
  },
  items: { paddingVertical: NEIGHBOURS * ITEM_HEIGHT },
  item: {
    height: ITEM_HEIGHT,
    lineHeight: ITEM_HEIGHT,
    fontSize: 19,
    textAlign: 'center',
    userSelect: 'none',
    ...inBrowser({ scrollSnapAlign: 'center' }),
  },
}))
