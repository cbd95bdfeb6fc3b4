import type { PropsWithChildren } from 'react'
import type { TextKey } from '#/localization/translate'

export interface FooterProps {
  /** "Next" unless it says otherwise. */
  title?: string
  onPress(): void
  disabled?: boolean
  loading?: boolean
}

/** What the pages of both questionnaires understand. */
export interface PageProps extends PropsWithChildren {
  title: TextKey
  /** Left out where a tap on a choice moves on. */
  footerProps?: FooterProps
}
