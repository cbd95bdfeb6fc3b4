/*
 * Shows a switch for record notifications and, below it, the settings of the weight and
 * measurement reminders. Each Reminder gets an id and a header, and reads and changes its own
 * entry through useReminder. The interval is chosen on a separate screen, which is given the same
 * id and so works on the same reminder.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { NOTIFICATION } from '#/services/notifications/ids'
import type { ReminderId } from '#/state/reminders/reminderStore'
import { timeOfDay, withZone } from '#/state/reminders/timeOfDay'
import { ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useNotificationsPermissions } from '#/workout/triggers'
import { useReminder } from './useReminder'

export default function PushNotificationsScreen() {
  const { t } = useLocalize()
  const { showProgressAlert, setShowProgressAlert } = useNotificationsPermissions()
  return (
    <ScreenScrollView>
      <Row.Group>
        <Row.Switch
          title={t('push_notification.records_notifications')}
          value={showProgressAlert}
          onChange={setShowProgressAlert}
        />
      </Row.Group>
      <Reminder id={NOTIFICATION.WEIGHT_REMINDER} header={t('bodyweight.weight')} />
      <Reminder id={NOTIFICATION.MEASUREMENT_REMINDER} header={t('bodyweight.body_measurement')} />
    </ScreenScrollView>
  )
}

/**
 * The header serves twice: as the title of this group and, passed along in the route, as the title
 * of the interval screen.
 */
function Reminder({ id, header }: { id: ReminderId; header: string }) {
  const { t, moment } = useLocalize()
  const navigation = useStackNavigation()
  // `change` is given just the field that a row edits, so the switch sends no date and the picker
  // no period.
  const [{ enabled, period, date }, change] = useReminder(id)
  // The stored date passes through timeOfDay before the picker gets it, and the chosen time
  // through withZone before it is stored, so change the two together. 'HH:mm' shows 24 hours: half
  // past six in the evening reads 18:30.
  const time = timeOfDay(date)
  return (
    <Row.Group title={header}>
      <Row.Switch
        title={t('push_notification.header')}
        value={enabled}
        onChange={(isOn) => change({ enabled: isOn })}
      />
      <Row.DatePicker
        hideArrow
        mode="time"
        title={t('push_notification.reminder_time')}
        value={time}
        displayedValue={moment(time).format('HH:mm')}
        onChange={(chosen) => change({ date: withZone(chosen) })}
      />
      <Row.Button
        title={t('push_notification.repeat')}
        value={t(`enums.notification_period.${period}`)}
        onPress={() => navigation.navigate('NotificationInterval', { header, notificationId: id })}
      />
    </Row.Group>
  )
}
