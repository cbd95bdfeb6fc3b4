/*
 * Lists the exercises behind the given ids and hands the pressed one to the caller. A press goes
 * through `closeWith` on the sheet's controls, with `onSelect` as its action, while a dismissal is
 * reported through `onCancel`. Ids that the exercise store does not hold are left out, and a
 * placeholder is drawn when nothing remains.
 */
import { useRef, useState } from 'react'
import type { ExerciseDto } from '#/api'
import { ExerciseListItem } from '#/features/exercises/ExerciseListItem'
import { useLocalize } from '#/localization/LocalizationContext'
import { EmptyPlaceholder } from '#/ui'
import { BottomSheetBase, type SheetControls } from '#/ui/components/sheets/BottomSheetBase'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'

interface Props {
  /**
   * Only the ids of the first render count: a new array later leaves the open list as it is.
   */
  ids: readonly string[]
  onSelect: (exercise: ExerciseDto) => void
  onCancel: () => void
}

export function AlternativesSheet({ ids, onSelect, onCancel }: Props) {
  const { t } = useLocalize()
  const sheet = useRef<SheetControls>(null)
  // As they were at the opening: a choice changes the exercise while the sheet still slides away.
  const [alternatives] = useState(() =>
    ids.flatMap((id) => useExerciseStore.getState().exercises[id] ?? []),
  )

  return (
    <BottomSheetBase
      ref={sheet}
      testID="alternative-exercises-list"
      isScrollView
      headerOptions={{ title: t('workout.replace_exercise'), shadowVisible: false }}
      onCancel={onCancel}
    >
      {alternatives.length === 0 && <EmptyPlaceholder />}
      {alternatives.map((exercise, index) => (
        <ExerciseListItem
          key={exercise.id}
          exercise={exercise}
          first={index === 0}
          onPress={() => sheet.current?.closeWith(() => onSelect(exercise))}
        />
      ))}
    </BottomSheetBase>
  )
}
