import { toPupilCommand } from '#/state/coach/pupilForm'
import { pupilRelationSelector, usePupilStore } from '#/state/coach/pupilStore'
import { mapTrainerPupilDtoToFormData, type PupilFormData } from '#/workout/wire/pupilMapping'

let lastUpdate: Promise<unknown> = Promise.resolve()

/**
 * Each update carries the whole relation, so it waits for the one before and fetches the relation
 * only then. Otherwise it would bring back what that one, or another device, has changed.
 */
export function updateRelation(pupilId: string, changes: PupilFormData) {
  async function send() {
    const store = usePupilStore.getState()
    const coops = await store.fetchPupilsAsync()
    const relation = pupilRelationSelector(pupilId)({ coops })
    if (!relation) throw new Error('Pupil not found')
    const form = { ...mapTrainerPupilDtoToFormData(relation), ...changes }
    await store.updatePupilAsync(pupilId, toPupilCommand(form, relation.pupil))
  }
  const update = lastUpdate.then(send, send)
  lastUpdate = update
  return update
}
