import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'

/** Tells when the screen around gives way to another. Outside a screen it never does. */
export function useScreenBlur(listener: () => void) {
  const navigation = use(NavigationContext)
  const onBlur = useEffectEvent(listener)
  useEffect(() => navigation?.addListener('blur', () => onBlur()), [navigation])
}
