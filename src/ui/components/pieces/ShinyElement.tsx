import type { PropsWithChildren } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { isIOS } from '#/platform/flags'
import { useTheme } from '../../theme/ThemeContext'
import { Shimmer } from './Shimmer'

interface Props {
  iosOnly?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /** The colour of the children's shapes. */
  backgroundColor?: string
  shinyColor?: string
}

/** A bright band sweeps across the shapes of its children every four seconds. */
export function ShinyElement(props: PropsWithChildren<Props>) {
  const { colors } = useTheme()
  const { backgroundColor = colors.Inactive, shinyColor = colors.Font, children } = props
  if (props.iosOnly && !isIOS) return children
  return (
    <Shimmer color={backgroundColor} shinyColor={shinyColor}>
      <View style={[styles.shapes, props.containerStyle]}>{children}</View>
    </Shimmer>
  )
}

const styles = StyleSheet.create({ shapes: { alignItems: 'center' } })
