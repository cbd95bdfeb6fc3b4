/*
 * Draws one coaching relation as a list row: a photo, the name and those facts that apply, wrapped
 * in a context menu. With a press handler the row is touchable and carries a mark while the
 * details route names its pupil; without one it is a plain view with an ellipsis button for the
 * menu. Both forms share the same inner content, which combines the relation with the pupil's last
 * workout from the log store.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { type CooperationDto, TrainerInvitationStatus } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { quoted } from '#/localization/lineStart'
import { useTimeAgo } from '#/localization/useTimeAgo'
import { PupilDetailsNavigator } from '#/navigation/navigator'
import { usePaneMark } from '#/navigation/usePaneMark'
import { PupilUtils } from '#/state/coach/pupilUtils'
import { endOf, pupilLastWorkoutSelector, usePupilWorkoutLog } from '#/state/coach/pupilWorkoutLog'
import { contextMenuLongPressFix, EllipsisButton, Spacing, Tag, Text, ThemedTouchable } from '#/ui'
import { ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'
import { PupilRowContextMenu } from '../PupilRowContextMenu'

interface Props {
  cooperation: CooperationDto
  /**
   * Left out, the row cannot be pressed and shows a menu button instead.
   */
  onPress?: (cooperation: CooperationDto) => void
}

/**
 * The memo compares both props by identity, so a handler created anew on each render would defeat
 * it. The hooks inside still redraw the row on their own.
 */
export const PupilRow = memo(function PupilRow({ cooperation, onPress }: Props) {
  // Ids are compared rather than objects, so a relation that was fetched again keeps its mark. The
  // mark is a style, so `mark && true` turns it into the plain true that aria-current needs.
  const mark = usePaneMark(
    PupilDetailsNavigator,
    'PupilDetails',
    ({ pupilId }) => pupilId === cooperation.pupilId,
  )
  return (
    <PupilRowContextMenu trainerPupil={cooperation}>
      {onPress ? (
        <ThemedTouchable
          {...contextMenuLongPressFix}
          testID="pupil-row"
          onPress={() => onPress(cooperation)}
          aria-current={mark && true}
          style={[styles.row, mark]}
        >
          <Pupil coop={cooperation} />
        </ThemedTouchable>
      ) : (
        <View testID="pupil-row" style={styles.row}>
          <Pupil coop={cooperation} />
          {/* A row that can't be pressed can't be focused either: a keyboard needs this. */}
          <PupilRowContextMenu trainerPupil={cooperation} dropdownMenuMode style={styles.more}>
            <EllipsisButton />
          </PupilRowContextMenu>
        </View>
      )}
    </PupilRowContextMenu>
  )
})

/**
 * Returns a fragment so that the photo and the text column become direct children of the row,
 * touchable or plain, whose flex style sets them side by side.
 */
function Pupil({ coop }: { coop: CooperationDto }) {
  const { t, moment } = useLocalize()
  const { pupil, invitationStatus, invitedAt, contactDate, paymentDate, notes } = coop
  // The log may hold no workout of this pupil, and then the line about it is left out.
  const lastWorkout = usePupilWorkoutLog(pupilLastWorkoutSelector(pupil.id))
  // The invitation date shows while an invitation is unanswered or after it was declined. Once
  // accepted, or when the request came from the pupil, it is dropped.
  const wasInvited =
    invitationStatus === TrainerInvitationStatus.InvitationSent ||
    invitationStatus === TrainerInvitationStatus.InvitationDeclined

  // The contact date is given with its time of day ('LLL'), the other two dates as days only
  // ('LL'). The ternaries end in null because with `&&` an empty string would itself become a
  // child of the view, where React Native expects no bare text.
  return (
    <>
      <ProfilePhotoBase size="m" image={pupil.profilePhoto} role={pupil.role} />
      <View style={styles.texts}>
        <View style={styles.title}>
          <Text variant="subhead" weight="600" numberOfLines={2} style={styles.name}>
            {PupilUtils.getPupilName(coop)}
          </Text>
          {!pupil.passedOnboarding && (
            <Tag.Rounded color="primary">{t('coach.pupils.unregistered')}</Tag.Rounded>
          )}
        </View>
        {lastWorkout && PupilUtils.shouldShowLastWorkout(coop) && (
          <LastWorkout endedAt={endOf(lastWorkout)} />
        )}
        {PupilUtils.shouldShowEmail(coop) && <Text variant="footnote">{pupil.email}</Text>}
        {PupilUtils.shouldShowPhoneNumber(coop) && (
          <Text variant="footnote">{quoted(pupil.phoneNumber ?? '')}</Text>
        )}
        {wasInvited && (
          <Fact label={t('coach.pupils.invited_at')} value={moment(invitedAt).format('LL')} />
        )}
        {contactDate ? (
          <Fact
            label={t('coach.new_pupil.contact_date')}
            value={moment(contactDate).format('LLL')}
          />
        ) : null}
        {paymentDate ? (
          <Fact
            label={t('coach.new_pupil.payment_date')}
            value={moment(paymentDate).format('LL')}
          />
        ) : null}
        {notes ? (
          <Text variant="footnote" color="inactive" numberOfLines={3} style={styles.notes}>
            {notes}
          </Text>
        ) : null}
      </View>
    </>
  )
}

/**
 * A component of its own, so that useTimeAgo runs just for rows with a workout to show: Pupil
 * could not call a hook conditionally.
 */
function LastWorkout({ endedAt }: { endedAt: number }) {
  const { t } = useLocalize()
  return <Fact label={t('coach.pupils.last_workout')} value={useTimeAgo(endedAt)} />
}

const Fact = ({ label, value }: { label: string; value: string }) => (
  <Text variant="footnote" color="inactive">
    {labelled(label, value)}
  </Text>
)

/**
 * The name takes the width that the tag leaves, so a long one wraps to its second line instead of
 * pushing the tag out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: Spacing.Horizontal,
  },
  texts: { flex: 1, alignSelf: 'center', gap: 2 },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Base },
  name: { flex: 1 },
  notes: { fontStyle: 'italic' },
  more: { marginTop: 16 },
})
