import { useEffect } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { attempt } from '#/services/logging/attempt'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { ExerciseForm } from './ExerciseForm'
import { formOf } from './formState'
import { toUpdate, type ValidForm } from './submission'

export default function EditExerciseScreen({ route }: ScreenProps<'EditExercise'>) {
  const { exercise: opened } = route.params
  const { id } = opened
  const exercise = useExerciseStore(({ exercises }) => exercises[id]) ?? opened
  const { locale } = useLocalize()

  // The whole exercise is saved, so another device's changes have to be in the form.
  useEffect(() => void attempt(() => useExerciseStore.getState().refreshOneAsync(id)), [id])

  async function update(form: ValidForm, leaveSaved: () => void) {
    await useExerciseStore.getState().updateAsync(toUpdate(form, exercise))
    // The exercise's load may count differently now, which changes the records.
    void useWorkoutLogStore.getState().fetchAll()
    leaveSaved()
  }

  return <ExerciseForm editMode initialState={formOf(exercise, locale)} onSave={update} />
}
