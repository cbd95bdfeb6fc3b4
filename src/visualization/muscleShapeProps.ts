/*
 * Carries one muscle, the outline and colour to draw it with, and an optional press handler.
 */
import type { Muscle } from '#/api'

export interface MuscleShapeProps {
  muscle: Muscle
  path: string
  fill: string
  onPress?: (muscle: Muscle) => void
}
