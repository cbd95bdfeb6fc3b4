/*
 * Draws the rest between two sets as a Live Activity of iOS. `RestActivity` makes a few pieces
 * from its props, such as symbol, picture, name and bar, and places them in one layout for each
 * form that the system may show. Countdown and bar get a time interval and not a number of
 * seconds, so they run on without new props.
 */
import { HStack, Image, ProgressView, Spacer, Text, VStack } from '@expo/ui/swift-ui'
import {
  cornerRadius,
  font,
  foregroundStyle,
  frame,
  labelsHidden,
  lineLimit,
  monospacedDigit,
  multilineTextAlignment,
  padding,
  resizable,
  tint,
} from '@expo/ui/swift-ui/modifiers'
import { createLiveActivity } from 'expo-widgets'
import type { RestRecord } from './types'

/**
 * `picture` takes the place of the two image fields that are left out of the record.
 */
export interface RestProps extends Omit<RestRecord, 'imageUrl' | 'imagePreview'> {
  /**
   * In milliseconds, as `new Date` takes them.
   */
  startedAt: number
  /** A file that the widget may read; it has no network. */
  picture?: string
}

/** The system runs the text of this function by itself, so it can use nothing from around it. */
function RestActivity(props: RestProps) {
  'widget'
  const accent = 'orange'
  // A range must not end before it starts. With a start of 5000 and an end of 3000, both bounds
  // become 5000, and the countdown has nothing left to run.
  const end = Math.max(Number(props.timerEndTime), props.startedAt)
  const rest = { lower: new Date(props.startedAt), upper: new Date(end) }
  const quiet = [font({ size: 13 }), foregroundStyle({ type: 'hierarchical', style: 'secondary' })]
  const set = `${props.expandedLeadingTitle} ${props.setSequence}`

  // A running countdown would take all the width that there is.
  const countdown = (size: number) => (
    <Text
      timerInterval={rest}
      countsDown
      modifiers={[
        font({ size, weight: 'semibold' }),
        monospacedDigit(),
        foregroundStyle(accent),
        multilineTextAlignment('trailing'),
        frame({ width: size * 3 }),
      ]}
    />
  )
  const symbol = <Image systemName="timer" color={accent} />
  // A picture is fitted into 44 by 44 points; without one a dumbbell is drawn.
  const picture = props.picture ? (
    <Image
      uiImage={props.picture}
      modifiers={[resizable(), frame({ width: 44, height: 44 }), cornerRadius(8)]}
    />
  ) : (
    <Image systemName="dumbbell.fill" size={26} color={accent} />
  )
  const name = (
    <Text modifiers={[font({ size: 17, weight: 'semibold' }), lineLimit(1)]}>
      {props.exerciseName}
    </Text>
  )
  // Shares its interval with the countdown, so both run out together. Its own labels are hidden,
  // since the countdown already shows the time.
  const bar = (
    <ProgressView timerInterval={rest} countsDown modifiers={[tint(accent), labelsHidden()]} />
  )

  // The banner is for the lock screen, the other keys for the Dynamic Island. The width of a
  // countdown follows from its size: 30 in the banner takes 90 points, 15 in the compact form
  // takes 45.
  return {
    banner: (
      <VStack alignment="leading" spacing={10} modifiers={[padding({ all: 16 })]}>
        <Text modifiers={quiet}>{props.workoutName || props.expandedCenterTitle}</Text>
        <HStack spacing={12}>
          {picture}
          <VStack alignment="leading">
            {name}
            <Text modifiers={quiet}>{set}</Text>
          </VStack>
          <Spacer />
          {countdown(30)}
        </HStack>
        {bar}
      </VStack>
    ),
    compactLeading: symbol,
    compactTrailing: countdown(15),
    minimal: symbol,
    expandedLeading: <Text modifiers={quiet}>{set}</Text>,
    expandedCenter: <Text modifiers={quiet}>{props.expandedCenterTitle}</Text>,
    expandedTrailing: countdown(20),
    expandedBottom: (
      <HStack spacing={12}>
        {picture}
        <VStack alignment="leading">
          {name}
          {bar}
        </VStack>
      </HStack>
    ),
  }
}

export const restActivities = createLiveActivity('ActiveWorkout', RestActivity)
