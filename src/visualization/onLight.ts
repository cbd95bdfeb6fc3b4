import { GRAY_LIGHT_1, GRAY_LIGHT_3 } from '#/ui/theme/colors'

/** A figure on a light page: head, hands and feet stand out from it, and the muscles from the body. */
export const ON_LIGHT = {
  fillColor: GRAY_LIGHT_3,
  contours: GRAY_LIGHT_3,
  inactiveMuscleColor: GRAY_LIGHT_1,
}
