/*
 * Shows a titled row of plan cards that lead to the plan's details. The running sessions serve
 * twice: they decide the order of the plans, and each card gets its own, looked up by the plan's
 * id, to show progress.
 */
import type { WorkoutProgramDto } from '#/api'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { icons, SectionCarousel } from '#/ui'
import type { SectionHeaderProps } from '#/ui/navHeaders/SectionHeader'
import { filterActiveSessionsSelector, usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { sortWorkoutsByLatestSession } from '#/workout/plans/workoutPlanHelpers'
import { FeaturedWorkoutPlanCard } from './FeaturedWorkoutPlanCard'

interface Props extends Pick<SectionHeaderProps, 'hideDivider'> {
  /**
   * May be undefined, for example until the plans have arrived; the carousel then draws nothing,
   * not even its title.
   */
  data?: readonly WorkoutProgramDto[]
  title: string
  onShowAllPress?: () => void
}

export function FeaturedWorkoutPlansCarousel(props: Props) {
  const { data, title, hideDivider, onShowAllPress } = props
  const navigation = useStackNavigation()
  const sessions = usePlanSessionStore(filterActiveSessionsSelector)
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render, with plans or without.
  if (!data?.length) return null
  return (
    <SectionCarousel
      sectionTitle={title}
      hideDivider={hideDivider}
      rightButton={{ icon: icons.arrowRight, onPress: onShowAllPress }}
      testID="workout-plan-scrollview"
      itemWidth={220}
      data={sortWorkoutsByLatestSession(data, sessions)}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <FeaturedWorkoutPlanCard
          item={item}
          activeSession={sessions[item.id]}
          onPress={() => navigation.navigate('WorkoutPlanDetails', { id: item.id })}
        />
      )}
    />
  )
}
