/*
 * Chooses between the female and male drawings and sets front and back side by side. Both sides
 * decide by the same hook, so they show the same body. A gender in the props comes first, then the
 * user's from the store, and anything but "Female" gives the male one.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useUserStore } from '#/auth/userStore'
import {
  VisualizationFemaleBack,
  VisualizationFemaleFront,
  VisualizationMaleBack,
  VisualizationMaleFront,
} from './figures'
import type { VisualizationProps } from './types'

const useIsFemale = ({ gender }: VisualizationProps) =>
  useUserStore(({ user }) => (gender ?? user.gender) === 'Female')

export function VisualizationFront(props: VisualizationProps) {
  const Front = useIsFemale(props) ? VisualizationFemaleFront : VisualizationMaleFront
  return <Front {...props} />
}

export function VisualizationBack(props: VisualizationProps) {
  const Back = useIsFemale(props) ? VisualizationFemaleBack : VisualizationMaleBack
  return <Back {...props} />
}

interface FullProps extends VisualizationProps {
  containerStyle?: StyleProp<ViewStyle>
}

/**
 * `containerStyle` is taken out of the props so that it reaches the row and not the figures.
 */
export function FullVisualization({ containerStyle, ...props }: FullProps) {
  return (
    <View style={[styles.row, containerStyle]}>
      <VisualizationFront {...props} />
      <VisualizationBack {...props} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around', marginTop: 10 },
})
