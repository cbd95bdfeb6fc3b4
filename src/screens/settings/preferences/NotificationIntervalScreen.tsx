/*
 * Lets the user choose how often a reminder repeats. The route brings the reminder's id, which
 * useReminder reads and changes, and a header, which becomes the screen's title. PushIntervals
 * sets the choices and their order.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { PushIntervals } from '#/state/reminders/reminderTimes'
import { ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import { useReminder } from './useReminder'

export default function NotificationIntervalScreen({ route }: ScreenProps<'NotificationInterval'>) {
  const { header, notificationId } = route.params
  const { t } = useLocalize()
  const { leave } = useLeave()
  const [reminder, change] = useReminder(notificationId)
  useHeader({ title: header })

  return (
    <ScreenScrollView>
      <Row.Group title={t('push_notification.select_time_interval')}>
        {PushIntervals.map((period) => (
          <Row.Checkbox
            key={period}
            title={t(`enums.notification_period.${period}`)}
            checked={period === reminder.period}
            onPress={() => {
              // The change is made before leaving, while this screen is still in place. Pressing
              // the period that is already checked runs both calls as well, so it too closes the
              // screen.
              change({ period })
              leave()
            }}
          />
        ))}
      </Row.Group>
    </ScreenScrollView>
  )
}
