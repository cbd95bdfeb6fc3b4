/*
 * Picks one of two clouds by asking about the record twice. `needSync` comes first, so whether the
 * record is new locally matters only while it waits: red if new, orange if not.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { SyncUtils } from '#/workout/history/syncUtils'
import { Icon } from '../../icons/Icon'
import { useTheme } from '../../theme/ThemeContext'

/** A small cloud that tells whether the backend has the record as it is now. */
export function SyncIcon({ item }: { item: Parameters<typeof SyncUtils.needSync>[0] }) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const cloud = { type: 'MaterialCommunityIcons', size: 13 } as const
  if (!SyncUtils.needSync(item)) {
    return <Icon {...cloud} name="cloud-check-outline" color={colors.Inactive} />
  }
  // Only the waiting state gets a role and a label for screen readers.
  return (
    <Icon
      {...cloud}
      name="cloud-upload-outline"
      role="img"
      aria-label={t('common.not_sync')}
      color={SyncUtils.isLocalNewEntity(item) ? colors.Red : colors.Orange}
    />
  )
}
