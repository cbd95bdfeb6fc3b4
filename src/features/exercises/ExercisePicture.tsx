import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import type { ExerciseDto } from '#/api'
import { createStyleSheet, Radius, useStyles } from '#/ui'
import { MuscleThumbnail } from './MuscleThumbnail'

interface Props {
  /** An empty tile while it is loading. */
  exercise: ExerciseDto | null | undefined
  size?: number
}

/** The small picture of an exercise or, where it has none, a drawing of its muscles. */
export function ExercisePicture({ exercise, size = 45 }: Props) {
  const styles = useStyles(themed)
  const preview = exercise?.image?.preview
  return (
    <View aria-hidden style={[styles.tile, { width: size, height: size }]}>
      {preview ? (
        <Image
          alt=""
          draggable={false}
          source={preview}
          recyclingKey={preview}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        exercise && <MuscleThumbnail exercise={exercise} />
      )}
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  tile: {
    borderRadius: Radius.Small,
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.Border,
    backgroundColor: colors.Gray(6),
  },
}))
