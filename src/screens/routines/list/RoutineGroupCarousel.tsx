/*
 * Shows one group of routines as a titled, horizontally scrolling row of cards. A card opens the
 * routine's details, and an empty group shows a card that creates a routine in it. Whether the
 * group has an id decides if the header gets a folder menu.
 */
import { View } from 'react-native'
import { EmptyDirectoryCard } from '#/features/folders/EmptyDirectoryCard'
import { ROUTINE_CARD } from '#/features/routines/cardSize'
import { RoutineCard } from '#/features/routines/RoutineCard'
import { RoutineActions } from '#/features/routines/routineActions'
import { useLocalize } from '#/localization/LocalizationContext'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { FlatListCarousel, SectionHeader } from '#/ui'
import type { SectionHeaderProps } from '#/ui/navHeaders/SectionHeader'
import type { RoutineGroup } from '#/workout/routines/routineLists'
import { folderMenu } from './folderMenus'

interface Props extends Pick<SectionHeaderProps, 'hideDivider'> {
  data: RoutineGroup
  /**
   * The visible heading and the accessibility label of the group. The folder menu works with the
   * name in data instead.
   */
  title: string
}

export function RoutineGroupCarousel({ data, title, hideDivider }: Props) {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  // The group of routines outside any folder has no id. It gets no folder menu, as there is no
  // folder to act on, and its empty card creates a routine with an undefined groupId.
  const { id, name, routines } = data
  return (
    <View role="group" aria-label={title}>
      <SectionHeader
        title={title}
        hideDivider={hideDivider}
        actions={id ? folderMenu({ id, name }) : undefined}
      />
      <FlatListCarousel
        testID="workout-plan-scrollview"
        itemWidth={ROUTINE_CARD.width}
        data={routines}
        keyExtractor={(routine) => routine.id}
        renderItem={({ item }) => (
          <RoutineCard
            routine={item}
            onPress={() => navigation.navigate('RoutineDetails', { routineId: item.id })}
          />
        )}
        ListEmptyComponent={
          <EmptyDirectoryCard
            description={t('folder.add_a_new_routine')}
            onPress={() => RoutineActions.createNewRoutine({ groupId: id })}
          />
        }
      />
    </View>
  )
}
