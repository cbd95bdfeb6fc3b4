/*
 * Shows a featured routine as an image card, with its tags above its name. The level and the
 * workout type are translated and put in capitals, and a further tag marks a recent item.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { FeaturedRoutineDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Tag, Text } from '#/ui'
import { ImageGradientCard } from '#/ui/components/cards/ImageGradientCard'
import { isRecent } from '#/workout/routines/routineLists'

const NEW = 'NEW'

interface Props {
  item: FeaturedRoutineDto
  size?: 'medium' | 'large'
  width?: number
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * `card` keeps the remaining props, `size` and `onPress`, and hands them on to the image card as
 * they are.
 */
export function FeaturedRoutineCard({ item, width, style, ...card }: Props) {
  const { t } = useLocalize()
  // The enum's value is part of the key, so a new level needs a translation of its own.
  const level = t(`enums.advancement_level.${item.advancementLevel}`)
  const type = t(`enums.workout_type.${item.workoutType}`)
  // `style` comes after the width and can override it.
  return (
    <ImageGradientCard {...card} image={item.image} rootStyle={[width ? { width } : null, style]}>
      <View style={styles.tags}>
        {isRecent(item) && <Tag.Feature type="new">{NEW}</Tag.Feature>}
        <Tag.Feature type="level">{level.toUpperCase()}</Tag.Feature>
        <Tag.Feature type="level">{type.toUpperCase()}</Tag.Feature>
      </View>
      <Text variant="title3" weight="bold" color="white" numberOfLines={3} style={styles.name}>
        {item.routine.name}
      </Text>
    </ImageGradientCard>
  )
}

const styles = StyleSheet.create({
  tags: { alignItems: 'flex-start', gap: 3 },
  name: { fontStyle: 'italic' },
})
