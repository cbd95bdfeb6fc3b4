/*
 * Draws a plan as a card of a set size: over its picture if it has one, otherwise on a bordered
 * surface. Both kinds hold the same content, which is told how many lines of text it may fill. The
 * sizes are exported, so a change here also reaches whoever lays out by them.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import type { WorkoutProgramDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { isWeb } from '#/platform/flags'
import { createStyleSheet, Mixins, useStyles } from '#/ui'
import { ImageGradientCard } from '#/ui/components/cards/ImageGradientCard'
import { PressableCard } from '#/ui/components/cards/PressableCard'
import { WorkoutPlanContent } from './WorkoutPlanContent'

interface Props {
  item: WorkoutProgramDto
  currentSession?: WorkoutProgramSessionDtoV2
  variant?: 'small' | 'wide'
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** `lines` of text fit under a title of two lines. */
export const PLAN_CARD = isWeb
  ? { width: 250, height: 200, lines: 7 }
  : { width: 200, height: 160, lines: 5 }

export function WorkoutPlanCard({ item, currentSession, variant, onPress, style }: Props) {
  const styles = useStyles(themed)
  // Later styles win, so the caller's `style` can override the width, and also the height, since
  // `frame` comes last in both cards.
  const frame = [styles.frame, variant === 'wide' && styles.wide, style]
  // A running session takes two lines for its progress: 7 become 5 on the web, and 5 become 3
  // elsewhere.
  const lines = PLAN_CARD.lines - (currentSession ? 2 : 0)
  const content = <WorkoutPlanContent item={item} currentSession={currentSession} lines={lines} />
  if (item.image) {
    return (
      <ImageGradientCard image={item.image} rootStyle={[styles.picture, frame]} onPress={onPress}>
        {content}
      </ImageGradientCard>
    )
  }
  // Without a picture the height is a minimum and not fixed, so larger text stretches the card.
  return (
    <PressableCard
      testID="my-routine-item"
      rootStyle={[styles.bordered, frame]}
      style={styles.surface}
      onPress={onPress}
    >
      {content}
    </PressableCard>
  )
}

const themed = createStyleSheet((colors) => ({
  frame: { width: PLAN_CARD.width, borderRadius: Mixins.THEMED_BORDER_RADIUS },
  wide: { width: '100%' },
  picture: { height: PLAN_CARD.height },
  // It grows with the system's text size.
  bordered: {
    minHeight: PLAN_CARD.height,
    flexGrow: 0,
    borderWidth: 1,
    borderColor: colors.Primary,
  },
  surface: { flexShrink: 1, padding: 10 },
}))
