/*
 * Stacks four carousels: the user's routines, the user's plans, the featured plans and the
 * featured routines. Each section subscribes to its own store, so a change in one doesn't redraw
 * the others through their parent. The user's two sections swap their header button according to
 * how many cards they hold, while the featured ones hand their data to ready-made carousels.
 * Navigation goes through the global service, so no section needs a navigation prop.
 */
import { FeaturedWorkoutPlansCarousel } from '#/features/plans/FeaturedWorkoutPlansCarousel'
import { PLAN_CARD, WorkoutPlanCard } from '#/features/plans/WorkoutPlanCard'
import { WorkoutProgramContextMenu } from '#/features/plans/WorkoutProgramContextMenu'
import { ROUTINE_CARD } from '#/features/routines/cardSize'
import { FeaturedRoutinesCarousel } from '#/features/routines/FeaturedRoutinesCarousel'
import { RoutineCard } from '#/features/routines/RoutineCard'
import { RoutineActions } from '#/features/routines/routineActions'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { icons, SectionCarousel, Spacer } from '#/ui'
import { filterActiveSessionsSelector, usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { sortWorkoutsByLatestSession } from '#/workout/plans/workoutPlanHelpers'
import { useFeaturedRoutineStore } from '#/workout/routines/featuredRoutineStore'
import { useRoutineStore } from '#/workout/routines/routineStore'

/** From so many cards on, a section leads to the whole list instead of offering a new one. */
const MANY = 3

export default function Carousels() {
  return (
    <>
      <RoutineSectionListContainer />
      <Spacer />
      <MyWorkoutPlanContainer />
      <Spacer />
      <WorkoutProgramHorizontalList />
      <Spacer />
      <FeaturedRoutines />
    </>
  )
}

/**
 * The user's routines, in the order of the store. Both possible header buttons are built on each
 * render, and the number of routines decides which one is shown.
 */
function RoutineSectionListContainer() {
  const { t } = useLocalize()
  const routines = useRoutineStore((state) => state.routines)
  const seeAll = { icon: icons.arrowRight, onPress: () => Navigation.navigate('RoutineList') }
  const add = {
    title: t('routine.new_routine'),
    icon: icons.plus,
    // Wrapped in a function so that the press event doesn't reach `createNewRoutine` as an
    // argument.
    onPress: () => RoutineActions.createNewRoutine(),
  }
  // With 2 routines the button still offers a new one; with 3, the value of `MANY`, it opens the
  // whole list. An empty list falls under the first case, so the placeholder comes with the button
  // for adding.
  return (
    <SectionCarousel
      testID="my-routines-scroll-view"
      sectionTitle={t('routine.routines')}
      rightButton={routines.length >= MANY ? seeAll : add}
      emptyPlaceholderTitle={t('routine.no_routines')}
      emptyPlaceholderDescription={t('routine.no_routines_description')}
      itemWidth={ROUTINE_CARD.width}
      data={routines}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <RoutineCard
          routine={item}
          onPress={() => Navigation.navigate('RoutineDetails', { routineId: item.id })}
        />
      )}
    />
  )
}

/**
 * The user's own plans, ordered with the help of their sessions. The header button follows the
 * same rule as that of the routines.
 */
function MyWorkoutPlanContainer() {
  const { t } = useLocalize()
  const plans = useWorkoutPlanApiStore((state) => state.myWorkoutPlans)
  // Used twice below: for the order of the cards, and by plan id to give each card its session. A
  // plan without one passes `undefined` to its card.
  const sessions = usePlanSessionStore(filterActiveSessionsSelector)
  const seeAll = { icon: icons.arrowRight, onPress: () => Navigation.navigate('MyWorkoutPlanList') }
  const add = {
    title: t('workout_plans.new_plan'),
    icon: icons.plus,
    onPress: () => Navigation.navigate('NewWorkoutPlan'),
  }
  return (
    <SectionCarousel
      sectionTitle={t('workout_plans.my_plans')}
      rightButton={plans.length >= MANY ? seeAll : add}
      emptyPlaceholderTitle={t('workout_plans.start_planning')}
      emptyPlaceholderDescription={t('workout_plans.start_planning_description')}
      itemWidth={PLAN_CARD.width}
      data={sortWorkoutsByLatestSession(plans, sessions)}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <WorkoutProgramContextMenu item={item}>
          <WorkoutPlanCard
            item={item}
            currentSession={sessions[item.id]}
            onPress={() => Navigation.navigate('WorkoutPlanDetails', { id: item.id })}
          />
        </WorkoutProgramContextMenu>
      )}
    />
  )
}

/**
 * The store hook is called right inside the props, which React allows because it runs in every
 * render, under no condition. The same holds for the featured routines below.
 */
function WorkoutProgramHorizontalList() {
  const { t } = useLocalize()
  return (
    <FeaturedWorkoutPlansCarousel
      data={useWorkoutPlanApiStore((state) => state.featuredWorkoutPlans)}
      title={t('workout_plans.workout_plans')}
      onShowAllPress={() => Navigation.navigate('WorkoutPlanList')}
    />
  )
}

function FeaturedRoutines() {
  const { t } = useLocalize()
  return (
    <FeaturedRoutinesCarousel
      data={useFeaturedRoutineStore((state) => state.routines)}
      title={t('workout.workouts')}
      onShowAllPress={() => Navigation.navigate('FeaturedRoutineList')}
    />
  )
}
