/*
 * Lists the plans that have an assignment for this pupil, or a button to assign one when there are
 * none. The cards are fed from the shared plan store, so refreshing, editing notes or removing an
 * assignment there shows up here by itself. Each card has a menu to edit the coach's notes or take
 * the plan away, and a press opens the plan in the plans tab.
 */
import { useShallow } from 'zustand/shallow'
import type { CooperationDto, WorkoutProgramDto } from '#/api'
import { PupilActions } from '#/features/coach/pupilActions'
import { PLAN_CARD, WorkoutPlanCard } from '#/features/plans/WorkoutPlanCard'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { reportFailure } from '#/services/feedback/reportFailure'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { pupilSessionSelector, usePupilPlanSessionsStore } from '#/state/plans/pupilSessionStore'
import { type ContextMenuAction, icons, SectionCarousel, WrappedContextMenu } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { joinTexts } from '#/utils/texts'

/**
 * A plan may come without `assignments`, which counts as not being assigned.
 */
const assignmentOf = ({ assignments }: WorkoutProgramDto, pupilId: string) =>
  assignments?.find(({ userId }) => userId === pupilId)

/** The plans that the coach has given this pupil, or the way to the first. */
export function AssignedPlanCarousel({ relation }: { relation: CooperationDto }) {
  const { pupilId } = relation
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  // `filter` returns a new array each time. `useShallow` compares the elements instead, so the
  // carousel isn't rendered again while the same plans match.
  const plans = useWorkoutPlanApiStore(
    useShallow((store) => store.myWorkoutPlans.filter((plan) => assignmentOf(plan, pupilId))),
  )

  if (plans.length === 0) {
    return (
      <Row.Group>
        <Row.Button
          icon={icons.plus}
          title={t('coach.plan.assign_workout_plan')}
          onPress={() => PupilActions.assignPlan(relation, navigation)}
        />
      </Row.Group>
    )
  }
  return (
    <SectionCarousel
      hideDivider
      sectionTitle={t('coach.workout_plans')}
      itemWidth={PLAN_CARD.width}
      data={plans}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <AssignedPlan plan={item} pupilId={pupilId} />}
    />
  )
}

function AssignedPlan({ plan, pupilId }: { plan: WorkoutProgramDto; pupilId: string }) {
  const { t } = useLocalize()
  const { id } = plan
  const session = usePupilPlanSessionsStore(pupilSessionSelector(pupilId, id))
  // Only the actions are taken here, so no subscription is needed.
  const { editAssignmentNotes, refreshAsync, removeAssignment } = useWorkoutPlanApiStore.getState()

  const assignment = assignmentOf(plan, pupilId)
  /**
   * While the coach is writing, another device may have done so, too. The pupil may register, and
   * gets another identifier by that.
   */
  async function saveNotes(edit = '') {
    // The refresh must come first, and the store must be read again after it: `plan` and
    // `assignment` are still those of the render in which the notes were opened.
    await refreshAsync(id)
    const { myWorkoutPlans } = useWorkoutPlanApiStore.getState()
    const assignments = myWorkoutPlans.flatMap((listed) => listed.assignments ?? [])
    // Looked up by the assignment's own id, as the user's may have changed meanwhile.
    const current = assignments.find((listed) => listed.id === assignment?.id)
    // `base` is the text the coach started from, `edit` what they made of it and `stored` what the
    // refresh brought. All three are needed to tell the coach's changes from those made elsewhere.
    const notes = joinTexts({ base: assignment?.notes, edit, stored: current?.notes })
    // Saves under the user id that the assignment has now; the old one serves only if the
    // assignment wasn't found. A failure isn't caught here but reaches whoever called `onSubmit`.
    await editAssignmentNotes(id, current?.userId ?? pupilId, notes)
  }

  const params = {
    title: t('common.edit_notes'),
    notes: assignment?.notes || undefined,
    onSubmit: saveNotes,
  }
  const actions: ContextMenuAction[] = [
    {
      title: params.title,
      systemIcon: 'pencil',
      onPress: () => Navigation.navigate('Modal', { screen: 'Notes', params }),
    },
    {
      title: t('coach.plan.unpin_plan'),
      systemIcon: 'pin.slash',
      destructive: true,
      onPress: () => removeAssignment(id, pupilId).catch(reportFailure),
    },
  ]

  return (
    <WrappedContextMenu actions={actions}>
      <WorkoutPlanCard
        item={plan}
        currentSession={session}
        onPress={() => Navigation.openInTab('PlansTab', 'WorkoutPlanDetails', { id })}
      />
    </WrappedContextMenu>
  )
}
