/*
 * Draws the content of a sheet that explains what notifications are good for and offers one
 * button. The texts come from translation keys, and the benefit rows are built from a fixed list.
 * A press goes to the settings first and falls back to asking for the permission. The caller owns
 * the sheet, which is closed through `onClose` once either route has come to an answer.
 */
import { View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { reportFailure } from '#/services/feedback/reportFailure'
import {
  Button,
  createStyleSheet,
  Icon,
  icons,
  Radius,
  Spacing,
  Text,
  Toast,
  useStyles,
  useTheme,
} from '#/ui'
import { allowNotifications, openNotificationSettings } from './permission'

/**
 * `as const` keeps each key a literal, so the translation path built from it below can be checked.
 * The keys also identify the rows for React and have to stay distinct.
 */
const benefits = [
  { icon: icons.chat, key: 'receive_notifications' },
  { icon: { name: 'people' }, key: 'receive_collaboration_requests' },
  { icon: icons.settings, key: 'you_can_change_that_anytime' },
] as const

export function NotificationSheet({ onClose }: { onClose(): void }) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const styles = useStyles(themed)

  // The second request runs only when the settings could not be opened, and the toast only when
  // that request is refused too. With settings opened, neither happens.
  async function openSettings() {
    try {
      // A page cannot open the browser's settings, but after a press it may ask once more.
      if (!(await openNotificationSettings()) && !(await allowNotifications())) {
        Toast.info({ text: t('notifications.permission_sheet.allow_in_browser') })
      }
      // Reached after a refusal as well, but not after a throw: then the failure is reported and
      // the sheet stays open for another try.
      onClose()
    } catch (failure) {
      reportFailure(failure)
    }
  }

  return (
    <View style={styles.content}>
      <View style={styles.badge}>
        <Icon {...icons.bellFull} size={36} color={colors.Primary} />
      </View>
      <View style={styles.heading}>
        <Text role="heading" variant="title3" weight="bold" style={styles.centred}>
          {t('notifications.permission_sheet.title')}
        </Text>
        <Text variant="callout" color="inactive" style={styles.centred}>
          {t('notifications.permission_sheet.description')}
        </Text>
      </View>
      {benefits.map(({ icon, key }) => (
        <View key={key} style={styles.benefit}>
          <Icon {...icon} size={24} color={colors.Primary} />
          <Text variant="callout" style={styles.text}>
            {t(`notifications.permission_sheet.benefits.${key}`)}
          </Text>
        </View>
      ))}
      <Button title={t('notifications.permission_sheet.button')} onPress={openSettings} />
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  content: { gap: Spacing.Large, padding: Spacing.Large },
  badge: {
    alignSelf: 'center',
    padding: Spacing.Large,
    borderRadius: Radius.Full,
    backgroundColor: colors.Gray(4),
  },
  heading: { gap: Spacing.Base },
  centred: { textAlign: 'center' },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Large },
  text: { flex: 1 },
}))
