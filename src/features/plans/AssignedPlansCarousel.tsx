/*
 * Shows the plans that have at least one assignment from the given trainer in a carousel, and
 * nothing when there are none. Plans and sessions come from two stores, and a card finds its
 * session under the id of its plan. A press goes back, leaves the coach's side and only then opens
 * the plan's details.
 */
import type { CooperationDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { SectionCarousel } from '#/ui'
import { filterActiveSessionsSelector, usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { WorkoutPlanCard } from './WorkoutPlanCard'

/** The plans that this coach has given the user. */
export function AssignedPlansCarousel({ trainer }: { trainer: Pick<CooperationDto, 'trainerId'> }) {
  const { t } = useLocalize()
  const sessions = usePlanSessionStore(filterActiveSessionsSelector)
  // The filter stands outside the selector, which so returns the stored list itself and not a new
  // array on each call. A plan without assignments drops out.
  const plans = useWorkoutPlanApiStore((state) => state.myWorkoutPlans).filter(({ assignments }) =>
    assignments?.some(({ trainerId }) => trainerId === trainer.trainerId),
  )
  if (plans.length === 0) return null
  return (
    <SectionCarousel
      hideDivider
      sectionTitle={t('trainer.received_plans')}
      data={plans}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <WorkoutPlanCard
          item={item}
          currentSession={sessions[item.id]}
          onPress={() => open(item.id)}
        />
      )}
    />
  )
}

/**
 * The order matters: the switch is awaited, so the details open only once it has finished, and not
 * at all if it rejects.
 */
async function open(id: string) {
  Navigation.goBack()
  await Navigation.switchToCoach(false)
  Navigation.openInTab('Trenvo', 'WorkoutPlanDetails', { id })
}
