/*
 * Puts a plan's title, the names of its blocks, its description and its progress into a card. With
 * a picture the texts move to the foot, turn white and leave the description out. Without one, the
 * description gets the lines that the block names have not used.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { WorkoutProgramDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { getLocalizedValue } from '#/localization/localized'
import { Colors, Text } from '#/ui'
import { getProgramDetails } from '#/workout/plans/planTexts'
import { WorkoutPlanProgress } from './WorkoutPlanProgress'

/**
 * Without `lines` there is no budget to keep, and the description stops at its own limit of five.
 */
interface Props {
  item: WorkoutProgramDto
  currentSession?: WorkoutProgramSessionDtoV2
  textColor?: string
  /** How many lines there are beside the title. The names of the blocks take theirs first. */
  lines?: number
  style?: StyleProp<ViewStyle>
}

/** What a plan's card says: at the foot of its picture, or without one from the top down. */
export function WorkoutPlanContent({
  item,
  currentSession,
  textColor,
  lines = Infinity,
  style,
}: Props) {
  const { title, description } = getProgramDetails(item)
  // An empty array adds nothing in `flatMap`, so a block without a name leaves no stray dot: "A",
  // "" and "B" become "A · B".
  const blockNames = item.blocks.flatMap(({ name }) => getLocalizedValue(name) || [])
  // Each name counts as a line, up to two, although they run on in one text. With `lines` at 3 and
  // two names the description keeps 1. It must not reach 0, which React Native takes as no limit.
  const blockLines = Math.min(blockNames.length, 2)
  // The caller's colour comes first, then white on a picture. Undefined leaves each text its own
  // colour.
  const color = textColor ?? (item.image ? Colors.WHITE : undefined)
  // No style at all, rather than one with an undefined colour, which would still replace an
  // earlier colour when React Native flattens the list.
  const ink = color === undefined ? undefined : { color }
  return (
    <View style={[styles.content, style]}>
      <View style={[styles.texts, item.image && styles.atFoot]}>
        <Text weight="bold" numberOfLines={2} style={[styles.whole, ink]}>
          {title}
        </Text>
        {blockLines > 0 && (
          <Text
            variant="footnote"
            weight="500"
            numberOfLines={blockLines}
            style={[styles.whole, item.image && styles.overPicture, ink]}
          >
            {blockNames.join(' · ')}
          </Text>
        )}
        {!item.image && (
          <Text
            variant="footnote"
            color="inactive"
            numberOfLines={Math.min(lines - blockLines, 5)}
            style={ink}
          >
            {description}
          </Text>
        )}
      </View>
      <WorkoutPlanProgress item={item} activeSession={currentSession} textColor={color} />
    </View>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, flexShrink: 1, gap: 4 },
  texts: { flexGrow: 1, flexShrink: 1, gap: 4 },
  atFoot: { justifyContent: 'flex-end' },
  whole: { flexShrink: 0 },
  overPicture: Colors.textShadow(10, 0.8),
})
