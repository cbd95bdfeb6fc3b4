import { useLayoutEffect } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { PushIntervals } from '#/state/reminders/reminderTimes'
import { ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useReminder } from './useReminder'

export default function NotificationIntervalScreen(props: ScreenProps<'NotificationInterval'>) {
  const { route, navigation } = props
  const { header, notificationId } = route.params
  const { t } = useLocalize()
  const [reminder, change] = useReminder(notificationId)

  useLayoutEffect(() => navigation.setOptions({ title: header }), [navigation, header])

  return (
    <ScreenScrollView>
      <Row.Group title={t('push_notification.select_time_interval')}>
        {PushIntervals.map((period) => (
          <Row.Checkbox
            key={period}
            title={t(`enums.notification_period.${period}`)}
            checked={period === reminder.period}
            onPress={() => {
              change({ period })
              if (navigation.isFocused()) navigation.goBack()
            }}
          />
        ))}
      </Row.Group>
    </ScreenScrollView>
  )
}
