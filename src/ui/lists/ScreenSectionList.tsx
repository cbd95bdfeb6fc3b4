/*
 * Turns sections into one flat array of rows and hands it to `ScreenFlatList`. `rowsOf` lays out
 * the header, items and footer of a section; from then on a row's `index`, compared with the
 * length of its section, tells which of the three it is. Drawing, row type and key rest on that
 * comparison, so they have to agree on it. The handle for callers adds a scroll by section and
 * item, which looks up its target in the same rows.
 */
import type { FlashListRef } from '@shopify/flash-list'
import {
  type ComponentProps,
  type ComponentType,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useMemo,
  useRef,
} from 'react'
import { isIOS, isWeb } from '#/platform/flags'
import { ScreenFlatList } from './ScreenFlatList'

interface SectionData {
  data: readonly unknown[]
  key?: string
}

type ItemOf<Section extends SectionData> = Section['data'][number]

/** Headers and items stand in one list, so that even thousands of short sections scroll smoothly. */
interface Row<Section> {
  section: Section
  sectionIndex: number
  /** Within the section: the header has -1, the footer comes after the last item. */
  index: number
}

interface Location {
  sectionIndex: number
  /** 0 is the section's header, 1 its first item. */
  itemIndex: number
}

export interface SectionListHandle<Section> extends FlashListRef<Row<Section>> {
  scrollToLocation(location: Location): Promise<void> | undefined
}

interface Props<Section extends SectionData>
  extends Omit<
    ComponentProps<typeof ScreenFlatList<Row<Section>>>,
    'data' | 'renderItem' | 'keyExtractor' | 'getItemType' | 'stickyHeaderIndices' | 'ref'
  > {
  ref?: Ref<SectionListHandle<Section>>
  sections: readonly Section[]
  renderItem: (info: { item: ItemOf<Section>; index: number; section: Section }) => ReactNode
  renderSectionHeader?: (info: { section: Section }) => ReactNode
  renderSectionFooter?: (info: { section: Section }) => ReactNode
  keyExtractor?: (item: ItemOf<Section>, index: number) => string
  /** Stands between the items of a section. */
  ItemSeparatorComponent?: ComponentType | null
  stickySectionHeadersEnabled?: boolean
}

/** The list of a screen whose items stand in titled sections. */
export function ScreenSectionList<Section extends SectionData>(props: Props<Section>) {
  const {
    ref,
    sections,
    renderItem,
    renderSectionHeader,
    renderSectionFooter,
    keyExtractor,
    ItemSeparatorComponent: Separator,
    stickySectionHeadersEnabled = isIOS,
    ...rest
  } = props
  const list = useRef<FlashListRef<Row<Section>>>(null)
  // Booleans, so that a render function written inline, which is new with every render, does not
  // rebuild the rows.
  const hasHeaders = Boolean(renderSectionHeader)
  const hasFooters = Boolean(renderSectionFooter)

  const rows = useMemo(
    () => sections.flatMap((section, index) => rowsOf(section, index, { hasHeaders, hasFooters })),
    [sections, hasHeaders, hasFooters],
  )

  // Having no dependency list, the handle is made anew with every commit and so searches the
  // current rows.
  useImperativeHandle(ref, () => ({
    ...list.current!,
    scrollToLocation({ sectionIndex, itemIndex }) {
      // An `itemIndex` of 3 finds the row with index 2, the third item. The number of items plus 1
      // finds the footer, if there is one.
      const index = rows.findIndex(
        (row) => row.sectionIndex === sectionIndex && row.index === itemIndex - 1,
      )
      return list.current?.scrollToIndex({ index, animated: true })
    },
  }))

  const drawRow = ({ section, index }: Row<Section>) => {
    if (index < 0) return renderSectionHeader?.({ section })
    if (index === section.data.length) return renderSectionFooter?.({ section })
    return (
      <>
        {Separator && index > 0 && <Separator />}
        {renderItem({ item: section.data[index], index, section })}
      </>
    )
  }

  return (
    <ScreenFlatList
      {...rest}
      ref={list}
      data={rows}
      renderItem={({ item }) => <>{drawRow(item)}</>}
      keyExtractor={(row) => keyOf(row, keyExtractor)}
      getItemType={kindOf}
      stickyHeaderConfig={{ useNativeDriver: !isWeb }}
      stickyHeaderIndices={
        stickySectionHeadersEnabled && hasHeaders
          ? rows.flatMap((row, index) => (row.index < 0 ? index : []))
          : undefined
      }
    />
  )
}

function rowsOf<Section extends SectionData>(
  section: Section,
  sectionIndex: number,
  { hasHeaders, hasFooters }: { hasHeaders: boolean; hasFooters: boolean },
): Row<Section>[] {
  // With headers and footers, sections of 2 and 0 items get the indices -1, 0, 1, 2 and -1, 0. The
  // headers then stand at 0 and 4 of the flat list, and the footer of the empty section has index
  // 0.
  const items = section.data.map((_, index) => ({ section, sectionIndex, index }))
  return [
    ...(hasHeaders ? [{ section, sectionIndex, index: -1 }] : []),
    ...items,
    ...(hasFooters ? [{ section, sectionIndex, index: items.length }] : []),
  ]
}

/**
 * FlashList reuses rows within one type, so a header that leaves the screen does not come back as
 * an item.
 */
function kindOf({ section, index }: Row<SectionData>) {
  if (index < 0) return 'header'
  return index < section.data.length ? 'item' : 'footer'
}

function keyOf<Section extends SectionData>(
  row: Row<Section>,
  keyExtractor?: (item: ItemOf<Section>, index: number) => string,
) {
  const { section, sectionIndex, index } = row
  const kind = kindOf(row)
  const key = kind === 'item' ? keyExtractor?.(section.data[index], index) : undefined
  // The kind keeps a footer with index 3 apart from an item whose own key is 3: in a first section
  // without a key they become `0:footer:3` and `0:item:3`.
  return [section.key ?? sectionIndex, kind, key ?? index].join(':')
}
