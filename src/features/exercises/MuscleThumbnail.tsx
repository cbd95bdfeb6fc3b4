/*
 * Draws a cropped body with the muscles of one exercise coloured in. The exercise's main muscle
 * picks side and crop, the user's gender picks the figure, and the muscle shares sort the paths
 * into a pale and a full shape that lie over the outline.
 */
import { memo } from 'react'
import { Path, Svg } from 'react-native-svg'
import type { ExerciseDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { useTheme } from '#/ui'
import { femaleBack } from '#/visualization/drawings/femaleBack'
import { femaleFront } from '#/visualization/drawings/femaleFront'
import { maleBack } from '#/visualization/drawings/maleBack'
import { maleFront } from '#/visualization/drawings/maleFront'
import { mirrored } from '#/visualization/drawings/mirror'
import type { MuscleGroup } from '#/workout/muscles/muscleGroups'
import { ExerciseUtils } from '#/workout/plans/exerciseUtils'

const drawings = {
  male: { front: maleFront, back: maleBack },
  female: { front: femaleFront, back: femaleBack },
}

/** The square of a drawing in which a group is seen best, in the drawing's units. */
const closeUps: Record<MuscleGroup | 'LEGS', [side: 'front' | 'back', top: number, size: number]> =
  {
    CHEST: ['front', 85, 310],
    SHOULDERS: ['front', 50, 330],
    BICEPS: ['front', 90, 350],
    FOREARMS: ['front', 130, 410],
    ABS: ['front', 215, 280],
    QUADRICEPS: ['front', 400, 310],
    ADDUCTOR: ['front', 400, 290],
    LEGS: ['front', 400, 310],
    BACK: ['back', 85, 360],
    TRICEPS: ['back', 90, 350],
    GLUTEUS: ['back', 330, 280],
    HAMSTRINGS: ['back', 410, 310],
    CALVES: ['back', 640, 290],
  }

/** Muscles with less than this part of the largest share only help, and are drawn paler. */
const MAIN_SHARE = 0.7

/** A close-up of what an exercise trains. Three shapes in all, so that a long list stays quick. */
export const MuscleThumbnail = memo(function MuscleThumbnail(props: {
  exercise: Pick<ExerciseDto, 'exerciseMuscles' | 'bodyPart'>
}) {
  const { exercise } = props
  const { colors } = useTheme()
  const isFemale = useUserStore(({ user }) => user.gender === 'Female')
  const group = ExerciseUtils.getPrimaryMuscle(exercise) ?? exercise.bodyPart
  // Without a primary muscle the body part is looked up, and one that has no square of its own
  // gets the chest.
  const [side, top, size] = closeUps[group] ?? closeUps.CHEST
  const drawing = drawings[isFemale ? 'female' : 'male'][side]
  const { outline, muscles } = mirrored(drawing)

  const shares = exercise.exerciseMuscles
  // With a largest share of 100 the bound is 70: a share of 70 is drawn in full, one of 60 paler.
  // The 1 covers an exercise without shares, where the maximum would be -Infinity and every
  // muscle, at 0, would count as working.
  const mainShare = Math.max(1, ...Object.values(shares)) * MAIN_SHARE
  const shapeOf = (isWanted: (share: number) => boolean) =>
    muscles.flatMap(({ muscle, path }) => (isWanted(shares[muscle] ?? 0) ? path : [])).join('')
  const helping = shapeOf((share) => share > 0 && share < mainShare)
  const working = shapeOf((share) => share >= mainShare)
  const accent = colors.Visualization.InvolvementFullColor

  // The square is centred on the drawing's axis. For the chest, 310 wide, it runs from 155 left of
  // the axis to 155 right of it, and from 85 down to 395.
  return (
    <Svg width="100%" height="100%" viewBox={`${drawing.axis - size / 2} ${top} ${size} ${size}`}>
      <Path d={outline} fill={colors.Gray(3)} />
      <Path d={helping} fill={accent} fillOpacity={0.4} />
      <Path d={working} fill={accent} />
    </Svg>
  )
})
