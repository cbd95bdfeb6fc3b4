import { useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { useLeave } from '#/ui/components/screens/useLeave'
import { randomId } from '#/utils/ids'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { ExerciseForm } from './ExerciseForm'
import { newForm } from './formState'
import { toCreation, type ValidForm } from './submission'

export default function NewExerciseScreen({ route }: ScreenProps<'NewExercise'>) {
  const { exerciseName = '', onCreate } = route.params
  const { locale } = useLocalize()
  const { leave } = useLeave()
  const [key] = useState(randomId)

  async function create(form: ValidForm) {
    const exercise = await useExerciseStore.getState().createAsync(toCreation(form), key)
    // This form first: the list beneath may close too, and a step back takes what is on top.
    leave()
    onCreate(exercise)
  }

  return <ExerciseForm initialState={newForm(exerciseName, locale)} onSave={create} />
}
