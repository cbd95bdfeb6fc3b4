/*
 * Serves both to add a pupil and to edit one, depending on whether the route names a pupil.
 * `EditedPupil` finds the relation and hands its newest copy to `PupilForm`, which keeps what is
 * typed apart from the stored values and lays it over them for display. Saving first checks the
 * whole form, then sends only the typed fields through `updateRelation`, or the whole form to the
 * adder of a new pupil. Failures of both ways end in `showFailure`.
 */
import { useState } from 'react'
import { type CooperationDto, refusalOf, TrainerInvitationStatus } from '#/api'
import { PupilActions } from '#/features/coach/pupilActions'
import { useNewestCopy } from '#/features/editing/useNewestCopy'
import { i18n } from '#/localization/i18n'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { isGone, reportFailure } from '#/services/feedback/reportFailure'
import { errorReporter } from '#/services/logging/errorReporter'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { findFormProblem } from '#/state/coach/pupilForm'
import { presentRelation, usePupilStore } from '#/state/coach/pupilStore'
import { PupilUtils } from '#/state/coach/pupilUtils'
import { Header, ScreenScrollView, Toast } from '#/ui'
import { MissingRecord } from '#/ui/components/screens/MissingRecord'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLookup } from '#/ui/components/screens/useLookup'
import { useSubmit } from '#/ui/components/screens/useSubmit'
import { useUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'
import { dismissOnDrag } from '#/ui/lists/dismissOnDrag'
import { mapTrainerPupilDtoToFormData, type PupilFormData } from '#/workout/wire/pupilMapping'
import { updateRelation } from '../details/updateRelation'
import { CoachFields } from './CoachFields'
import type { FieldsProps } from './fields'
import { PupilFields } from './PupilFields'
import { pupilAdder } from './pupilAdder'

export default function NewPupilScreen({ route }: ScreenProps<'NewPupil'>) {
  const { pupilRelationId: id, pupilId } = route.params ?? {}
  // The key gives each relation a form of its own, so nothing typed for one shows up in another.
  return pupilId ? <EditedPupil key={id} id={id} pupilId={pupilId} /> : <PupilForm />
}

/** Opened by its address, the form waits for the relation. It outlives it, with what was typed. */
function EditedPupil({ id, pupilId }: { id?: string; pupilId: string }) {
  const { t } = useLocalize()
  const relation = usePupilStore(({ coops }) => presentRelation(coops, { id, pupilId }))
  const [last, setLast] = useState(relation)
  // Setting state while rendering is allowed here because the comparison ends it: the next render
  // finds both equal. When the relation vanishes from the store, `last` stays and so does the
  // form.
  if (relation && relation !== last) setLast(relation)
  const lookup = useLookup(pupilId, usePupilStore.getState().fetchPupilsAsync, !last)
  if (last) return <PupilForm edited={last} />
  return <MissingRecord {...lookup} title={t('social.user_not_found')} />
}

function PupilForm({ edited: newest }: { edited?: CooperationDto }) {
  const { t } = useLocalize()
  const { isBusy, submit, isShown } = useSubmit()
  const [edited, setEdited] = useState(newest)
  const [typed, setTyped] = useState<PupilFormData>({})
  // With a stored height of "180" and typed notes, the form shows both, but `typed` holds the
  // notes alone. Spreading `typed` last lets an emptied text win over the stored one.
  const form = { ...(edited && formOf(edited)), ...typed }
  useNewestCopy(newest, {
    refresh: usePupilStore.getState().fetchPupilsAsync,
    // `updateRelation` compares typed texts with `edited` to tell what was changed, so that copy
    // must stay the one in which typing began. A newer copy is taken over only while nothing is
    // typed.
    follow: (copy) => Object.keys(typed).length === 0 && setEdited(copy),
  })
  // React calls `pupilAdder` once as the initializer, so the same adder serves every attempt to
  // save from this form.
  const [addPupil] = useState(pupilAdder)
  // The question may come up over another tab, where only its title tells which form it is about.
  const title = form.pupilName || t('coach.pupils.new_pupil')
  const leaveSaved = useUnsavedQuestion(Object.values(typed).some(Boolean), { title })
  const [problem, setProblem] = useState<FieldsProps['problem']>()
  function change(fields: PupilFormData) {
    setTyped((before) => ({ ...before, ...fields }))
    // The problem goes away only when its own field is changed; typing elsewhere leaves it in
    // place.
    if (problem && problem.field in fields) setProblem(undefined)
  }

  async function update(relation: CooperationDto) {
    // If this fails, `leaveSaved` is not reached and the form stays with what was typed.
    await updateRelation(relation, typed)
    leaveSaved()
  }

  async function add() {
    const coop = await addPupil(form)
    if (coop.pupil.passedOnboarding) {
      Toast.success({ text: t('coach.invitation.account_with_email_exists_sent_invitation') })
    }
    // The pupil list's stored group is switched to sent invitations, the group that fits a pupil
    // just added.
    globalMMKV.set(MMKVKeys.COACH.PUPIL_LIST.ACTIVE_GROUP, TrainerInvitationStatus.InvitationSent)
    // This has to be read before `leaveSaved`, which may take the form from the front. The details
    // open only if the coach was still looking at the form.
    const isInFront = isShown()
    leaveSaved()
    if (isInFront) PupilActions.openDetails(coop)
  }

  function save() {
    const found = findFormProblem(form, edited)
    if (found) return setProblem({ ...found, text: t(found.text) })
    // Failures are caught inside the submitted work, so `submit` sees it end normally either way.
    submit(() => (edited ? update(edited) : add()).catch(showFailure))
  }

  const fields = { form, problem, onChange: change }
  useHeader({
    headerLeft: () => <Header.Close />,
    headerRight: () => <Header.Save loading={isBusy} onPress={save} />,
  })

  return (
    <ScreenScrollView keyboardDismissMode={dismissOnDrag}>
      <PupilFields {...fields} isLocked={!!edited?.pupil.passedOnboarding} />
      <CoachFields {...fields} />
    </ScreenScrollView>
  )
}

/** A pupil who was invited by account has no name of the coach's choosing, and the form needs one. */
const formOf = (coop: CooperationDto): PupilFormData => ({
  ...mapTrainerPupilDtoToFormData(coop),
  pupilName: PupilUtils.getPupilName(coop),
})

/**
 * Expected failures come first: a relation that has ended, and an account that is already invited,
 * get messages of their own. Only what is left goes to the error reporter, with a general message.
 */
async function showFailure(failure: unknown) {
  if (isGone(failure)) return reportFailure(failure)
  if ((await refusalOf(failure))?.code === 'already_exists') {
    return Toast.error({ text: i18n.t('coach.invitation.account_already_invited') })
  }
  errorReporter.capture(failure)
  Toast.error({ text: i18n.t('toast.something_went_wrong') })
}
