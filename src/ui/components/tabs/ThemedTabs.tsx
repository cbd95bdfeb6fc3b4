/*
 * Keeps the index of the chosen item and draws the strip of tabs with the content of that item
 * below. A press on a tab and a call through the ref both go through `jumpToTab`. When the number
 * of items changes, `selectedTab` works out the selection anew from the old choice and both
 * counts, and the result is stored during the same render.
 */
import { Fragment, type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { LargeHeaderRow } from '../rows/LargeHeaderRow'
import { selectedTab } from './selectedTab'
import { Tab, type TabProps } from './Tab'
import { TabStrip } from './TabStrip'

export interface TabsHandle {
  jumpToTab: (index: number) => void
}

interface Props<Item> {
  ref?: Ref<TabsHandle>
  data: readonly Item[]
  renderTabTitle: (item: Item) => string
  renderTabSubtitle?: (item: Item) => string | undefined
  /** What stands below the strip. It starts afresh for each item. */
  renderTab?: (selected: { item: Item; index: number }) => ReactNode
  /** Wraps or replaces an item's tab. */
  renderTabItem?: (item: Item, index: number, tab: ReactNode) => ReactNode
  keyExtractor?: (item: Item, index: number) => string
  actions?: (item: Item, index: number) => TabProps['actions']
  addButton?: Pick<TabProps, 'title' | 'disabled' | 'actions' | 'onPress'>
  onTabPress?: (index: number) => void
  initialTab?: number
  title?: string
  disabled?: boolean
  /** Leaves only the content. */
  hidden?: boolean
  style?: StyleProp<ViewStyle>
}

/** A strip of tabs over the content of the selected one. */
export function ThemedTabs<Item>(props: Props<Item>) {
  // Without `keyExtractor` the position is the key, so when an item is removed, the one that moves
  // into its place takes over the state of its content.
  const { data, addButton, title, disabled, hidden, keyExtractor = (_, index) => index } = props
  const count = data.length
  const [choice, setChoice] = useState({ selected: props.initialTab ?? 0, before: count })
  const selected = selectedTab({ ...choice, count, hasAddTab: Boolean(addButton) })
  // Setting state while rendering makes React render again at once, before the children. Storing
  // the new count is what ends this: the next pass finds both counts equal.
  if (count !== choice.before) setChoice({ selected, before: count })
  // Undefined when there are no items or the index is out of range, and then no content is drawn.
  const selectedItem = data[selected]

  // Runs for a press on the selected tab, too, and doesn't check the index. `before` is kept, so a
  // change in the number of items is still noticed at the next render.
  function jumpToTab(index: number) {
    props.onTabPress?.(index)
    setChoice(({ before }) => ({ selected: index, before }))
  }

  useImperativeHandle(props.ref, () => ({ jumpToTab }))

  function drawTab(item: Item, index: number) {
    const tab = (
      <Tab
        title={props.renderTabTitle(item)}
        subtitle={props.renderTabSubtitle?.(item)}
        actions={props.actions?.(item, index)}
        isActive={index === selected}
        disabled={disabled}
        onPress={() => jumpToTab(index)}
      />
    )
    // The key sits on a fragment, so whatever `renderTabItem` returns needs none of its own.
    return (
      <Fragment key={keyExtractor(item, index)}>
        {props.renderTabItem ? props.renderTabItem(item, index, tab) : tab}
      </Fragment>
    )
  }

  return (
    <>
      {title && !hidden ? <LargeHeaderRow hideSeparator title={title} /> : null}
      {!hidden && (
        <TabStrip
          count={count + (addButton ? 1 : 0)}
          selected={selected}
          disabled={disabled}
          style={props.style}
        >
          <View role="tablist" aria-label={title} style={styles.tabs}>
            {data.map(drawTab)}
          </View>
          {addButton && <Tab {...addButton} />}
        </TabStrip>
      )}
      {selectedItem !== undefined && (
        <Fragment key={keyExtractor(selectedItem, selected)}>
          {props.renderTab?.({ item: selectedItem, index: selected })}
        </Fragment>
      )}
    </>
  )
}

/**
 * The tab list is a view of its own inside the scroller, so it has to set its tabs in a row
 * itself. The adding button stands beside it, being no tab.
 */
const styles = StyleSheet.create({ tabs: { flexDirection: 'row' } })
