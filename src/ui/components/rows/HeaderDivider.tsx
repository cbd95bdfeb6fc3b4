import { Spacing } from '../../layout/spacing'
import { Divider } from '../../pieces/Divider'

/** Parts a header from its rows in the classic look. */
export const HeaderDivider = () => (
  <Divider style={{ flexGrow: 0, marginStart: Spacing.Horizontal }} />
)
