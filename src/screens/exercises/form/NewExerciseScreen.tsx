import { useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { randomId } from '#/utils/ids'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { ExerciseForm } from './ExerciseForm'
import { newForm } from './formState'
import { toCreation, type ValidForm } from './submission'

export default function NewExerciseScreen({ route }: ScreenProps<'NewExercise'>) {
  const { exerciseName = '', onCreate } = route.params
  const { locale } = useLocalize()
  const [key] = useState(randomId)

  async function create(form: ValidForm, leaveSaved: () => void) {
    const exercise = await useExerciseStore.getState().createAsync(toCreation(form), key)
    // This form closes first: the list beneath may close too, and a step back takes what is on top.
    leaveSaved()
    onCreate(exercise)
  }

  return <ExerciseForm initialState={newForm(exerciseName, locale)} onSave={create} />
}
