import { isIOS } from '#/platform/flags'

/** Side margin of what a screen shows. */
const Horizontal = isIOS ? 18 : 16

export const Spacing = {
  Base: 8,
  /** Between sections and around sheets. */
  Large: 18,
  Horizontal,
  HorizontalSpacing: { marginLeft: Horizontal, marginRight: Horizontal },
}
