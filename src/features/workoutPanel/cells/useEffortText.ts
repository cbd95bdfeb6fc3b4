import { rpeEmoji } from '#/features/keyboard/selectors/rpeEmoji'
import { useIntensityScale, useWorkoutFlag } from '#/state/preferences/workoutFlags'
import { intensityScaleUtils } from '#/workout/arithmetic/intensityScales'

/** An RPE as the user wants to read it. The prefix stands before numbers only. */
export function useEffortText(rpe: number | null | undefined, prefix = '@'): string | null {
  const scale = useIntensityScale()
  const asEmoji = useWorkoutFlag('rpeAsEmoji')
  if (!rpe) return null
  if (asEmoji) return rpeEmoji[rpe] ?? null
  const effort = scale === 'RPE' ? rpe : intensityScaleUtils.getRIRFromRPE(rpe)
  return effort === null ? null : `${prefix}${effort}`
}
