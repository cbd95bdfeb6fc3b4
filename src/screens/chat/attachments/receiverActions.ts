/*
 * Builds the menu with which a receiver repeats or saves an attachment. A table maps the message's
 * content type to entries, and each entry's function turns the record into something of the
 * receiver's own. Identifiers that belong to the sender are dropped or replaced on the way.
 * Success calls the caller's `onDone`, failure is reported.
 */
import type {
  MessageContentType,
  MessageDto,
  RoutineDto,
  WorkoutDto,
  WorkoutProgramDto,
} from '#/api'
import { RoutineActions } from '#/features/routines/routineActions'
import { i18n } from '#/localization/i18n'
import type { TextKey } from '#/localization/translate'
import { Navigation } from '#/navigation/navigationService'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import type { ChatAttachment } from '#/state/chat/types'
import { ownCopy } from '#/state/plans/ownership'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import type { ContextMenuAction } from '#/ui/menus/chosenAction'
import type { SystemIcon } from '#/ui/menus/systemIcons'
import { randomId } from '#/utils/ids'
import { WorkoutActions } from '#/workout/actions'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { WorkoutDtoToRoutineDto } from '#/workout/wire/routineMapping'

/**
 * `use` is written as a method because TypeScript then accepts functions that take one kind of
 * attachment, such as `repeat`. The compiler doesn't match key and record, so an entry must stand
 * under the content type whose record it can handle.
 */
interface Entry {
  title: TextKey
  systemIcon: SystemIcon
  use(record: ChatAttachment): Promise<unknown>
}

/**
 * A content type without a key here gets an empty menu.
 */
const ENTRIES: Partial<Record<MessageContentType, Entry[]>> = {
  Workout: [
    { title: 'new_workout_sheet.repeat_workout', systemIcon: 'arrow.clockwise', use: repeat },
    {
      title: 'messages.context_menu.save_workout_as_routine',
      systemIcon: 'doc',
      // A workout is first mapped to a routine, then copied like a received one.
      use: (workout: WorkoutDto) => saveRoutine(WorkoutDtoToRoutineDto(workout)),
    },
  ],
  Routine: [
    { title: 'messages.context_menu.save_routine', systemIcon: 'doc.on.doc', use: saveRoutine },
  ],
  WorkoutProgram: [
    { title: 'messages.context_menu.save_workout_program', systemIcon: 'doc', use: savePlan },
  ],
}

/** How the receiver takes an attachment into their own training. Disabled until it is loaded. */
export function receiverActions(
  { contentType }: MessageDto,
  attachment: ChatAttachment | undefined,
  onDone?: () => void,
): ContextMenuAction[] {
  // Titles are translated at the time of the call, so a menu built after a change of language has
  // the new texts.
  return (ENTRIES[contentType] ?? []).map(({ title, systemIcon, use }) => ({
    title: i18n.t(title),
    systemIcon,
    disabled: !attachment,
    // With both handlers in one `then`, a failure is reported and `onDone` is left out, so the
    // sheet stays open for another try.
    onPress: () => attachment && use(attachment).then(onDone, reportFailure),
  }))
}

/** The sender's routine, plan and last results mean nothing in the receiver's account. */
function repeat(workout: WorkoutDto) {
  // The cleared fields must follow the spread, which would otherwise bring the sender's values
  // back. The history passed in is the receiver's.
  return WorkoutActions.startNewWorkout(
    { ...workout, routineId: undefined, workoutPlanId: undefined },
    useWorkoutLogStore.getState().history,
  )
}

function saveRoutine(routine: RoutineDto) {
  // A new id keeps the copy apart from the sender's routine, and without `syncedAt` it doesn't
  // carry over the sender's sync time.
  const copy = { ...routine, id: randomId(), routineGroupId: undefined, syncedAt: undefined }
  return RoutineActions.createNewRoutine({ routine: copy })
}

/**
 * The id comes from the created plan, not from the one received, so the details can open only
 * after the creation. If that fails, the navigation is skipped and the rejection reaches the
 * menu's error handler.
 */
async function savePlan(plan: WorkoutProgramDto) {
  const { id } = await withSpinner(useWorkoutPlanApiStore.getState().createAsync(ownCopy(plan)))
  const tab = Navigation.isCoachView() ? 'PlansTab' : 'Trenvo'
  Navigation.openInTab(tab, 'WorkoutPlanDetails', { id })
}
