/*
 * Stacks large title, caption, body and footer as siblings, so that the titles lie outside the
 * rounded and clipped body. Margins around the body are set in the new design only; there they
 * separate one card from the next.
 */
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { FooterRow } from './FooterRow'
import { LargeHeaderRow } from './LargeHeaderRow'
import type { RowPlace } from './rowPlace'
import { SharedInputHeader } from './SharedInputHeader'

/** The titles above and below a row, and the gaps between blocks. */
export function RowFoundation({ children, ...place }: PropsWithChildren<RowPlace>) {
  const { isNewDesign, largeTitle, headerTitle, footerTitle } = place
  return (
    <>
      <LargeHeaderRow
        title={largeTitle}
        hideSeparator={Boolean(headerTitle)}
        isNewDesign={isNewDesign}
      />
      <SharedInputHeader title={headerTitle?.toUpperCase()} isNewDesign={isNewDesign} />
      <View
        style={[
          { width: '100%' },
          isNewDesign && { marginTop: gapAbove(place), marginBottom: gapBelow(place) },
        ]}
      >
        {children}
      </View>
      {footerTitle ? (
        <FooterRow isNewDesign={isNewDesign} style={isNewDesign && { marginTop: 0 }}>
          {footerTitle}
        </FooterRow>
      ) : null}
    </>
  )
}

/**
 * A caption wins over the place: a first row with `headerTitle` gets 6, without it 10. Rows inside
 * a block get 0, as any gap would split their card.
 */
function gapAbove({ headerTitle, largeTitle, isFirst }: RowPlace) {
  if (headerTitle) return 6
  return isFirst || largeTitle ? 10 : 0
}

/**
 * The footer belongs to its card, so it stands closer (8) than the next block does (16).
 */
function gapBelow({ footerTitle, isLast }: RowPlace) {
  if (footerTitle) return 8
  return isLast ? 16 : 0
}
