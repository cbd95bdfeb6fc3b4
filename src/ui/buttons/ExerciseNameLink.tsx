/*
 * Shows the name of an exercise as a text that opens its details.
 */
import { CommonActions } from '@react-navigation/native'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import type { ExerciseDto } from '#/api'
import { getExerciseName } from '#/workout/exercises/names'
import { Text } from '../text/Text'
import { ThemedTouchable, type ThemedTouchableProps } from './ThemedTouchable'
import { useNearestNavigation } from './useNearestNavigation'

interface Props extends Pick<ThemedTouchableProps, 'testID' | 'iosVariant'> {
  /**
   * May be missing: a press then does nothing, and getExerciseName decides what is shown.
   */
  exercise?: ExerciseDto | null
  /** Whose results the details lead to, if not the user's own. */
  pupilId?: string
  numberOfLines?: number
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export function ExerciseNameLink(props: Props) {
  const { exercise, pupilId, numberOfLines, containerStyle, textStyle, ...rest } = props
  // Can be undefined, hence the `?.` below: a press then has no effect.
  const navigation = useNearestNavigation()

  function openDetails() {
    if (!exercise) return
    // Names the screen inside the `Modal` route, which gets it as its params. Without a `pupilId`,
    // the details lead to the user's own results.
    const target = { screen: 'ExerciseDetails', params: { id: exercise.id, pupilId } }
    navigation?.dispatch(CommonActions.navigate('Modal', target))
  }

  return (
    <ThemedTouchable {...rest} onPress={openDetails} style={[styles.touchable, containerStyle]}>
      <Text numberOfLines={numberOfLines} ellipsizeMode="tail" style={[styles.name, textStyle]}>
        {getExerciseName(exercise)}
      </Text>
    </ThemedTouchable>
  )
}

/**
 * Lets a long name shrink within a row, so that it is cut off with an ellipsis once
 * `numberOfLines` is reached.
 */
const styles = StyleSheet.create({
  touchable: { flexShrink: 1 },
  name: { width: '100%' },
})
