import { useEffect, useEffectEvent, useRef } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { BottomSheet, type SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { DATE_IN_MILIS } from '#/utils/dates'
import { NotificationSheet } from './NotificationSheet'
import { allowNotifications } from './permission'

const SHOWN_AT = MMKVKeys.NOTIFICATIONS.PERMISSION_REQUEST_SHOW_AT
const INTERVAL = 14 * DATE_IN_MILIS.ONE_DAY

interface Props {
  /** The sheet stays away this time, so another hint may have the screen. */
  onSkipped(): void
}

/** Tells a user who gets no notifications what they are good for, at most once in two weeks. */
export function NotificationSheetContainer({ onSkipped }: Props) {
  const { t } = useLocalize()
  const sheet = useRef<SheetHandle>(null)

  const decide = useEffectEvent((isGranted: boolean) => {
    if (!sheet.current) return
    const isDue = Date.now() - (globalMMKV.getNumber(SHOWN_AT) ?? 0) > INTERVAL
    if (isGranted || !isDue) return onSkipped()
    sheet.current.open()
    globalMMKV.set(SHOWN_AT, Date.now())
  })

  useEffect(() => {
    void allowNotifications().then((isGranted) => decide(isGranted))
  }, [])

  return (
    <BottomSheet
      ref={sheet}
      hideHeader
      isScrollView
      aria-label={t('notifications.permission_sheet.title')}
    >
      <NotificationSheet onClose={() => sheet.current?.close()} />
    </BottomSheet>
  )
}
