import type { PropsWithChildren } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import type { ExerciseDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Text, ThemedIcon } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { getExerciseName } from '#/workout/exercises/names'
import { cellStyles, PANEL_MARGIN, weHeaderStyles } from './cellStyles'

interface Props extends PropsWithChildren {
  exerciseDto: ExerciseDto | undefined
  textStyle?: StyleProp<TextStyle>
  iconContainerStyle?: StyleProp<ViewStyle>
  onExercisePress?: () => void
  onHistoryPress?: () => void
}

/** The title line of an exercise. Further buttons, as children, stand at its end. */
export function ExerciseHeaderLinks(props: Props) {
  const { exerciseDto, textStyle, iconContainerStyle, onExercisePress, onHistoryPress } = props
  const { t } = useLocalize()
  const name = (
    <Text style={[weHeaderStyles.exerciseNameText, styles.name, textStyle]}>
      {getExerciseName(exerciseDto)}
    </Text>
  )
  return (
    <View style={weHeaderStyles.container}>
      {onExercisePress ? (
        <OpacityTouchable yieldsToGestures onPress={onExercisePress} style={styles.link}>
          {name}
        </OpacityTouchable>
      ) : (
        <View style={styles.link}>{name}</View>
      )}
      {onHistoryPress && (
        <OpacityTouchable
          testID="workout-exercise-history"
          aria-label={t('exercise.history')}
          yieldsToGestures
          onPress={onHistoryPress}
          style={[cellStyles.iconContainer, iconContainerStyle]}
        >
          <ThemedIcon type="MaterialIcons" name="history" size={22} />
        </OpacityTouchable>
      )}
      {props.children}
    </View>
  )
}

const styles = StyleSheet.create({
  link: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', paddingVertical: 6 },
  name: { marginStart: PANEL_MARGIN },
})
