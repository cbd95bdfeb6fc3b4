import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { WorkoutProgramDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { getLocalizedValue } from '#/localization/localized'
import { Colors, Text } from '#/ui'
import { getProgramDetails } from '#/workout/plans/planTexts'
import { WorkoutPlanProgress } from './WorkoutPlanProgress'

interface Props {
  item: WorkoutProgramDto
  currentSession?: WorkoutProgramSessionDtoV2
  textColor?: string
  /** How many lines there are above the title. The names of the blocks take theirs first. */
  lines?: number
  style?: StyleProp<ViewStyle>
}

/** What a plan's card says. */
export function WorkoutPlanContent({
  item,
  currentSession,
  textColor,
  lines = Infinity,
  style,
}: Props) {
  const { title, description } = getProgramDetails(item)
  const blockNames = item.blocks.flatMap(({ name }) => getLocalizedValue(name) || [])
  const blockLines = Math.min(blockNames.length, lines, 6)
  const descriptionLines = item.image ? 0 : Math.min(lines - blockLines, 5)
  const color = textColor ?? (item.image ? Colors.WHITE : undefined)
  const ink = color === undefined ? undefined : { color }
  return (
    <View style={[styles.content, style]}>
      <View style={styles.details}>
        {blockLines > 0 && (
          <Text
            variant="footnote"
            weight="500"
            numberOfLines={Math.min(lines, 6)}
            style={[item.image && styles.overPicture, ink]}
          >
            {blockNames.join('\n')}
          </Text>
        )}
        {descriptionLines > 0 && (
          <Text variant="footnote" color="inactive" numberOfLines={descriptionLines} style={ink}>
            {description}
          </Text>
        )}
      </View>
      <Text weight="bold" numberOfLines={2} style={[styles.title, ink]}>
        {title}
      </Text>
      <WorkoutPlanProgress item={item} activeSession={currentSession} textColor={color} />
    </View>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, flexShrink: 1, justifyContent: 'flex-end', gap: 2 },
  details: { flexShrink: 1, overflow: 'hidden' },
  title: { flexShrink: 0 },
  overPicture: Colors.textShadow(10, 0.8),
})
