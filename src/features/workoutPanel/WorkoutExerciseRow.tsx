import { memo, useEffect } from 'react'
import { logger } from '#/services/logging/logger'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { ExerciseBlock } from './ExerciseBlock'
import { usePanelActions } from './usePanelActions'

/**
 * One exercise of the panel. Its record changes with every key, so the block gets only what it
 * shows itself; the list of its sets and open sheets read the store themselves.
 */
export const WorkoutExerciseRow = memo(function WorkoutExerciseRow({ rowKey }: { rowKey: string }) {
  const row = useWorkoutContext()(({ workout }) =>
    workout.exercises.find(({ key }) => key === rowKey),
  )
  const exerciseDto = useExerciseStore(({ exercises }) => row && exercises[row.exerciseId])
  if (!row) return null
  const exerciseIndex = row.sequence - 1
  if (!exerciseDto) return <MergedExercise exerciseIndex={exerciseIndex} id={row.exerciseId} />
  return (
    <ExerciseBlock
      rowKey={rowKey}
      exerciseIndex={exerciseIndex}
      exerciseDto={exerciseDto}
      setCount={row.sets.length}
      units={row.units}
      metric={row.metric}
      goalDateTime={row.goalDateTime}
      isSuperset={row.isSuperset}
      supersetStarts={row.supersetStarts}
      notes={row.notes}
    />
  )
})

/** Stands in for an exercise that has left the library, until its successor is known. */
function MergedExercise({ exerciseIndex, id }: { exerciseIndex: number; id: string }) {
  const { replaceMerged } = usePanelActions()
  const newId = useExerciseStore(({ oldMapping }) => oldMapping[id])
  const successor = useExerciseStore(({ exercises }) => (newId ? exercises[newId] : undefined))

  useEffect(() => {
    if (!newId) return
    if (!successor) return logger.warn(`Missing some exercise with id ${newId}`)
    logger.log(`Found new exercise with id: ${newId}, replacing...`)
    replaceMerged(exerciseIndex, successor)
  }, [newId, successor, exerciseIndex, replaceMerged])

  return null
}
