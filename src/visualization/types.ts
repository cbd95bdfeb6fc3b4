import type { Gender, Muscle } from '#/api'
import type { SetValues } from '#/workout/arithmetic/repMax'
import type { MuscleInvolvementMap } from '#/workout/muscles/involvement'

/** What is left out comes from the theme. */
export interface VisualizationStyle {
  contours?: string
  contoursWidth?: number
  inactiveMuscleColor?: string
  /** The scale for levels above 0, from low to high. */
  muscleColors?: readonly string[]
  /** Of the silhouette under the muscles. */
  fillColor?: string
}

export interface TrainedExercise {
  exerciseId: string
  sets: readonly SetValues[]
}

export interface VisualizationProps {
  /** Levels, which are drawn as they are, or exercises, which are drawn by their volume. */
  involvement?: MuscleInvolvementMap | readonly TrainedExercise[]
  /** Wins over `height`. Without either the figure is half as high as the screen. */
  width?: number
  height?: number
  style?: VisualizationStyle
  onPress?: (muscle: Muscle) => void
  /** Of the person shown; the user's if left out. So is `bodyWeight`, in kilograms. */
  gender?: Gender | null
  bodyWeight?: number
}
