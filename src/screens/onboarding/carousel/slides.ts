/*
 * Assembles the carousel's slides from translated texts and bundled pictures, in an order set by
 * the remote configuration. A slide's number ties its translation keys to its pictures, so
 * reordering never separates them.
 */
import type { ImageSourcePropType } from 'react-native'
import type { Translate } from '#/localization/translate'
import { RemoteConfig } from '#/services/remoteConfig'
import confidence from '../../../../assets/images/carousel/confidence.jpg'
import confidenceLight from '../../../../assets/images/carousel/confidenceLight.jpg'
import log from '../../../../assets/images/carousel/log.jpg'
import logLight from '../../../../assets/images/carousel/logLight.jpg'
import plan from '../../../../assets/images/carousel/plan.jpg'
import planLight from '../../../../assets/images/carousel/planLight.jpg'
import progress from '../../../../assets/images/carousel/progress.jpg'
import progressLight from '../../../../assets/images/carousel/progressLight.jpg'

export interface Slide {
  title: string
  description: string
  /**
   * Keyed by colour mode, so a slide picks its picture with the theme's current mode.
   */
  images: Record<'dark' | 'light', ImageSourcePropType>
}

const pictures = {
  1: { dark: plan, light: planLight },
  2: { dark: progress, light: progressLight },
  3: { dark: confidence, light: confidenceLight },
  4: { dark: log, light: logLight },
}

export function slidesInOrder(t: Translate): Slide[] {
  // Any value but v1 gives the second order, which swaps the first and third slides. The cast
  // below is needed because the literals widen to number.
  const order = RemoteConfig.onboarding_carousel === 'v1' ? [1, 2, 3, 4] : [3, 2, 1, 4]
  return (order as (keyof typeof pictures)[]).map((slide) => ({
    title: t(`auth.carousel.${slide}.title`),
    description: t(`auth.carousel.${slide}.description`),
    images: pictures[slide],
  }))
}
