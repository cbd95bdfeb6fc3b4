import { isIOS } from '#/platform/flags'
import { haptics } from '#/platform/haptics'
import type { HapticKind } from '#/platform/haptics/types'

export const HapticFeedback = {
  Trigger(kind: HapticKind) {
    haptics.trigger(kind)
  },
  TriggerIos(kind: HapticKind) {
    if (isIOS) haptics.trigger(kind)
  },
  /** The heavier the plate, in its own unit, the stronger the impact. */
  PlateTrigger({ weight }: { weight: number }) {
    if (weight >= 20) haptics.trigger('impactHeavy')
    else haptics.trigger(weight >= 10 ? 'impactMedium' : 'impactLight')
  },
}
