/*
 * Guards the muscle tables against each other: the sizes summed up by group, the list offered by
 * the pickers, and the lookups from a muscle to its group and body part. A muscle that is added,
 * moved or resized shows up here as a changed sum, a missing entry or another group.
 */
import { expect, it } from 'vitest'
import { Muscle } from '#/api'
import { sum } from '#/utils/lists'
import { BodyPartSelections, BodySchema, GetBodyPart, GetMuscleGroup } from './muscleGroups'
import { FemaleVolumeSchema, MaleVolumeSchema } from './volumeSchemas'

// The sums follow the picker lists, so `SARTORIUS` counts among the adductors here: 4 × 2 + 1.5 =
// 9.5, and the quadriceps stay at 3 × 3.5 = 10.5.
it.each([
  { group: 'CHEST', male: 11, female: 8 },
  { group: 'BACK', male: 28, female: 23.1 },
  { group: 'TRICEPS', male: 9.5, female: 6.3 },
  { group: 'SHOULDERS', male: 6, female: 4.5 },
  { group: 'BICEPS', male: 3, female: 2.4 },
  { group: 'FOREARMS', male: 12, female: 8.5 },
  { group: 'QUADRICEPS', male: 10.5, female: 10.5 },
  { group: 'HAMSTRINGS', male: 6, female: 6 },
  { group: 'GLUTEUS', male: 23, female: 21 },
  { group: 'ADDUCTOR', male: 9.5, female: 9.5 },
  { group: 'CALVES', male: 45, female: 45 },
  { group: 'ABS', male: 10, female: 9.5 },
] as const)('weighs the muscles of $group', ({ group, male, female }) => {
  expect(sum(BodySchema[group], (muscle) => MaleVolumeSchema[muscle].power)).toBeCloseTo(male)
  expect(sum(BodySchema[group], (muscle) => FemaleVolumeSchema[muscle].power)).toBeCloseTo(female)
})

it('offers every muscle once, unselected, group by group', () => {
  expect(BodyPartSelections.map(({ muscleGroup }) => muscleGroup).join(' ')).toBe(
    'CHEST BACK TRICEPS SHOULDERS BICEPS FOREARMS QUADRICEPS HAMSTRINGS GLUTEUS ADDUCTOR CALVES ABS',
  )
  const offered = BodyPartSelections.flatMap(({ musclesSelection }) => musclesSelection)
  // Sorting both sides leaves the order within a group open, but a muscle that is missing or
  // listed twice makes the lists differ.
  expect(offered.map(({ muscle }) => muscle).sort()).toEqual(Object.values(Muscle).sort())
  expect(offered.every(({ involvement }) => involvement === null)).toBe(true)
})

// `SARTORIUS` differs from its picker row because its own entry comes last in the lookup map and
// overrides the adductor one. `GLUTEUS` is no part of `LEGS`, and an unknown name gives undefined
// instead of throwing.
it.each([
  { muscle: 'SARTORIUS', group: 'QUADRICEPS', bodyPart: 'LEGS' },
  { muscle: 'GRACILIS', group: 'ADDUCTOR', bodyPart: 'LEGS' },
  { muscle: 'CLAVES_TRIBIALIS', group: 'CALVES', bodyPart: 'LEGS' },
  { muscle: 'GLUTEUS_MEDIUS', group: 'GLUTEUS', bodyPart: 'GLUTEUS' },
  { muscle: 'ERECTOR_SPINAE', group: 'BACK', bodyPart: 'BACK' },
  { muscle: 'BRACHIORADIALIS', group: 'FOREARMS', bodyPart: 'FOREARMS' },
  { muscle: 'SPLENIUS', group: undefined, bodyPart: undefined },
])('counts $muscle as $group', ({ muscle, group, bodyPart }) => {
  expect(GetMuscleGroup(muscle)).toBe(group)
  expect(GetBodyPart(muscle)).toBe(bodyPart)
})
