import { toPupilCommand } from '#/state/coach/pupilForm'
import { usePupilStore } from '#/state/coach/pupilStore'
import { oneByOne } from '#/utils/oneByOne'
import { mapTrainerPupilDtoToFormData, type PupilFormData } from '#/workout/wire/pupilMapping'

const inTurn = oneByOne()

/**
 * Each update carries the whole relation, so it waits for the last update and fetches the relation
 * only then, or it would undo what that update, or another device, has changed. It goes by the
 * relation's own identifier, as the pupil gets another one by registering.
 */
export function updateRelation(relationId: string, changes: PupilFormData) {
  return inTurn(async () => {
    const store = usePupilStore.getState()
    const coops = await store.fetchPupilsAsync()
    const relation = coops.find(({ id }) => id === relationId)
    if (!relation) throw new Error('Pupil not found')
    const form = { ...mapTrainerPupilDtoToFormData(relation), ...changes }
    await store.updatePupilAsync(relation.pupilId, toPupilCommand(form, relation.pupil))
  })
}
