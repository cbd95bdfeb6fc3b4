/*
 * Chooses the keys and the handler for the intensity cell, and translates between the scale of the
 * plan and that of the keys.
 */
import type { ProgramLoadIndicator } from '#/api'
import type { WorkoutInputProps } from '#/features/keyboard/cells/WorkoutInput'
import { intensityScaleUtils } from '#/workout/arithmetic/intensityScales'
import { readNumber } from '#/workout/arithmetic/numbers'

const { getRIRFromRPE, getRPEFromRIR } = intensityScaleUtils

/** The keys for an effort speak RPE, whatever they show. A plan stores it on its own scale. */
export function intensityEntry(
  indicator: ProgramLoadIndicator,
  intensity: string | undefined,
  onChange: (intensity: string | undefined) => void,
): Pick<WorkoutInputProps, 'keyboardType'> & Partial<WorkoutInputProps> {
  // A percentage is passed on as typed; only null becomes undefined.
  if (indicator === 'ONE_RM') {
    const onChangeValue = (text: string | null) => onChange(text ?? undefined)
    return { keyboardType: 'number-pad', incrementBy: 2.5, maxLength: 6, onChangeValue }
  }
  // Whatever is neither `ONE_RM` nor `RIR` is taken as RPE.
  const isRIR = indicator === 'RIR'
  const stored = intensity ? readNumber(intensity) : null
  return {
    keyboardType: 'rpe',
    type: isRIR ? 'rir' : 'rpe',
    rpe: isRIR ? getRPEFromRIR(stored) : stored,
    // Converts back before storing; a missing result clears the field.
    onRPEChange: (rpe) => onChange((isRIR ? getRIRFromRPE(rpe) : rpe)?.toString()),
  }
}
