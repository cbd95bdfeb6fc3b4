import { useLocalize } from '#/localization/LocalizationContext'
import { Divider } from '../../pieces/Divider'
import { Spacer } from '../../pieces/Spacer'
import { useTheme } from '../../theme/ThemeContext'
import { FooterRow } from '../rows/FooterRow'

export function ReorderSeparatorComponent() {
  const { colors } = useTheme()
  return <Divider withHorizontalSpacing color={colors.Gray(3)} />
}

export const ReorderHeaderComponent = () => <Spacer x={2} />

export function ReorderFooterComponent() {
  const { t } = useLocalize()
  return <FooterRow>{t('order.hold_and_drag_to_change_order')}</FooterRow>
}
