/*
 * Checks which typed values keep a pupil from being saved, and what a form sends to the backend.
 * The cases lay their own fields over one valid form, so that a single field decides the outcome.
 */
import { expect, it } from 'vitest'
import { findFormProblem, toPupilCommand } from './pupilForm'
import { testRelation } from './testRelation'

const form = { pupilName: 'Ann', email: 'ann@example.com' }

// "1,200" fails because three digits at the end after a separator look like thousands; "1200.50"
// has two there and passes.
it.each([
  [{ email: 'ann+gym@example.fitness' }, undefined],
  [{ price: '12,5', height: ',' }, undefined],
  [{ pupilName: '' }, 'display_name_is_required'],
  [{ email: '' }, 'email_address_is_required'],
  [{ email: ' ann@example.com' }, 'email_address_is_invalid'],
  [{ email: 'ann@example' }, 'email_address_is_invalid'],
  [{ height: '1,8,0' }, 'height_is_invalid'],
  [{ price: '50 €' }, 'price_is_invalid'],
  [{ price: 'Infinity' }, 'price_is_invalid'],
  [{ price: '1,200' }, 'price_is_invalid'],
  [{ price: '1.200 ' }, 'price_is_invalid'],
  [{ price: '1200.50' }, undefined],
])('a new pupil with %o: %s', (fields, problem) => {
  // The first key of a row names the field that must be reported; a row without a problem expects
  // undefined.
  expect(findFormProblem({ ...form, ...fields })).toEqual(
    problem && { field: Object.keys(fields)[0], text: `common.validation.${problem}` },
  )
})

it('asks for no address when a pupil is edited', () => {
  expect(findFormProblem({ pupilName: 'Ann' }, testRelation('ann'))).toBeUndefined()
})

it("sends emptied notes, and leaves a registered pupil's own details out", () => {
  const typed = { ...form, phoneNumber: '123', height: '170', notes: ' ', injuriesAndPosture: '' }
  // toEqual passes over undefined keys, so the address that is set to undefined counts as left
  // out.
  expect(toPupilCommand(typed, { passedOnboarding: true })).toEqual({
    trainerPupilInfo: { pupilName: 'Ann', notes: '', injuriesAndPostureDefects: '' },
  })
  expect(toPupilCommand(typed, { passedOnboarding: false })).toMatchObject({
    trainerPupilInfo: { email: form.email },
    userInfo: { phoneNumber: '123', height: 170 },
  })
})
