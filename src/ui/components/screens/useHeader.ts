import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { useLayoutEffect } from 'react'

/** Keeps the header of the screen around in step with each drawing. */
export function useHeader(options: NativeStackNavigationOptions) {
  const navigation = useNavigation()
  useLayoutEffect(() => navigation.setOptions(options))
}
