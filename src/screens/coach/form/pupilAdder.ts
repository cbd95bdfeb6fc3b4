import { Api } from '#/api'
import { toPupilCommand } from '#/state/coach/pupilForm'
import { usePupilStore } from '#/state/coach/pupilStore'
import { randomId } from '#/utils/ids'
import type { PupilFormData } from '#/workout/wire/pupilMapping'

/**
 * Gives one form its way to add a pupil: the account that has the address is invited, and without
 * one the pupil is created. It remembers whom it has invited, so that a second try goes on there.
 */
export function pupilAdder() {
  const key = randomId()
  const invitedByAddress = new Map<string, string>()

  async function inviteHolder(email: string) {
    // To a text with an at sign the backend answers with the holder of exactly that address.
    const [holder] = await Api.Profiles.profileSearchMatchGet(email)
    if (!holder) return undefined
    await usePupilStore.getState().invitePupilAsync(holder.id)
    invitedByAddress.set(email, holder.id)
    return holder.id
  }

  return async (form: PupilFormData) => {
    const { createPupilAsync, updatePupilAsync } = usePupilStore.getState()
    const { email = '' } = form
    const invitedId = invitedByAddress.get(email) ?? (await inviteHolder(email))
    if (!invitedId) return createPupilAsync(toPupilCommand(form), key)
    return updatePupilAsync(invitedId, toPupilCommand(form, { passedOnboarding: true }))
  }
}
