/*
 * Lists the sessions of a plan, each with its status, the number of workouts that still name a
 * day, and its date. The sessions come from the session store by the plan's id and are sorted by
 * creation date. A tap opens a session's workouts, while the context menu offers what its status
 * allows and hands the work to WorkoutPlanActions. Nothing here changes a session directly; the
 * rows follow the store.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import type { WorkoutProgramDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { getLocalizedValue } from '#/localization/localized'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import {
  type ContextMenuAction,
  contextMenuLongPressFix,
  Icon,
  ScreenDivider,
  SectionHeader,
  Spacer,
  Spacing,
  Text,
  ThemedTouchable,
  useTheme,
  WrappedContextMenu,
} from '#/ui'
import { orderByDescending } from '#/utils/lists'
import { usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { workoutsText } from '#/workout/plans/planTexts'
import { exercisesWithBaseline } from '#/workout/plans/planUtils'
import { WorkoutPlanActions } from '../planActions'

type Session = WorkoutProgramSessionDtoV2

/** The entry of a deleted workout stays, and names no day. */
const loggedDays = ({ workoutProgramDaySessions: days }: Session) =>
  days.filter(({ dayNumber, dayKey }) => dayNumber || dayKey)

/** The user's runs through a plan, the newest first. */
export function PlanSessionHistory({ workoutPlan }: { workoutPlan: WorkoutProgramDto }) {
  const { t, moment } = useLocalize()
  const navigation = useStackNavigation()
  const sessions = usePlanSessionStore((state) => state.workoutPlanSessions[workoutPlan.id])
  // Covers both a plan with no entry in the store and one with an empty list, so no heading stands
  // over nothing.
  if (!sessions?.length) return null

  function open(session: Session) {
    // If no entry names a day there are no workouts to show, so the tap does nothing. The row
    // stays, with a count of 0, and its menu still works.
    if (loggedDays(session).length === 0) return
    const { id: sessionId, workoutPlanId } = session
    // Turns a null name into undefined, which suits the optional title; the next screen then
    // leaves its title alone.
    const title = getLocalizedValue(workoutPlan.name) ?? undefined
    navigation.navigate('WorkoutPlanSessionDetails', { sessionId, workoutPlanId, title })
  }

  return (
    <>
      <Spacer />
      <SectionHeader hideDivider title={t('workout_plan_session.sessions')} />
      {orderByDescending(sessions, ({ createdAt }) => createdAt).map((session) => (
        <View key={session.id}>
          <WorkoutPlanSessionContextMenu plan={workoutPlan} session={session}>
            <ThemedTouchable
              {...contextMenuLongPressFix}
              style={styles.row}
              onPress={() => open(session)}
            >
              <WorkoutPlanSessionIconStatus status={session.planStatus} />
              <Text variant="callout" style={styles.count}>
                {workoutsText(loggedDays(session).length)}
              </Text>
              <Text variant="subhead" color="inactive">
                {moment(session.createdAt).format('LL')}
              </Text>
            </ThemedTouchable>
          </WorkoutPlanSessionContextMenu>
          <ScreenDivider />
        </View>
      ))}
    </>
  )
}

/**
 * Looks the actions up by the session's status. An active session can only be abandoned or have
 * its baselines corrected, and an abandoned one can be resumed or removed. Removing an active
 * session therefore takes two steps: abandon it, then remove it.
 */
function WorkoutPlanSessionContextMenu({
  plan,
  session,
  children,
}: PropsWithChildren<{ plan: WorkoutProgramDto; session: Session }>) {
  const { t } = useLocalize()
  // Joins the menu only if exercisesWithBaseline finds something in this session, as there would
  // be nothing to correct otherwise.
  const correction: ContextMenuAction = {
    title: t('rep_max_test.one_rep_max_test_test'),
    systemIcon: 'pencil',
    onPress: () => WorkoutPlanActions.correctBaselines(plan, session),
  }
  // Partial, because not every status has actions: Completed and Paused have no entry.
  const byStatus: Partial<Record<Session['planStatus'], ContextMenuAction[]>> = {
    Active: [
      ...(exercisesWithBaseline(plan, session).length > 0 ? [correction] : []),
      {
        title: t('workout_plan_session.abandon_session'),
        systemIcon: 'xmark.circle',
        destructive: true,
        onPress: () => WorkoutPlanActions.abandonPlanSession(session),
      },
    ],
    Abandoned: [
      {
        title: t('workout_plan_session.resume_session'),
        systemIcon: 'play.circle',
        onPress: () => WorkoutPlanActions.resumePlanSession(session),
      },
      {
        title: t('workout_plan_session.remove_plan_session'),
        systemIcon: 'trash',
        destructive: true,
        onPress: () => WorkoutPlanActions.deletePlanSession(session),
      },
    ],
  }
  // A status without an entry gives undefined here, and the row is wrapped without actions.
  return <WrappedContextMenu actions={byStatus[session.planStatus]}>{children}</WrappedContextMenu>
}

/**
 * The const assertion keeps the colour names as literals, so they can index the theme's colours
 * with type checking.
 */
const statusIcons = {
  Completed: { name: 'checkmark-circle', color: 'Success' },
  Abandoned: { name: 'close-circle-outline', color: 'Red' },
  Active: { name: 'radio-button-on', color: 'Secondary' },
  Paused: { name: 'radio-button-off', color: 'Blue' },
} as const

function WorkoutPlanSessionIconStatus({ status }: { status: Session['planStatus'] }) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const icon = statusIcons[status]
  // A newer backend may know more statuses.
  if (!icon) return null
  // The icon is the row's only sign of the status, so the role and label let a screen reader
  // announce it.
  return (
    <Icon
      name={icon.name}
      size={22}
      color={colors[icon.color]}
      role="img"
      aria-label={t(`workout_plan_session.status.${status}`)}
    />
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Base,
    minHeight: 48,
    paddingHorizontal: Spacing.Horizontal,
  },
  count: { flex: 1 },
})
