import type { ExerciseDto } from '#/api'
import { ActiveWorkout } from '#/features/workoutPanel/activeWorkout'
import { i18n } from '#/localization/i18n'
import { isIOS } from '#/platform/flags'
import { ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { random } from '#/utils/lists'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'

const REST = 10_000

function start(exercise: ExerciseDto) {
  const timerEndTime = Date.now() + REST
  ActiveWorkout.startActivity({ exercise, workoutName: 'XD', timerEndTime, setSequence: 1 })
}

function update(exercise: ExerciseDto) {
  ActiveWorkout.updateActivity({
    workoutName: 'Biceps & Shoulders',
    exerciseName: getExerciseName(exercise),
    timerEndTime: new Date(Date.now() + REST),
    setSequence: '1',
    imageUrl: exercise.image?.uri ?? undefined,
    imagePreview: exercise.image?.preview ?? undefined,
    expandedCenterTitle: i18n.t('dynamicIsland.centerTitle'),
    expandedLeadingTitle: i18n.t('workout_set.set'),
  })
}

export default function WidgetManagerScreen() {
  const library = Object.values(useExerciseStore((state) => state.exercises))
  const exercise = random(library.filter(({ image, translations }) => image && translations.pl))
  const hindrance = isIOS
    ? !exercise && 'No exercise has both an image and a Polish name.'
    : 'This device has no live activities.'

  return (
    <ScreenScrollView>
      <Row.Group footerTitle={hindrance || undefined}>
        <Row.Button title="Start Activity" onPress={() => exercise && start(exercise)} />
        <Row.Button title="Stop Activity" onPress={ActiveWorkout.stopActivity} />
        <Row.Button title="Update Activity" onPress={() => exercise && update(exercise)} />
      </Row.Group>
    </ScreenScrollView>
  )
}
