import type { CooperationDto } from '#/api'
import { GoneError } from '#/services/feedback/reportFailure'
import { toPupilCommand } from '#/state/coach/pupilForm'
import { presentRelation, usePupilStore } from '#/state/coach/pupilStore'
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
    const relation = presentRelation(coops, edited)
    if (!relation) throw new GoneError('The relation has ended.')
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
