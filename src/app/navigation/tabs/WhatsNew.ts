import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useRole } from '#/auth/authStore'
import { Navigation } from '#/navigation/navigationService'
import { useIsWhatsNewDue } from '#/state/whatsNew/whatsNew'

const SETTLING_TIME = 1000

/**
 * Opens a release's sheet once, when the tabs have stood for a moment and nothing covers them. It draws
 * nothing: as a hook it would have the tabs drawn again whenever a screen covers them.
 */
export function WhatsNew() {
  const isDue = useIsWhatsNewDue(useRole())
  const isFocused = useIsFocused()
  const [hasSettled, setSettled] = useState(false)
  const shouldShow = isDue && isFocused && hasSettled

  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), SETTLING_TIME)
    return () => clearTimeout(timer)
  }, [])

  useEffect(() => {
    if (shouldShow) Navigation.navigate('WhatsNew')
  }, [shouldShow])

  return null
}
