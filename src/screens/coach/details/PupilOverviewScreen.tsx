/*
 * Shows the coach's own data about a pupil: the assigned plans, notes, injuries, and the dates of
 * contact and payment. Each editable row passes just its own field to `updateRelation`, which
 * merges it into the stored relation. The rows keep no state and show what the `relation` prop
 * holds. A pupil who has not passed onboarding also gets a row at the top that generates a
 * registration link.
 */
import type { CooperationDto } from '#/api'
import { PupilActions } from '#/features/coach/pupilActions'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { Consts } from '#/services/constants'
import { reportFailure } from '#/services/feedback/reportFailure'
import { useProfilesStore } from '#/state/profiles/profileStore'
import { type IconSpec, ScreenScrollView, SectionSpacer } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { AssignedPlanCarousel } from './AssignedPlanCarousel'
import { updateRelation } from './updateRelation'

/** What the coach keeps about a pupil. */
export function PupilOverviewScreen({ relation }: { relation: CooperationDto }) {
  const { t } = useLocalize()
  const { pupilId } = relation
  // Pulling down fetches the pupil's profile; the relation comes from the parent and is not
  // fetched here.
  const refresh = () => useProfilesStore.getState().fetchProfileAsync(pupilId)

  return (
    <ScreenScrollView refreshControl={<PullToRefresh onRefresh={refresh} />}>
      <SectionSpacer />
      {!relation.pupil.passedOnboarding && (
        <Row.Group
          variant="primary"
          footerTitle={t('coach.pupils.invite', { appName: Consts.appName })}
        >
          <Row.Button
            icon={{ type: 'MaterialCommunityIcons', name: 'link-plus' }}
            title={t('coach.invitation.generate_register_link')}
            onPress={() => PupilActions.generateTrainerInvitationLink(relation)}
          />
        </Row.Group>
      )}
      <AssignedPlanCarousel relation={relation} />
      <Row.Group>
        <NotesRow
          icon={{ type: 'MaterialCommunityIcons', name: 'note-text-outline' }}
          title={t('coach.new_pupil.notes')}
          value={relation.notes}
          onChange={(notes) => updateRelation(relation, { notes })}
        />
      </Row.Group>
      <Row.Group>
        <NotesRow
          icon={{ type: 'MaterialCommunityIcons', name: 'account-injury-outline' }}
          title={t('coach.new_pupil.injuries_and_posture_defects')}
          value={relation.injuries}
          onChange={(injuriesAndPosture) => updateRelation(relation, { injuriesAndPosture })}
        />
      </Row.Group>
      <Row.Group>
        <DateRow
          icon={{ type: 'MaterialIcons', name: 'calendar-today' }}
          title={t('coach.new_pupil.contact_date')}
          value={relation.contactDate}
          onChange={(contactDate) => updateRelation(relation, { contactDate })}
        />
        <DateRow
          icon={{ type: 'MaterialIcons', name: 'payment' }}
          title={t('coach.new_pupil.payment_date')}
          value={relation.paymentDate}
          onChange={(paymentDate) => updateRelation(relation, { paymentDate })}
        />
      </Row.Group>
    </ScreenScrollView>
  )
}

/**
 * The stored value is text for both kinds of row, while `Value` is the type that the editor hands
 * back: a string for notes, a `Date` for dates. `onChange` returns a promise, so whoever calls it
 * has to deal with its failure.
 */
interface Field<Value> {
  icon: IconSpec
  title: string
  value?: string | null
  onChange(value: Value): Promise<void>
}

/**
 * The text is edited in the `Notes` modal, not in the row. The modal gets the stored text and an
 * `onSubmit` that returns the promise of the update, so a failure reaches the modal and is not
 * reported here. A submit without a text counts as an empty one.
 */
function NotesRow({ icon, title, value, onChange }: Field<string>) {
  const { t } = useLocalize()
  // An emptied text has to be sent: left out of the update, the old one would stay.
  const params = { title, notes: value || undefined, onSubmit: (text = '') => onChange(text) }
  return (
    <Row.Button
      icon={icon}
      headerTitle={title}
      title={value || t('workout.add_notes')}
      onPress={() => Navigation.navigate('Modal', { screen: 'Notes', params })}
    />
  )
}

/**
 * The date is sent when the picker closes, not at each turn of it, and closing without a date
 * sends nothing. Nobody awaits the update, so its failure is reported right here. With English
 * texts and the UTC zone, "2030-05-04T10:00:00Z" is displayed as "May 4, 2030 10:00 AM", and a
 * missing date as a dash.
 */
function DateRow({ value, onChange, ...row }: Field<Date>) {
  const { moment } = useLocalize()
  return (
    <Row.DatePicker
      {...row}
      hideArrow
      mode="datetime"
      minimumDate={new Date()}
      value={value ? new Date(value) : undefined}
      displayedValue={value ? moment(value).format('lll') : '-'}
      onClose={(date) => date && onChange(date).catch(reportFailure)}
    />
  )
}
