import { useEffect, useRef } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { BottomSheet, type SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { DATE_IN_MILIS } from '#/utils/dates'
import { NotificationSheet } from './NotificationSheet'

const SHOWN_AT = MMKVKeys.NOTIFICATIONS.PERMISSION_REQUEST_SHOW_AT
const INTERVAL = 14 * DATE_IN_MILIS.ONE_DAY

/** Tells a user who gets no notifications what they are good for, at most once in two weeks. */
export function NotificationSheetContainer() {
  const { t } = useLocalize()
  const sheet = useRef<SheetHandle>(null)

  useEffect(() => {
    void LocalNotifications.requestPermission().then((isGranted) => {
      const isDue = Date.now() - (globalMMKV.getNumber(SHOWN_AT) ?? 0) > INTERVAL
      if (isGranted || !isDue || !sheet.current) return
      sheet.current.open()
      globalMMKV.set(SHOWN_AT, Date.now())
    })
  }, [])

  return (
    <BottomSheet ref={sheet} hideHeader aria-label={t('notifications.permission_sheet.title')}>
      <NotificationSheet onClose={() => sheet.current?.close()} />
    </BottomSheet>
  )
}
