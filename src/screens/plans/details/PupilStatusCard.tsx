/*
 * Shows the person on the other side of a plan assignment with the assignment's notes and, to the
 * trainer, the pupil's progress and a way to start the next workout. `PupilStatusCard` works out
 * which side the user is on and finds the person in the coach stores. Only for a trainer with a
 * found relation does it hand over to `PupilStart`. That part reads the pupil's session for this
 * plan, derives the next day from it, and gives the same `start` object to the start action and to
 * the sheet of days.
 */
import { useRef } from 'react'
import { View } from 'react-native'
import type { PupilDto, WorkoutPlanAssignmentDto, WorkoutProgramDto } from '#/api'
import { useIsCoachView } from '#/auth/coachView'
import { getCurrentUserId } from '#/auth/userStore'
import { WorkoutPlanProgress } from '#/features/plans/WorkoutPlanProgress'
import { useLocalize } from '#/localization/LocalizationContext'
import { pupilRelationSelector, usePupilStore } from '#/state/coach/pupilStore'
import { PupilUtils } from '#/state/coach/pupilUtils'
import { useTrainerStore } from '#/state/coach/trainerStore'
import { pupilSessionSelector, usePupilPlanSessionsStore } from '#/state/plans/pupilSessionStore'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { Alert, createStyleSheet, Radius, Spacing, Text, useStyles, useTheme } from '#/ui'
import { ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'
import { ExpandableText } from '#/ui/components/pieces/ExpandableText'
import type { SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { findNextWorkout } from '#/workout/plans/planDays'
import { isActive } from '#/workout/plans/planSessionStore'
import { WorkoutPlanActions } from '../planActions'
import { dayLabel, PlanSessionListSheet } from './PlanSessionListSheet'
import { SplitButton } from './SplitButton'

interface Props {
  programAssignment: WorkoutPlanAssignmentDto
  workoutPlan: WorkoutProgramDto
}

/** The other party of an assignment: for a pupil the coach, for the coach the pupil's progress. */
export function PupilStatusCard({ programAssignment, workoutPlan }: Props) {
  const { trainerId, userId, notes } = programAssignment
  const { colors } = useTheme()
  const styles = useStyles(themed)
  // Which id is looked up hangs on this: with trainerId 'a' and userId 'b', user 'a' gets the
  // relation of 'b', and anyone else gets the relation of 'a'.
  const isTrainer = trainerId === getCurrentUserId()
  const relation = usePupilStore(pupilRelationSelector(isTrainer ? userId : trainerId))
  // Undefined when no coop has this trainer. For a pupil the card then stays away altogether, even
  // if there are notes.
  const trainer = useTrainerStore(
    ({ coops }) => coops.find((coop) => coop.trainerId === trainerId)?.trainer,
  )
  const person = isTrainer ? relation?.pupil : trainer
  // Must stay below the last hook, as React needs the same hooks in each render, with or without a
  // person.
  if (!person) return null
  return (
    <View style={styles.card}>
      <View style={styles.person}>
        <ProfilePhotoBase size="s" role={person.role} image={person.profilePhoto} />
        <Text variant="headline" style={styles.name}>
          {relation ? PupilUtils.getPupilName(relation) : ProfileUtils.getUserDisplayName(person)}
        </Text>
      </View>
      {notes ? (
        <ExpandableText numberOfLines={10} backgroundColor={colors.Gray(6)}>
          {notes}
        </ExpandableText>
      ) : null}
      {isTrainer && relation && <PupilStart workoutPlan={workoutPlan} pupil={relation.pupil} />}
    </View>
  )
}

function PupilStart({ workoutPlan, pupil }: { workoutPlan: WorkoutProgramDto; pupil: PupilDto }) {
  const { t } = useLocalize()
  const days = useRef<SheetHandle>(null)
  const isCoachView = useIsCoachView()
  const session = usePupilPlanSessionsStore(pupilSessionSelector(pupil.id, workoutPlan.id))
  // A session that is not active still feeds the progress header below, but it is not continued:
  // the next day and the start action then get no session.
  const activeSession = session && isActive(session) ? session : undefined
  const next = findNextWorkout(workoutPlan, activeSession?.workoutProgramDaySessions)
  const start = { workoutPlan, activeSession, pupil }
  // Outside the coach view the main button only shows this alert, and the arrow is left out
  // because `onRightPress` is undefined.
  const explain = () =>
    Alert.alert(t('coach.switch_to_coach_to_start_pupil_workout', { appName: 'Trenvo Coach' }))
  return (
    <>
      <WorkoutPlanProgress variant="header" item={workoutPlan} activeSession={session} />
      {next && (
        <SplitButton
          title={`${t('workout.start_workout')}\n${dayLabel(next)}`}
          onPress={isCoachView ? () => WorkoutPlanActions.startWorkoutPlanWorkout(start) : explain}
          onRightPress={isCoachView ? () => days.current?.open() : undefined}
        />
      )}
      <PlanSessionListSheet ref={days} {...start} />
    </>
  )
}

const themed = createStyleSheet((colors) => ({
  card: {
    gap: 12,
    padding: 12,
    marginTop: 12,
    marginHorizontal: Spacing.Horizontal,
    borderRadius: Radius.Large,
    backgroundColor: colors.Gray(6),
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
}))
