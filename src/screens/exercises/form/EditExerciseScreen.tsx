import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { useLeave } from '#/ui/components/screens/useLeave'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { ExerciseForm } from './ExerciseForm'
import { formOf } from './formState'
import { toUpdate, type ValidForm } from './submission'

export default function EditExerciseScreen({ route }: ScreenProps<'EditExercise'>) {
  const { exercise } = route.params
  const { locale } = useLocalize()
  const { leave } = useLeave()

  async function update(form: ValidForm) {
    await useExerciseStore.getState().updateAsync(toUpdate(form, exercise))
    // Its load may count differently now, and so its records.
    void useWorkoutLogStore.getState().fetchAll()
    leave()
  }

  return <ExerciseForm editMode initialState={formOf(exercise, locale)} onSave={update} />
}
