/*
 * Lets exercises, or the members of supersets, be dragged into a new order and tells the caller of
 * each drop through `onDrag`. The rows in the route params merely seed a local copy. Each drop is
 * therefore applied twice, by the caller to its own rows and here to the copy, and both must move
 * the same ranges to stay in step.
 */
import { useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { useNavigationOptions } from '#/navigation/headerPresets'
import type { ScreenProps } from '#/navigation/params/all'
import { isIOS } from '#/platform/flags'
import { Header } from '#/ui'
import { ReorderList } from '#/ui/components/screens/ReorderList'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'
import { rangeSwapArray } from '#/workout/rows/moveRows'
import { getDraggableListForExercises } from './draggableExercises'

/** Every drag counts at once: the caller moves the rows in its own store. */
export default function ReorderWorkoutExercisesScreen({
  route,
}: ScreenProps<'ReorderWorkoutExercises'>) {
  const { isSuperset, onDrag } = route.params
  const { t } = useLocalize()
  const { baseModal } = useNavigationOptions()
  const { leave } = useLeave()
  const exercises = useExerciseStore((library) => library.exercises)
  const [rows, setRows] = useState(route.params.items)
  // Derived from the rows in each render, so that the indexes of an item fit the order after the
  // last drop.
  const items = getDraggableListForExercises(rows, isSuperset, (id) =>
    getExerciseName(exercises[id]),
  )

  useHeader({
    ...baseModal,
    ...(isIOS && {
      headerRight: () => (
        <Header.Button isPreferred title={t('common.button.done')} onPress={leave} />
      ),
    }),
  })

  // `from` and `to` count list items, while the rows are counted by exercise. With items at [0,
  // 2], [3, 4] and [5], dragging the last to the top turns 2 and 0 into [5] and [0, 2].
  function move({ from, to }: { from: number; to: number }) {
    const fromIndexes = items[from]?.indexes
    const toIndexes = items[to]?.indexes
    if (!fromIndexes || !toIndexes) return
    onDrag({ fromIndexes, toIndexes })
    // `rangeSwapArray` changes the array that it is given, and React would skip the render if the
    // state got the same array back.
    const moved = [...rows]
    rangeSwapArray(moved, fromIndexes, toIndexes)
    setRows(moved)
  }

  return (
    <ReorderList
      data={items}
      keyExtractor={({ key }) => `draggable-item-${key}`}
      onDragEnd={move}
    />
  )
}
