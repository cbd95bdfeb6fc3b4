/*
 * Stacks a large title, a header, the content and a footer in a fragment, so that they take part
 * directly in the layout of the parent. An empty footer title draws nothing.
 */
import type { PropsWithChildren } from 'react'
import { FooterRow } from './FooterRow'
import { LargeHeaderRow } from './LargeHeaderRow'
import type { RowPlace } from './rowPlace'
import { SharedInputHeader } from './SharedInputHeader'

type Props = PropsWithChildren<Pick<RowPlace, 'largeTitle' | 'headerTitle' | 'footerTitle'>>

/** The classic titles of a row around any content. */
export function BaseRowWrapper({ largeTitle, headerTitle, footerTitle, children }: Props) {
  return (
    <>
      <LargeHeaderRow title={largeTitle} />
      <SharedInputHeader title={headerTitle} />
      {children}
      {footerTitle ? <FooterRow style={{ marginTop: 0 }}>{footerTitle}</FooterRow> : null}
    </>
  )
}
