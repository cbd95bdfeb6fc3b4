import type { OnboardingUserInfo, SocialProvider } from '#/api/generated/account'
import type { UpdateTrainerPupilInfoCommand } from '#/api/generated/coaching'
import type { Wire } from '#/api/runtime/json'
import { type Account, saveAccount } from '../../context/account'
import type { Context } from '../../context/context'
import { createAccount, withAnswers } from '../account/accounts'
import type { Relation } from './relations'

interface PupilForm {
  email: string
  userInfo?: Wire<OnboardingUserInfo> | null
}

/** An account without a login. Nobody else hears of it until the pupil registers. */
export function createPupil(context: Context, id: string, form: PupilForm): Account {
  const provider: SocialProvider = 'GOOGLE'
  const account = createAccount(context, { id, email: form.email, provider })
  return changePupil(context, account, form)
}

/** The form comes whole: what is missing in it, the coach has emptied. */
export function changePupil(
  context: Context,
  pupil: Account,
  { email, userInfo }: PupilForm,
): Account {
  const emptied = {
    dateBirth: null,
    height: undefined,
    phoneNumber: undefined,
    advancementLevel: undefined,
    preferredWorkout: undefined,
  }
  const changed = userInfo ? withAnswers({ ...pupil, ...emptied }, userInfo) : pupil
  return saveAccount(context, { ...changed, email })
}

/** The relation with what the coach keeps about the pupil; what is left out is cleared. */
export function withCoachInfo(
  relation: Relation,
  info: Wire<UpdateTrainerPupilInfoCommand> | null | undefined,
): Relation {
  if (!info) return relation
  const { pupilName, price, contactDate, paymentDate, notes } = info
  const injuries = info.injuriesAndPostureDefects
  return { ...relation, pupilName, price, contactDate, paymentDate, notes, injuries }
}

/** Whether the coach has written down more of the pupil than a name, be it with a plan. */
export function hasCoachInfo({ database }: Context, relation: Relation): boolean {
  const { id, price, contactDate, paymentDate, notes, injuries } = relation
  const withPlans = database.value<string>`SELECT notes FROM assignments
    WHERE relationId = ${id} AND notes <> ''`
  return [price, contactDate, paymentDate, notes, injuries, withPlans].some(
    (kept) => (kept ?? '') !== '',
  )
}
