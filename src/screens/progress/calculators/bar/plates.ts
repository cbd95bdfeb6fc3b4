import type { WeightUnit } from '#/api'

export interface Plate {
  /** In the unit of its set, within which it names the plate. */
  weight: number
  units: string
  color: string
  /** In drawing units of 4.5 mm, as `thickness` and the sleeve. */
  height: number
  thickness: number
  isSmall: boolean
  /** Of the labels; white when absent. */
  fontColor?: string
}

export const FULL_HEIGHT = 100
export const SLEEVE_LENGTH = 90

// The colours and sizes of competition plates.
const RED = { color: '#d0232c' }
const BLUE = { color: '#1c5fc4' }
const YELLOW = { color: '#f2c118', fontColor: '#26262b' }
const GREEN = { color: '#1b8a43' }
const WHITE = { color: '#ececee', fontColor: '#26262b' }
const CHROME = { color: '#aeb3ba', fontColor: '#26262b' }

const setOf = (units: string, plates: Omit<Plate, 'units' | 'isSmall'>[]): Plate[] =>
  plates.map((plate) => ({ ...plate, units, isSmall: plate.height < FULL_HEIGHT }))

/** Heaviest first, which is the order in which the bar is loaded. */
export const kilogramPlates = setOf('KG', [
  { weight: 25, height: FULL_HEIGHT, thickness: 13, ...RED },
  { weight: 20, height: FULL_HEIGHT, thickness: 11, ...BLUE },
  { weight: 15, height: FULL_HEIGHT, thickness: 9, ...YELLOW },
  { weight: 10, height: FULL_HEIGHT, thickness: 7.5, ...GREEN },
  { weight: 5, height: 51, thickness: 6, ...WHITE },
  { weight: 2.5, height: 47, thickness: 4, ...RED },
  { weight: 1.25, height: 36, thickness: 3, ...CHROME },
  { weight: 0.5, height: 30, thickness: 2.5, ...WHITE },
  { weight: 0.25, height: 25, thickness: 1.5, ...CHROME },
])

const poundPlates = setOf('LB', [
  { weight: 55, height: FULL_HEIGHT, thickness: 13, ...RED },
  { weight: 45, height: FULL_HEIGHT, thickness: 11, ...BLUE },
  { weight: 35, height: FULL_HEIGHT, thickness: 9, ...YELLOW },
  { weight: 25, height: FULL_HEIGHT, thickness: 7.5, ...GREEN },
  { weight: 10, height: 51, thickness: 6, ...WHITE },
  { weight: 5, height: 42, thickness: 4, ...BLUE },
  { weight: 2.5, height: 36, thickness: 3, ...GREEN },
  { weight: 1.25, height: 30, thickness: 2.5, ...WHITE },
])

export const getPlates = (unit: WeightUnit) => (unit === 'KG' ? kilogramPlates : poundPlates)

export const standardBar = (unit: WeightUnit) => (unit === 'KG' ? 20 : 44)
