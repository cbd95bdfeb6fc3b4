import { createContext, use } from 'react'
import type { ThemePalette } from '../../theme/palette'

/** Where a row stands among its neighbours, and on what. */
export interface RowPlace {
  /** Opens a block of rows. */
  isFirst?: boolean
  /** Closes a block of rows. */
  isLast?: boolean
  /** The grouped look, on a card, instead of the classic one. */
  isNewDesign?: boolean
  /** A small header above the row, shown in capitals. */
  headerTitle?: string
  largeTitle?: string
  footerTitle?: string
  /** The kind of screen background underneath. */
  background?: 'primary' | 'secondary'
}

export type RowVariant = 'primary' | 'secondary' | 'tertiary' | 'danger'

/** What every kind of row takes, and what a group decides for its rows. */
export interface RowGroupProps extends RowPlace {
  variant?: RowVariant
  disabled?: boolean
  editable?: boolean
}

/** A context, so that it also reaches a row that is wrapped in a menu or a component of its own. */
export const RowGroupContext = createContext<RowGroupProps | undefined>(undefined)

/** A row's properties with those of its group over them, parted into its place and the rest. */
export function useRowProps<Props extends RowGroupProps>(props: Props) {
  const all = { ...props, ...use(RowGroupContext) } as Props
  const { isFirst, isLast, isNewDesign, background, ...others } = all
  const { headerTitle, largeTitle, footerTitle, ...rest } = others
  const titles = { headerTitle, largeTitle, footerTitle }
  const place: RowPlace = { isFirst, isLast, isNewDesign, background, ...titles }
  return [place, rest] as const
}

export function variantColor(colors: ThemePalette, variant?: RowVariant) {
  const { Primary, Secondary, Tertiary, Red } = colors
  return (
    variant && { primary: Primary, secondary: Secondary, tertiary: Tertiary, danger: Red }[variant]
  )
}
