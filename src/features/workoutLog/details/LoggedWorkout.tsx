/*
 * Lays out a whole logged workout: its header, a card for each exercise and the achievements at
 * the end. Logged rows hold just an exercise id, so the exercise itself is looked up in the store
 * and may be missing. The pupil's id goes into the links of the cards, while the header finds its
 * own.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import type { Gender, WorkoutDto } from '#/api'
import { Navigation } from '#/navigation/navigationService'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { ExerciseDetailsComponent } from './ExerciseDetailsComponent'
import { WorkoutAchievements } from './WorkoutAchievements'
import { WorkoutDetailsHeader } from './WorkoutDetailsHeader'

interface Props {
  workout: WorkoutDto
  gender?: Gender | null
  headerRight?: ReactNode
  /** Whose results the exercises lead to, if not the user's own. */
  pupilId?: string
  /** The exercises lead nowhere. */
  withoutLinks?: boolean
}

/** All of a logged workout, for a screen or a sheet to scroll. */
export function LoggedWorkout({ workout, pupilId, withoutLinks, ...header }: Props) {
  const exercises = useExerciseStore((store) => store.exercises)

  // Gives undefined instead of a handler when the target could not be shown. The check runs on
  // render, so a link appears once the store has the exercise.
  function linkTo(screen: 'ExerciseDetails' | 'ExerciseChart', id: string) {
    if (withoutLinks || !exercises[id]) return undefined
    return () => Navigation.push('Modal', { screen, params: { id, pupilId } })
  }

  return (
    <View>
      <WorkoutDetailsHeader history={workout} {...header} />
      {workout.workoutExercises.map((row) => (
        <ExerciseDetailsComponent
          key={row.sequence}
          exercise={exercises[row.exerciseId]}
          workoutExercise={row}
          onExercisePress={linkTo('ExerciseDetails', row.exerciseId)}
          onHistoryPress={linkTo('ExerciseChart', row.exerciseId)}
        />
      ))}
      <WorkoutAchievements workout={workout} />
    </View>
  )
}
