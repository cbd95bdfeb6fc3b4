/*
 * Checks printing and converting between kilograms and pounds, including that texts stay texts and
 * that typed pounds survive being stored as kilograms.
 */
import { expect, it } from 'vitest'
import { units } from './units'

it('shows kilograms in the unit of the user', () => {
  expect(units.printUnits('LB', 80)).toBe('176.37 lb')
  expect(units.printUnits('KG', '12,5', false)).toBe('12.5')
  expect(units.printUnits('KG', 1234.5, true, 0, 'en')).toBe('1,235 kg')
  expect(units.printUnits('KG', 1234.5, true, 1, 'de')).toBe('1\u00a0234.5 kg')
  expect(units.printUnits('KG', null)).toBe('0 kg')
  // Charts add these up.
  expect(units.printRepMax('LB', 102.5)).toBe(226)
})

it('converts texts to texts and numbers to numbers', () => {
  expect(units.getKilos('KG', '80.123')).toBe('80.123')
  expect(units.getKilos('LB', 100)).toBe(45.4)
  expect(units.getKilos('LB', '100')).toBe('45.4')
  expect(units.getCurrentUnit('KG', '80.26')).toBe('80.3')
  expect(units.getCurrentUnit('LB', 80)).toBe(176.4)
})

it('gives back every typed pound', () => {
  // Quarters are exact in binary, so adding them up gathers no error and toBe can compare exactly.
  for (let pounds = 0.25; pounds < 1000; pounds += 0.25) {
    expect(units.kgToLb(units.lbToKg(pounds))).toBe(pounds)
  }
})
