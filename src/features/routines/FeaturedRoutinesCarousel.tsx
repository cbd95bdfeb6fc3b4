/*
 * Shows featured routines as a titled carousel, in which a press on a card opens that routine by
 * its id.
 */
import type { FeaturedRoutineDto } from '#/api'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { icons, SectionCarousel } from '#/ui'
import type { SectionHeaderProps } from '#/ui/navHeaders/SectionHeader'
import { FeaturedRoutineCard } from './FeaturedRoutineCard'

/**
 * Goes to both the carousel and the card, so that the room for an item and its width stay equal.
 */
const CARD_WIDTH = 220

interface Props extends Pick<SectionHeaderProps, 'hideDivider'> {
  data: readonly FeaturedRoutineDto[]
  title: string
  onShowAllPress?: () => void
}

export function FeaturedRoutinesCarousel(props: Props) {
  const { data, title, hideDivider, onShowAllPress } = props
  const navigation = useStackNavigation()
  // An empty section disappears with its title. The check comes after the hook, which has to run
  // at every render.
  if (data.length === 0) return null
  return (
    <SectionCarousel
      sectionTitle={title}
      hideDivider={hideDivider}
      rightButton={{ icon: icons.arrowRight, onPress: onShowAllPress }}
      itemWidth={CARD_WIDTH}
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <FeaturedRoutineCard
          item={item}
          width={CARD_WIDTH}
          onPress={() => navigation.navigate('FeaturedRoutine', { id: item.id })}
        />
      )}
    />
  )
}
