/*
 * Lays out the plan editor and runs its saving, whatever `onSubmit` does with the draft. `save`
 * reads the draft from the context's store, checks it with `findProblem`, and either shows an
 * alert with remedies or submits it under a spinner. Success leaves the screen and resets the
 * draft. A failure keeps both, and ends in a question if the plan was changed elsewhere, or else
 * in a message from `tellOfFailedSave`.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { NoAnswerError } from '#/api'
import { useRole } from '#/auth/authStore'
import { SupportMails } from '#/features/support/supportMails'
import { i18n } from '#/localization/i18n'
import { useLocalize } from '#/localization/LocalizationContext'
import { Consts } from '#/services/constants'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { isGone, reportFailure } from '#/services/feedback/reportFailure'
import { Toast } from '#/services/feedback/toast'
import { errorReporter } from '#/services/logging/errorReporter'
import { MMKVKeys } from '#/services/storage/settings'
import { useStoredFlag } from '#/services/storage/useStored'
import type { WorkoutProgramEditorState } from '#/state/plans/draft/draftStores'
import { Header } from '#/ui'
import { BottomTab } from '#/ui/components/pieces/BottomTab'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import type { TabsHandle } from '#/ui/components/tabs/ThemedTabs'
import { NestableScrollContainer } from '#/ui/lists/NestableDraggableFlatList'
import { alertProblem } from './alertProblem'
import { LoadIndicatorRow } from './details/LoadIndicatorRow'
import { WorkoutPlanAdminDetailsForm } from './details/WorkoutPlanAdminDetailsForm'
import {
  type DetailsHandle,
  WorkoutPlanMemberDetailsForm,
} from './details/WorkoutPlanMemberDetailsForm'
import { useDraftInFront, useWorkoutProgramContextStore } from './editorStore'
import { PlanOptionsBar } from './PlanOptionsBar'
import { findProblem } from './planProblem'
import { PlanBlocks } from './structure/PlanBlocks'
import { useDiscardQuestion } from './useDiscardQuestion'
import { useEditorNavigation } from './useEditorNavigation'
import { ChangedElsewhereError } from './useNewestPlan'

interface Props {
  /** If it rejects, the screen stays open with its draft. */
  onSubmit(state: WorkoutProgramEditorState): Promise<unknown>
}

/** A whole screen, over the draft of `WorkoutProgramStoreContext`. */
export function WorkoutPlanForm({ onSubmit }: Props) {
  const { t } = useLocalize()
  const { isAdmin } = useRole()
  const [isAdminView] = useStoredFlag(MMKVKeys.PLANS.ADMIN_VIEW)
  const { getState } = useWorkoutProgramContextStore()
  const plan = useDraftInFront()
  const screens = useEditorNavigation()
  const { isShown, leave } = useLeave()
  const leaveSaved = useDiscardQuestion()
  const details = useRef<DetailsHandle>(null)
  const tabs = useRef<TabsHandle>(null)
  // A ref and not state, because a second press can come before the next render and must already
  // see the new value.
  const isSaving = useRef(false)

  async function save() {
    // A press is dropped while a save is under way or once the screen is no longer shown, so one
    // draft isn't submitted twice at the same time.
    if (isSaving.current || !isShown()) return
    const editor = getState()
    // The check comes before `isSaving` is set: after the alert the user can correct the plan and
    // press save again.
    const problem = findProblem(editor.workoutPlan)
    if (problem) {
      return alertProblem(problem, {
        ...editor,
        ...screens,
        // Both remedies go through refs at the time of the press, and do nothing if the details or
        // the tabs are not mounted by then.
        editName: () => details.current?.navigateToEditName(),
        showBlock: (blockIndex) => tabs.current?.jumpToTab(blockIndex),
      })
    }
    isSaving.current = true
    // A toast about the last attempt stays until it is dismissed.
    Toast.hide()
    try {
      // If this rejects, the two lines after it are skipped, which is what keeps the draft for
      // another attempt.
      await withSpinner(onSubmit(editor))
      leaveSaved()
      editor.reset()
    } catch (failure) {
      // Confirming runs `save` from the start, with the draft read and checked anew. The question
      // isn't awaited, so `finally` has released `isSaving` before the answer comes. Without that
      // the repeated save would be dropped.
      if (!(failure instanceof ChangedElsewhereError)) return tellOfFailedSave(failure)
      confirmDestructive({
        title: t('workout_plans.changed_elsewhere'),
        button: t('common.button.save'),
        onConfirm: save,
      })
    } finally {
      isSaving.current = false
    }
  }

  useHeader({
    headerLeft: () => <Header.Close onPress={leave} />,
    headerRight: () => <Header.Save onPress={save} />,
  })

  // Both forms get the same ref, since the remedy for a missing name reaches the name through it.
  const Details =
    isAdmin && isAdminView ? WorkoutPlanAdminDetailsForm : WorkoutPlanMemberDetailsForm
  return (
    <>
      <NestableScrollContainer
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.content}
      >
        <Details ref={details} plan={plan} />
        <LoadIndicatorRow value={plan.loadIndicator} />
        <PlanBlocks ref={tabs} blocks={plan.blocks} loadIndicator={plan.loadIndicator} />
      </NestableScrollContainer>
      <PlanOptionsBar />
    </>
  )
}

/**
 * The order matters. A plan that is gone has its own report and is not captured here. All other
 * errors are captured, a missing answer included, before the message is chosen. It uses `i18n`
 * directly because it runs outside of rendering, where the hook can't be called.
 */
function tellOfFailedSave(error: unknown) {
  if (isGone(error)) return reportFailure(error)
  errorReporter.capture(error)
  const text = i18n.t('validation.error.error_while_saving_workout_plan')
  if (error instanceof NoAnswerError) {
    return Toast.error({ text, description: i18n.t('common.no_internet_connection') })
  }
  // Without a contact address there is nobody to write to, so the toast is a general one with no
  // button. With one, it stays open to leave time for the bug report.
  const email = Consts.contact
  if (!email)
    return Toast.error({ text, description: i18n.t('toast.unexpected_error_description') })
  Toast.error({
    text,
    description: i18n.t('validation.error.please_contact_support', { email }),
    autoHide: false,
    primaryAction: {
      label: i18n.t('common.report_a_bug'),
      onPress: () =>
        SupportMails.composeBugReportEmail({ screenName: 'WorkoutProgramForm', error }),
    },
  })
}

const styles = StyleSheet.create({ content: { paddingBottom: 2 * BottomTab.insets } })
