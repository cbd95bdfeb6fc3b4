import { useEffectEvent, useLayoutEffect } from 'react'
import { type CooperationDto, TrainerInvitationStatus } from '#/api'
import { MMKVKeys } from '#/services/storage/settings'
import { useStoredText } from '#/services/storage/useStored'
import { presentStatuses } from '#/state/coach/pupilList'

/** Which status the list of these sorted relations shows, and which others it offers. */
export function useActiveGroup(coops: CooperationDto[]) {
  const [activeGroup = TrainerInvitationStatus.InvitationAccepted, setActiveGroup] = useStoredText(
    MMKVKeys.COACH.PUPIL_LIST.ACTIVE_GROUP,
  )
  const present = presentStatuses(coops)
  const [firstPresent] = present
  const isEmptied = !present.some((status) => status === activeGroup)
  const hasPupils = coops.length > 0

  useLayoutEffect(() => {
    if (isEmptied) setActiveGroup(firstPresent)
  }, [isEmptied, firstPresent, setActiveGroup])

  // Follows the effect above, whose choice would replace this one.
  const showFirstPupil = useEffectEvent(() => setActiveGroup(coops[0]?.invitationStatus))
  useLayoutEffect(() => {
    if (hasPupils) showFirstPupil()
  }, [hasPupils])

  // Whoever has declined, or was not to be coached after all, must not pass for a pupil.
  const isNamed = present.length > 1 || firstPresent === TrainerInvitationStatus.InvitationDeclined
  return { activeGroup, setActiveGroup, groups: isNamed ? present : [] }
}
