/*
 * Wraps a pupil's row or page in a context menu. Every possible action is built up front under its
 * entry name, and `pupilMenuEntries` then picks which of them appear and in what order. The same
 * menu serves the details screen and other places, so actions that open a form or remove the pupil
 * first check where they are. Archiving and deleting ask for confirmation.
 */
import { useRoute } from '@react-navigation/native'
import type { PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { CooperationDto } from '#/api'
import { PupilActions } from '#/features/coach/pupilActions'
import { useLocalize } from '#/localization/LocalizationContext'
import { PupilDetailsNavigator } from '#/navigation/navigator'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Links } from '#/services/links'
import { usePupilStore } from '#/state/coach/pupilStore'
import { PupilUtils } from '#/state/coach/pupilUtils'
import { type ContextMenuAction, WrappedContextMenu } from '#/ui'
import { toDialledNumber } from '#/utils/texts'
import { WorkoutActions } from '#/workout/actions'
import { pupilWorkouts } from '#/workout/state/unfinishedWorkouts'
import { formStack } from './formStack'
import { type PupilMenuEntry, pupilMenuEntries } from './pupilMenu'

interface Props extends PropsWithChildren {
  trainerPupil?: CooperationDto
  dropdownMenuMode?: boolean
  style?: StyleProp<ViewStyle>
}

export function PupilRowContextMenu({ trainerPupil: coop, children, ...menu }: Props) {
  const { t, moment } = useLocalize()
  const navigation = useStackNavigation()
  const isInDetails = useRoute().name === 'PupilDetails'
  // Comes after the hooks, so that their order stays the same when the relation appears later.
  // Until then the children are shown without a menu.
  if (!coop) return children

  // `id` belongs to the cooperation and `pupilId` to the person, and they are not interchangeable:
  // resending an invitation takes the first, archiving and deleting take the second, and the edit
  // form wants both.
  const { id, pupil, pupilId, archivedAt } = coop
  const name = PupilUtils.getPupilName(coop)
  const phoneNumber = pupil.phoneNumber ?? ''
  // Read without subscribing: the store is needed only for its actions, so its changes need not
  // render the row again.
  const store = usePupilStore.getState()
  // On the details screen, forms open on the stack already at hand; elsewhere `formStack` supplies
  // one for this pupil. It is a function so that this happens on press and not at every render.
  const forms = () => (isInDetails ? navigation : formStack(pupilId, navigation))

  // Leaves the pupil's page before deleting, so that it isn't left open for someone who is gone.
  // The details screen goes back if it can. Otherwise, if the details navigator has this very
  // pupil chosen, it is set to the placeholder; another pupil's page is left alone.
  function deletePupil() {
    const beside = PupilDetailsNavigator.chosen.getState().route?.params
    if (isInDetails && navigation.canGoBack()) navigation.goBack()
    else if (beside && 'pupilId' in beside && beside.pupilId === pupilId) {
      PupilDetailsNavigator.show({ name: 'Placeholder' })
    }
    // The unfinished workouts are dropped only once the deletion has succeeded. A failed one goes
    // to `reportFailure` instead and leaves them in place.
    return store.deletePupilAsync(pupilId).then(() => pupilWorkouts.drop(pupilId), reportFailure)
  }

  // Keyed by `PupilMenuEntry`, so a new entry doesn't compile until it has an action here.
  const actions: Record<PupilMenuEntry, ContextMenuAction> = {
    link: {
      title: t('coach.invitation.generate_register_link'),
      systemIcon: 'link',
      onPress: () => PupilActions.generateTrainerInvitationLink(coop),
    },
    inviteAgain: {
      title: t('common.button.invite_again'),
      systemIcon: 'envelope.badge',
      onPress: () => store.resendInvitationAsync(id).catch(reportFailure),
    },
    call: {
      title: t('common.button.call'),
      subtitle: phoneNumber,
      systemIcon: 'phone',
      onPress: () => Links.callNumber(toDialledNumber(phoneNumber)).catch(reportFailure),
    },
    sms: {
      title: t('common.button.sms'),
      systemIcon: 'message',
      onPress: () => Links.sms(toDialledNumber(phoneNumber)).catch(reportFailure),
    },
    chat: {
      title: t('messages.chat.sendMessage'),
      systemIcon: 'message',
      onPress: () => PupilActions.openChat(coop),
    },
    restore: {
      title: t('common.button.restore'),
      systemIcon: 'archivebox',
      onPress: () => PupilActions.restorePupil(pupilId),
    },
    assignPlan: {
      title: t('coach.plan.assign_plan'),
      systemIcon: 'plus',
      onPress: () => PupilActions.assignPlan(coop, forms()),
    },
    addWorkout: {
      title: t('workout_blocks.add_workout'),
      systemIcon: 'plus',
      onPress: () => WorkoutActions.startPupilWorkout({ pupil }),
    },
    addWeight: {
      title: t('bodyweight.add_bodyweight_measurement'),
      systemIcon: 'plus',
      onPress: () => forms().navigate('PupilAddWeight', { pupilId }),
    },
    edit: {
      title: t('common.button.edit'),
      systemIcon: 'pencil',
      onPress: () => forms().navigate('NewPupil', { pupilRelationId: id, pupilId }),
    },
    delete: {
      title: t('common.button.delete'),
      systemIcon: 'trash',
      destructive: true,
      // Nothing is deleted on the press itself; `deletePupil` runs from the dialog's confirmation.
      onPress: () =>
        confirmDestructive({
          title: t('coach.pupils.delete_pupil_title'),
          message: `${name}\n\n${t('coach.pupils.delete_pupil_description')}`,
          button: t('common.button.delete'),
          onConfirm: deletePupil,
        }),
    },
    archive: {
      title: t('common.button.archive'),
      systemIcon: 'archivebox',
      destructive: true,
      onPress: () =>
        confirmDestructive({
          title: t('coach.pupils.archive_pupil_description'),
          message: name,
          button: t('common.button.archive'),
          onConfirm: () => store.archivePupilAsync(pupilId).catch(reportFailure),
        }),
    },
  }

  // Without `archivedAt` this is falsy, and the menu gets no title.
  const date = archivedAt && moment(archivedAt).format('lll')
  return (
    <WrappedContextMenu
      {...menu}
      title={date ? t('common.archived_at_date', { date }) : undefined}
      actions={pupilMenuEntries(coop).map((entry) => actions[entry])}
    >
      {children}
    </WrappedContextMenu>
  )
}
