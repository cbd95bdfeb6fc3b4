/*
 * Puts a routine's content on a pressable card and wraps the card in the routine's context menu.
 */
import { StyleSheet } from 'react-native'
import type { RoutineDto } from '#/api'
import { PressableCard } from '#/ui/components/cards/PressableCard'
import { ROUTINE_CARD } from './cardSize'
import { RoutineContent } from './RoutineContent'
import { RoutineContextMenu } from './RoutineContextMenu'

interface Props {
  routine: RoutineDto
  onPress?: () => void
  /** In a message the bubble gives the size. */
  variant?: 'small' | 'wide' | 'message'
}

/**
 * The variant is also the key into `styles`, so a new one needs a style of the same name. It
 * changes only the outer shape; the padding comes from `surface` in all three.
 */
export function RoutineCard({ routine, onPress, variant = 'small' }: Props) {
  return (
    <RoutineContextMenu routine={routine}>
      <PressableCard
        testID="my-routine-item"
        rootStyle={styles[variant]}
        style={styles.surface}
        onPress={onPress}
      >
        <RoutineContent routine={routine} />
      </PressableCard>
    </RoutineContextMenu>
  )
}

const styles = StyleSheet.create({
  small: { ...ROUTINE_CARD, flexGrow: 0 },
  wide: { width: '100%' },
  message: { borderRadius: 0 },
  surface: { padding: 12 },
})
