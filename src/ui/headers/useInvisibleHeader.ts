import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import type { SharedValue } from 'react-native-reanimated'
import { useTheme } from '../theme/ThemeContext'
import { animatedInvisibleHeaderIos, invisibleHeader } from './invisibleHeader'

interface Options {
  animatedHeaderOpacity: SharedValue<number>
  headerTitle?: string
  disableHeader?: boolean
}

/** The navigator settles its own header first; what fades in has to wait for that. */
const SETTLING_TIME = 250

/** Lays the screen's header over the content, where it fades in later. */
export function useInvisibleHeader(options: Options) {
  const { animatedHeaderOpacity, headerTitle, disableHeader } = options
  const { colors } = useTheme()
  const navigation = useNavigation<NavigationProp<ParamListBase>>()

  useLayoutEffect(() => {
    navigation.setOptions({ ...invisibleHeader, headerShadowVisible: false, headerTitle: '' })
    const timer = setTimeout(() => {
      const fading = { colors, animatedHeaderOpacity, headerTitle, disableHeader }
      navigation.setOptions(animatedInvisibleHeaderIos(fading))
    }, SETTLING_TIME)
    return () => clearTimeout(timer)
  }, [navigation, colors, animatedHeaderOpacity, headerTitle, disableHeader])
}
