/** The corners of everything that is drawn. */
export const Radius = {
  /** Tags and bars. */
  Tiny: 4,
  /** Small buttons, fields and cells. */
  Small: 8,
  /** Buttons, groups of rows and menus. */
  Medium: 12,
  /** Cards, dialogs and toasts. */
  Large: 16,
  /** Sheets and large containers. */
  XLarge: 20,
  /** Circles and pills. */
  Full: 999,
} as const
