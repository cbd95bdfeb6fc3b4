/*
 * Checks groupPlans by writing each group as one line of text, which fixes the order of the
 * groups, their plans and the empty folders that remain.
 */
import { expect, it } from 'vitest'
import type { WorkoutProgramDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { plan } from '../../../../server/testing/fixtures'
import { groupPlans } from './planGroups'

const planIn = (workoutProgramFolderId: string, id: string) =>
  ({ ...plan({ name: { en: id }, workoutProgramFolderId }), id }) as WorkoutProgramDto

const folders = ['Empty', 'Power'].map((name) => ({ id: name, name }))
/**
 * No folder "Deleted" exists, so Cardio must turn up among the plans without one.
 */
const plans = [planIn('Power', 'Heavy Squat'), planIn('Deleted', 'Cardio')]
const NONE = i18n.t('folder.no_folder')

// Two spaces find every plan but are not the empty query, so the empty folder goes. "Power" finds
// nothing, because folder names are not searched.
it.each([
  { query: '', groups: [`${NONE}: Cardio`, 'Empty: ', 'Power: Heavy Squat'] },
  { query: '  ', groups: [`${NONE}: Cardio`, 'Power: Heavy Squat'] },
  { query: ' sQU', groups: ['Power: Heavy Squat'] },
  { query: 'Power', groups: [] },
])('groups the plans that "$query" finds', ({ query, groups }) => {
  const found = groupPlans({ plans, folders }, query)
  const lines = found.map(({ name, workoutPlans }) => `${name}: ${workoutPlans.map((p) => p.id)}`)
  expect(lines).toEqual(groups)
})
