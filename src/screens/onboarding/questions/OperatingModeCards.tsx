/*
 * Connects the operating mode picker to the step: a change answers at once, and the earlier answer
 * is shown as chosen.
 */
import { OperatingModesPicker } from '#/features/people/OperatingModesPicker'
import { CHOICES_DELAY } from './Appearing'
import { useStep } from './useStep'

export function OperatingModeCards() {
  const { answers, answer } = useStep()
  return (
    <OperatingModesPicker
      value={answers.operatingMode}
      onChange={(operatingMode) => answer({ operatingMode })}
      animationDelay={CHOICES_DELAY}
    />
  )
}
