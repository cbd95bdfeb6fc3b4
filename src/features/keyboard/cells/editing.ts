import { normalizeTempoValue, normalizeWeightRepsValue } from '#/workout/arithmetic/keypad'
import { readNumber } from '#/workout/arithmetic/numbers'
import {
  addDigitToMaskInput,
  MMSSToMillis,
  millisToMMSS,
  removeDigitFromMaskInput,
  type TimeMask,
} from '#/workout/arithmetic/timeMask'
import { isDigit, isDuration, type KeyboardType, type KeyPress } from '../types'

/** What a cell holds while it has the focus. */
export interface Draft {
  text: string | null
  /** A duration as it was typed, which may read 01:75. */
  mask?: string
}

export interface ValueRules {
  keyboardType: KeyboardType
  /** Where the step keys start in an empty cell, and what an empty duration shows. */
  initialValue?: string | null
  /** The step of minus and plus. A function is asked at each press. */
  incrementBy?: number | (() => number)
  maxLength?: number
  format?: TimeMask
}

/** The draft after a key; nothing when the key is refused or is not about the value. */
export function editValue(draft: Draft, press: KeyPress, rules: ValueRules): Draft | undefined {
  const { key } = press
  if (press.key === 'time') return { text: String(press.millis) }
  if (key === 'increment' || key === 'decrement') return step(draft, key === 'increment', rules)
  // Efforts and bands are chosen on selectors.
  if (rules.keyboardType === 'rpe' || rules.keyboardType === 'band') return undefined
  if (key === 'Delete') return { text: null }
  if (isDuration(rules.keyboardType)) return editDuration(draft, key, rules.format)
  if (key === 'Backspace') return shorten(draft)
  // A hardware keyboard has a point for repetitions, too.
  const isCount = rules.keyboardType !== 'numeric' && rules.incrementBy === 1
  if (!isDigit(key) && (key !== '.' || isCount)) return undefined
  return ifChanged(draft, normalizeWeightRepsValue(draft.text, key, rules.maxLength))
}

export function editTempo(draft: Draft, { key }: KeyPress): Draft | undefined {
  if (key === 'Backspace') return shorten(draft)
  if (key === 'Delete') return { text: null }
  if (!isDigit(key) && key !== '.' && key !== 'X') return undefined
  return ifChanged(draft, normalizeTempoValue(draft.text, key))
}

/**
 * An owner may hand back what was typed in another spelling: "62." pounds, stored in kilograms,
 * return as "62". Taking that over would swallow the point.
 */
export function followOwner(draft: Draft, value: string | null): Draft {
  const isEcho = draft.text && value ? Number(draft.text) === Number(value) : draft.text === value
  return isEcho ? draft : { text: value }
}

const shorten = ({ text }: Draft) => ({ text: text?.slice(0, -1) || null })

const ifChanged = (draft: Draft, text: string) =>
  text === (draft.text ?? '') ? undefined : { text }

function editDuration(draft: Draft, key: string, format?: TimeMask): Draft | undefined {
  if (!isDigit(key) && key !== 'Backspace') return undefined
  const before = draft.mask ?? millisToMMSS(draft.text, format)
  const mask = isDigit(key)
    ? addDigitToMaskInput(before, key, format)
    : removeDigitFromMaskInput(before, format)
  const millis = MMSSToMillis(mask)
  if (millis === 0) return draft.text === null ? undefined : { text: null }
  return mask === before ? undefined : { text: String(millis), mask }
}

function step({ text }: Draft, isUp: boolean, { incrementBy, initialValue }: ValueRules) {
  const size = typeof incrementBy === 'function' ? incrementBy() : incrementBy
  if (!size) return undefined
  const sum = (readNumber(text || initialValue) || 0) + (isUp ? size : -size)
  // Without `toFixed`, 1.005 would round down: it is a hair less in binary.
  return { text: String(Math.max(0, Math.round(Number((sum * 100).toFixed(6))) / 100)) }
}
