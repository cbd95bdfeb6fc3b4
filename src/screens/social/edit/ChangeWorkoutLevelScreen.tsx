/*
 * Lets the user pick a training level from a list of cards and saves it through the header's Done.
 * After a successful save the token is renewed, and then the featured routines and workout plans
 * are fetched again.
 */
import { refreshToken } from '#/auth/session'
import { useUserStore } from '#/auth/userStore'
import { useChanged } from '#/features/editing/useChanged'
import { useLocalize } from '#/localization/LocalizationContext'
import { errorReporter } from '#/services/logging/errorReporter'
import { advancementLevels } from '#/services/profileLists'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { SelectCardButton } from '#/ui/components/pickers/SelectCardButton'
import { useFeaturedRoutineStore } from '#/workout/routines/featuredRoutineStore'
import { FormPage } from './FormPage'
import { useProfileForm } from './useProfileForm'

export default function ChangeWorkoutLevelScreen() {
  const { t } = useLocalize()
  const stored = useUserStore(({ user }) => user.advancementLevel)
  const [advancementLevel, setLevel] = useChanged(stored)
  useProfileForm({
    update: { advancementLevel },
    canSave: advancementLevel !== stored,
    // Runs only once the update has succeeded, and the form does not wait for it: the screen can
    // leave while the lists still load. The catch is needed because nobody else handles this
    // promise.
    onSaved: () => renewRecommendations().catch(errorReporter.capture),
  })
  return (
    <FormPage>
      {advancementLevels.map((level) => (
        <SelectCardButton
          key={level}
          title={t(`enums.advancement_level.${level}`)}
          subtitle={t(`enums.advancement_level_description.${level}`)}
          selected={level === advancementLevel}
          onPress={() => setLevel(level)}
        />
      ))}
    </FormPage>
  )
}

/** A backend may go by the level that the token names, so that is renewed first. */
async function renewRecommendations() {
  // If this fails, neither list is fetched and the error goes to the caller's catch.
  await refreshToken()
  // The two fetches do not depend on each other, so they run side by side. One failing rejects the
  // whole but does not stop the other.
  await Promise.all([
    useFeaturedRoutineStore.getState().fetchFeaturedRoutines(),
    useWorkoutPlanApiStore.getState().fetchAsync(),
  ])
}
