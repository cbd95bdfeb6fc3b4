import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { pusherUtils } from '#/state/chat/pusherUtils'
import { Spacing, Text } from '#/ui'

/** Says so where the other's messages don't come by themselves: they would be missed without a sign. */
export function NotLive() {
  const { t } = useLocalize()
  const [isCutOff, setIsCutOff] = useState(false)
  useEffect(() => pusherUtils.events.on('cutOff', setIsCutOff), [])
  if (!isCutOff) return null
  return (
    <Text role="status" variant="footnote" color="inactive" style={styles.notice}>
      {t('messages.chat.not_live')}
    </Text>
  )
}

const styles = StyleSheet.create({ notice: { textAlign: 'center', padding: Spacing.Base } })
