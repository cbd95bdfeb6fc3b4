/*
 * Opens the plan whose id is in the route and puts one of two layouts around the same PlanDetails
 * body. Without a plan, MissingRecord takes the screen and gets the rest of the lookup. A plan
 * with an image is shown under its picture if it is featured or the user is an administrator.
 * Otherwise its name goes into the navigation header, next to a menu that plans from a coach don't
 * get.
 */
import { useEffect, useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ImageDto, WorkoutProgramDto } from '#/api'
import { useRole } from '#/auth/authStore'
import { WorkoutProgramContextMenu } from '#/features/plans/WorkoutProgramContextMenu'
import { useLocalize } from '#/localization/LocalizationContext'
import { getLocalizedValue } from '#/localization/localized'
import { useNavigationOptions } from '#/navigation/headerPresets'
import type { ScreenProps } from '#/navigation/params/all'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { analytics } from '#/platform/analytics'
import { isPlanFromCoach } from '#/state/plans/ownership'
import {
  Header,
  PublicWorkoutInfoHeader,
  ScreenScrollView,
  ScrollViewAnimatedHeader,
  Spacing,
} from '#/ui'
import { MissingRecord } from '#/ui/components/screens/MissingRecord'
import { countWeeks } from '#/workout/plans/planDays'
import { PlanDetails } from './details/PlanDetails'
import { usePlan } from './details/usePlan'

export default function WorkoutPlanDetailsScreen({ route }: ScreenProps<'WorkoutPlanDetails'>) {
  const { id } = route.params
  const { t } = useLocalize()
  const { isAdmin } = useRole()
  const { plan, ...lookup } = usePlan(id)

  // Depends on the id alone, so a plan that loads or changes later isn't logged a second time.
  useEffect(() => {
    analytics.logSelectContent({ content_type: 'featured_workout_program', item_id: id })
  }, [id])

  if (!plan) return <MissingRecord {...lookup} title={t('workout_plans.not_found')} />

  // An absent or empty name falls back to the general title, so both layouts can count on some
  // text.
  const name = getLocalizedValue(plan.name) || t('workout_plans.workout_plan')
  // An administrator's own plans may be meant for the catalogue.
  return plan.image && (plan.isFeatured || isAdmin) ? (
    <UnderPicture key={id} plan={plan} name={name} image={plan.image} />
  ) : (
    <UnderTitle key={id} plan={plan} name={name} />
  )
}

interface LayoutProps {
  plan: WorkoutProgramDto
  name: string
}

function UnderTitle({ plan, name }: LayoutProps) {
  const navigation = useStackNavigation()
  const { LargeHeader } = useNavigationOptions()

  // The menu closes over the plan, so the options must be set again when the plan changes, or the
  // menu would act on the old one.
  useLayoutEffect(() => {
    const menu = () => (
      <WorkoutProgramContextMenu {...Header.menu()} item={plan}>
        <Header.Options />
      </WorkoutProgramContextMenu>
    )
    navigation.setOptions({
      ...LargeHeader,
      title: name,
      headerRight: isPlanFromCoach(plan) ? undefined : menu,
    })
    // Options outlive the component that set them. If the plan gains an image and UnderPicture
    // takes over on the same screen, the title and menu would stay in the header without this.
    return () => navigation.setOptions({ title: '', headerRight: undefined })
  }, [navigation, LargeHeader, plan, name])

  return (
    <ScreenScrollView>
      <PlanDetails plan={plan} />
    </ScreenScrollView>
  )
}

/**
 * The image is a prop of its own because the caller has checked it; on the plan's type it may be
 * absent.
 */
function UnderPicture({ plan, name, image }: LayoutProps & { image: ImageDto }) {
  return (
    <ScrollViewAnimatedHeader headerImage={image} headerTitle={name} childrenShift={-150}>
      <View style={styles.info}>
        <PublicWorkoutInfoHeader
          name={name}
          numberOfWeeks={countWeeks(plan)}
          advancementLevel={plan.advancementLevels}
          workoutGoal={plan.workoutGoals}
          workoutType={plan.workoutTypes}
        />
      </View>
      <PlanDetails plan={plan} />
    </ScrollViewAnimatedHeader>
  )
}

const styles = StyleSheet.create({
  info: { paddingHorizontal: Spacing.Horizontal },
})
