/*
 * Lets the user choose and rank workout goals, starting from the stored ones. The choice stays in
 * the form until the header's Done, which useProfileForm provides, sends it.
 */
import { useUserStore } from '#/auth/userStore'
import { useChanged } from '#/features/editing/useChanged'
import { RankedChoices } from '#/features/people/RankedChoices'
import { useLocalize } from '#/localization/LocalizationContext'
import { workoutGoals } from '#/services/profileLists'
import { FormPage } from './FormPage'
import { isSameChoice, useProfileForm } from './useProfileForm'

export default function ChangeMotivationsScreen() {
  const { t } = useLocalize()
  const stored = useUserStore(({ user }) => user.workoutGoals)
  const [goals, setGoals] = useChanged(stored ?? [])
  // Reordering the same goals does not enable Done, as isSameChoice ignores order. When nothing is
  // stored yet, even an empty list counts as a change, because its length 0 is not undefined.
  useProfileForm({ update: { workoutGoals: goals }, canSave: !isSameChoice(goals, stored) })
  return (
    <FormPage>
      <RankedChoices
        choices={workoutGoals}
        value={goals}
        onChange={setGoals}
        titleOf={(goal) => t(`enums.workout_goal.${goal}`)}
      />
    </FormPage>
  )
}
