/*
 * Draws a pressable header with a chevron above a body of rows, both driven by one open flag. The
 * flag is read under a storage key built from `expandKey`, and a press flips it. `useFolding`
 * joins it with the drag state of the list around, and its result is spread into the chevron and
 * the body alike, so the two move together. During a drag the body can therefore be folded while
 * the flag, and `aria-expanded` with it, still says open.
 */
import { Children, type ReactNode } from 'react'
import { View } from 'react-native'
import { HapticFeedback } from '#/services/haptics'
import { useStoredFlag } from '#/services/storage/useStored'
import { Touchable } from '../../buttons/Touchable'
import { contextMenuLongPressFix } from '../../menus/WrappedContextMenu'
import { Text } from '../../text/Text'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'
import { AccordionChevron } from './AccordionChevron'
import { AccordionItem } from './AccordionItem'
import { useFolding } from './useFolding'

interface Props<Item> {
  section: { title: string; data: readonly Item[] }
  /** Names the stored state. */
  expandKey: string
  renderItem: (item: Item, index: number) => ReactNode
  EmptyComponent?: ReactNode
  /** Wraps the header, in a menu for example. */
  renderSectionWrapper?: (header: ReactNode) => ReactNode
}

/** Rows under a header that folds them away, and remembers that. */
export function AccordionSection<Item>(props: Props<Item>) {
  const { section, expandKey, renderItem, EmptyComponent, renderSectionWrapper } = props
  const styles = useStyles(themed)
  // Undefined counts as open. Sections with the same `expandKey` use the same storage key, so it
  // should differ wherever they are to fold apart.
  const [isOpen = true, setOpen] = useStoredFlag(`accordion-${expandKey}`)
  const folding = useFolding(isOpen, 350)

  function toggle() {
    HapticFeedback.TriggerIos('selection')
    setOpen(!isOpen)
  }

  const header = (
    <Touchable
      {...(renderSectionWrapper && contextMenuLongPressFix)}
      aria-expanded={isOpen}
      style={styles.header}
      onPress={toggle}
    >
      <Text variant="headline" style={styles.title}>
        {section.title}
      </Text>
      <AccordionChevron {...folding} />
    </Touchable>
  )

  // The rows are handed over whether open or not, so `aria-hidden` has to take the folded ones
  // away from screen readers. `Children.toArray` gives a key by position to rows that `renderItem`
  // returned without one.
  return (
    <View>
      {renderSectionWrapper ? renderSectionWrapper(header) : header}
      <AccordionItem key={expandKey} {...folding}>
        <View aria-hidden={!isOpen}>
          {section.data.length > 0
            ? Children.toArray(section.data.map(renderItem))
            : EmptyComponent}
        </View>
      </AccordionItem>
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  header: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: colors.Gray(6),
    outlineOffset: -2,
  },
  title: { flexShrink: 1 },
}))
