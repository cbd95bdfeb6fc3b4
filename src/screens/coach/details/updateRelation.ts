import type { CooperationDto } from '#/api'
import { toPupilCommand } from '#/state/coach/pupilForm'
import { usePupilStore } from '#/state/coach/pupilStore'
import { oneByOne } from '#/utils/oneByOne'
import { joinTexts } from '#/utils/texts'
import { mapTrainerPupilDtoToFormData, type PupilFormData } from '#/workout/wire/pupilMapping'

const inTurn = oneByOne()

/**
 * Each update carries the whole relation, so it waits for the last update and fetches the relation
 * only then, or it would undo what that update, or another device, has changed. It goes by the
 * relation's own identifier, as the pupil gets another one by registering. `edited` is the copy in
 * which the changes were made.
 */
export function updateRelation(edited: CooperationDto, changes: PupilFormData) {
  return inTurn(async () => {
    const store = usePupilStore.getState()
    const coops = await store.fetchPupilsAsync()
    const relation = coops.find(({ id }) => id === edited.id)
    if (!relation) throw new Error('Pupil not found')
    const base = mapTrainerPupilDtoToFormData(edited)
    const stored = mapTrainerPupilDtoToFormData(relation)
    const form = { ...stored, ...changes }
    for (const text of ['notes', 'injuriesAndPosture'] as const) {
      if (text in changes) {
        form[text] = joinTexts({ base: base[text], edit: changes[text], stored: stored[text] })
      }
    }
    await store.updatePupilAsync(relation.pupilId, toPupilCommand(form, relation.pupil))
  })
}
