/*
 * Draws a plan as a picture card with tags at the top and the length, name and progress below. The
 * whole card sits inside the administrators' context menu, which gets the same plan. The session
 * is only passed through: without one the progress draws nothing, and the caption ends with the
 * name.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { WorkoutProgramDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { getLocalizedValue } from '#/localization/localized'
import { Colors, Tag, Text } from '#/ui'
import { ImageGradientCard } from '#/ui/components/cards/ImageGradientCard'
import { countWeeks } from '#/workout/plans/planDays'
import { weeksText } from '#/workout/plans/planTexts'
import { FeaturedWorkoutPlanContextMenu } from './FeaturedWorkoutPlanContextMenu'
import { WorkoutPlanProgress } from './WorkoutPlanProgress'

/**
 * Whoever draws the card has to find the session that belongs to `item`; nothing here checks that
 * the two match.
 */
interface Props {
  item: WorkoutProgramDto
  activeSession?: WorkoutProgramSessionDtoV2
  size?: 'medium' | 'large'
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ViewStyle>
}

/**
 * What is left in `card`, namely `size`, `onPress` and `imageStyle`, goes to the picture card
 * untouched. `style` is taken out because it has to arrive there under another name, `rootStyle`.
 */
export function FeaturedWorkoutPlanCard({ item, activeSession, style, ...card }: Props) {
  const { t } = useLocalize()
  const name = getLocalizedValue(item.name)
  // Levels come before workout types. The translation key is built from the enum's value, so a new
  // value needs a text under the same prefix.
  const tags = [
    ...item.advancementLevels.map((level) => t(`enums.advancement_level.${level}`)),
    ...item.workoutTypes.map((type) => t(`enums.workout_type.${type}`)),
  ]
  // The test id is the localized name and so changes with the language; a plan without a name is
  // found by its id.
  return (
    <FeaturedWorkoutPlanContextMenu item={item}>
      <ImageGradientCard {...card} image={item.image} rootStyle={style} testID={name || item.id}>
        {item.isNew && <Tag.New />}
        <View style={styles.tags}>
          {tags.map((tag) => (
            <Tag.Feature key={tag} type="level" size="medium">
              {tag.toUpperCase()}
            </Tag.Feature>
          ))}
        </View>
        <View style={styles.caption}>
          <Text variant="footnote" weight="500" color="white">
            {weeksText(countWeeks(item))}
          </Text>
          <Text variant="title3" weight="bold" color="white" numberOfLines={3} style={styles.name}>
            {name}
          </Text>
          <WorkoutPlanProgress item={item} activeSession={activeSession} textColor={Colors.WHITE} />
        </View>
      </ImageGradientCard>
    </FeaturedWorkoutPlanContextMenu>
  )
}

const styles = StyleSheet.create({
  // Clear of the ribbon in the corner.
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 3, marginEnd: 40 },
  caption: { gap: 2 },
  name: { fontStyle: 'italic' },
})
