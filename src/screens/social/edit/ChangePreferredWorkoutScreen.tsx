/*
 * Lets the user pick a preferred type of workout. The pick starts from the stored one and is sent
 * by the header's Done, which useProfileForm enables only while the two differ.
 */
import { useUserStore } from '#/auth/userStore'
import { useChanged } from '#/features/editing/useChanged'
import { WorkoutTypePicker } from '#/ui/components/pickers/WorkoutTypePicker'
import { FormPage } from './FormPage'
import { useProfileForm } from './useProfileForm'

export default function ChangePreferredWorkoutScreen() {
  const stored = useUserStore(({ user }) => user.preferredWorkout)
  const [preferredWorkout, setPreferred] = useChanged(stored)
  useProfileForm({ update: { preferredWorkout }, canSave: preferredWorkout !== stored })
  return (
    <FormPage>
      <WorkoutTypePicker selected={preferredWorkout} onSelect={setPreferred} />
    </FormPage>
  )
}
