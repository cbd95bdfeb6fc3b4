/*
 * Draws the inside of a routine's card: a heading with the name, and below it the numbered
 * exercises, cut off after a fixed number of lines. The routine refers to its exercises by id, so
 * their names are looked up in the exercise store.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { RoutineDto } from '#/api'
import { isWeb } from '#/platform/flags'
import { Text } from '#/ui'
import { SyncIcon } from '#/ui/components/cards/SyncIcon'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'

interface Props {
  routine: RoutineDto
  style?: StyleProp<ViewStyle>
  textColor?: string
  /** Whether it has reached the backend is nobody's concern in a chat. */
  isMessage?: boolean
}

/** What a routine's card says: its name and its exercises. */
export function RoutineContent({ routine, style, textColor, isMessage }: Props) {
  // The selector gives one string, which is compared by value, so a change in the store redraws
  // the card only if this text differs. An array would be new each time. `place` starts at 0: two
  // exercises give lines that begin with "1." and "2.".
  const lines = useExerciseStore(({ exercises }) =>
    routine.exercises
      .map(({ exerciseId }, place) => `${place + 1}. ${getExerciseName(exercises[exerciseId])}`)
      .join('\n'),
  )
  // Left undefined, each text keeps the colour of its variant.
  const ink = textColor === undefined ? undefined : { color: textColor }
  return (
    <View style={[styles.content, style]}>
      <View style={styles.heading}>
        <Text weight="bold" numberOfLines={1} aria-label={routine.name} style={[styles.name, ink]}>
          {routine.name}
        </Text>
        {!isMessage && <SyncIcon item={routine} />}
      </View>
      <Text variant="footnote" color="inactive" numberOfLines={isWeb ? 8 : 6} style={ink}>
        {lines}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { gap: 6 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
  name: { flexShrink: 1 },
})
