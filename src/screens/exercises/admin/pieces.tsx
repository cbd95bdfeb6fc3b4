/*
 * Small parts for the tool screens: a row that looks an exercise up by its id, a submit button,
 * and two callbacks that take an exercise. Because the row reads the store itself, a tool needs to
 * keep nothing but ids.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import type { ExerciseDto } from '#/api'
import { ExerciseListItem } from '#/features/exercises/ExerciseListItem'
import { Navigation } from '#/navigation/navigationService'
import { Button, Spacing, Text, useTheme } from '#/ui'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'

export const isVerified = (exercise: ExerciseDto) => exercise.isVerified

export const openDetails = ({ id }: ExerciseDto) => Navigation.navigate('ExerciseDetails', { id })

/**
 * The exercise is left out because StoredExercise finds it from the id.
 */
type ItemProps = Omit<ComponentProps<typeof ExerciseListItem>, 'exercise'>

/** The row of an id that a tool has kept, and that the library may have lost since. */
export function StoredExercise({ id, ...item }: ItemProps & { id: string }) {
  const { colors } = useTheme()
  // Selecting the single record re-renders the row when that record changes, not on every change
  // in the store.
  const exercise = useExerciseStore(({ exercises }) => exercises[id])
  // The remaining props go to the list item alone, so the fallback text below cannot be pressed.
  if (exercise) return <ExerciseListItem {...item} exercise={exercise} />
  return (
    <Text
      variant="footnote"
      color="error"
      style={[styles.missing, { backgroundColor: colors.Background }]}
    >
      Not Found {id}
    </Text>
  )
}

export function SubmitButton(props: { title: string; disabled: boolean; onPress: () => void }) {
  return <Button {...props} style={styles.button} />
}

const styles = StyleSheet.create({
  missing: { paddingVertical: 20, paddingHorizontal: Spacing.Horizontal },
  button: { marginTop: Spacing.Large, marginHorizontal: Spacing.Horizontal },
})
