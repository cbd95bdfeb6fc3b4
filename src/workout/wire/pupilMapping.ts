/*
 * Carries what a coach notes about a pupil from the API into a form and from the form into a
 * command. The form holds amounts as text and dates as Date objects, and a missing value is
 * undefined there. A relation becomes a command by passing through the form, so both sources
 * follow the same rules.
 */
import type { AdvancementLevel, CooperationDto, CreatePupilCommand, WorkoutType } from '#/api'
import { readBirthday, writeBirthday } from '#/utils/birthdays'
import { readNumber } from '../arithmetic/numbers'

type Optional<T> = T | null | undefined

export interface PupilFormData {
  id?: string
  pupilName?: string
  email?: string
  phoneNumber?: string
  dateBirth?: Date
  height?: string
  advancementLevel?: AdvancementLevel
  preferredTraining?: WorkoutType
  price?: string
  contactDate?: Date
  paymentDate?: Date
  injuriesAndPosture?: string
  notes?: string
}

/**
 * Null from the API becomes undefined. Amounts become text, so a height of 181.5 is '181.5', and a
 * 0 is kept as '0'.
 */
export function mapTrainerPupilDtoToFormData(relation: CooperationDto): PupilFormData {
  const { pupil } = relation
  return {
    id: relation.id,
    pupilName: relation.pupilName ?? undefined,
    email: pupil.email ?? undefined,
    phoneNumber: pupil.phoneNumber ?? undefined,
    dateBirth: pupil.dateBirth ? readBirthday(pupil.dateBirth) : undefined,
    height: pupil.height?.toString(),
    advancementLevel: pupil.advancementLevel ?? undefined,
    preferredTraining: pupil.preferredWorkout ?? undefined,
    price: relation.price?.toString(),
    contactDate: readDate(relation.contactDate),
    paymentDate: readDate(relation.paymentDate),
    injuriesAndPosture: relation.injuries ?? undefined,
    notes: relation.notes ?? undefined,
  }
}

/**
 * Notes are trimmed, and blank ones are sent as an empty text, whereas a blank height or price
 * becomes undefined.
 */
export function mapPupilFormToCreateCommand(form: PupilFormData): CreatePupilCommand {
  return {
    trainerPupilInfo: {
      email: form.email,
      pupilName: form.pupilName,
      injuriesAndPostureDefects: form.injuriesAndPosture?.trim(),
      notes: form.notes?.trim(),
      price: readAmount(form.price),
      contactDate: form.contactDate,
      paymentDate: form.paymentDate,
    },
    userInfo: {
      phoneNumber: form.phoneNumber,
      height: readAmount(form.height),
      preferedWorkout: form.preferredTraining,
      workoutLevel: form.advancementLevel,
      dateBirth: form.dateBirth && writeBirthday(form.dateBirth),
    },
  }
}

export function mapPupilDtoToCreateCommand(relation: CooperationDto): CreatePupilCommand {
  return mapPupilFormToCreateCommand(mapTrainerPupilDtoToFormData(relation))
}

/**
 * An empty text gives undefined as well, where `new Date` would make an invalid date.
 */
const readDate = (date: Optional<string>) => (date ? new Date(date) : undefined)

/**
 * Nothing, blanks or a single comma mean that no amount was given. Anything else goes to
 * `readNumber`, so '0' stays an amount.
 */
const readAmount = (text: Optional<string>) =>
  /^\s*,?\s*$/.test(text ?? '') ? undefined : readNumber(text)
