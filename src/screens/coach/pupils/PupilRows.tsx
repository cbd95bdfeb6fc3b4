/*
 * Lists coaching relations as rows with dividers and pull-to-refresh, leaving the data, header and
 * placeholder to the caller.
 */
import type { ComponentProps } from 'react'
import type { CooperationDto } from '#/api'
import { usePupilStore } from '#/state/coach/pupilStore'
import { DividerSeparator, ScreenFlatList } from '#/ui'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { PupilRow } from './PupilRow'

/**
 * The row is fixed here, so renderItem is not accepted from outside.
 */
interface Props extends Omit<ComponentProps<typeof ScreenFlatList<CooperationDto>>, 'renderItem'> {
  onPress?: (cooperation: CooperationDto) => void
}

export function PupilRows({ onPress, ...list }: Props) {
  // The caller's props are spread last and therefore replace a default of the same name, such as
  // refreshControl.
  return (
    <ScreenFlatList
      keyExtractor={({ pupilId }) => pupilId}
      renderItem={({ item }) => <PupilRow cooperation={item} onPress={onPress} />}
      ItemSeparatorComponent={DividerSeparator}
      refreshControl={<PullToRefresh onRefresh={usePupilStore.getState().fetchPupilsAsync} />}
      {...list}
    />
  )
}
