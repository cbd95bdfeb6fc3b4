import type { CooperationDto, PupilDto, UpdatePupilCommand } from '#/api'
import type { TextKey } from '#/localization/translate'
import { mapPupilFormToCreateCommand, type PupilFormData } from '#/workout/wire/pupilMapping'

const ADDRESS = /^[\w.+-]+@([\w-]+\.)+[\w-]{2,}$/

export interface FormProblem {
  field: 'pupilName' | 'email' | 'height' | 'price'
  text: TextKey
}

/** What keeps the form from being saved. Only a new pupil needs an address. */
export function findFormProblem(
  form: PupilFormData,
  edited?: CooperationDto,
): FormProblem | undefined {
  const problem = (field: FormProblem['field'], text: TextKey) => ({ field, text })
  if (!form.pupilName) return problem('pupilName', 'common.validation.display_name_is_required')
  if (!edited) {
    if (!form.email) return problem('email', 'common.validation.email_address_is_required')
    if (!ADDRESS.test(form.email)) {
      return problem('email', 'common.validation.email_address_is_invalid')
    }
  }
  const { userInfo, trainerPupilInfo } = toPupilCommand(form, edited?.pupil)
  if (!isAmount(userInfo?.height)) return problem('height', 'common.validation.height_is_invalid')
  if (!isAmount(trainerPupilInfo?.price) || hasThousands(form.price)) {
    return problem('price', 'common.validation.price_is_invalid')
  }
  return undefined
}

/** The details of a pupil who has registered are the pupil's own, and stay out. */
export function toPupilCommand(
  form: PupilFormData,
  pupil?: Pick<PupilDto, 'passedOnboarding'>,
): UpdatePupilCommand {
  const command = mapPupilFormToCreateCommand(form)
  if (!pupil?.passedOnboarding) return command
  return { trainerPupilInfo: { ...command.trainerPupilInfo, email: undefined } }
}

const isAmount = (amount?: number | null) => Number.isFinite(amount ?? 0)

/** "1,200" and "1.200" would be read as little more than 1. */
const hasThousands = (typed = '') => /[.,]\d{3}\s*$/.test(typed)
