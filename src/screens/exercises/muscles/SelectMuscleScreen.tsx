/*
 * Lets the user choose which muscles an exercise involves and how strongly. The shares live in
 * this screen's state as a map; the rows and the sheet's figure draw from it, and every edit goes
 * through change, which also reports it to the opener as a list. A copy from another exercise
 * takes the same path.
 */
import { useState } from 'react'
import type { ExerciseDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { icons, ScreenScrollView, Spacing } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useHeader } from '#/ui/components/screens/useHeader'
import { inBrowser } from '#/ui/layout/unlayered'
import type { MuscleInvolvementMap } from '#/workout/muscles/involvement'
import { BodyPartSelections } from '#/workout/muscles/muscleGroups'
import { MuscleGroupRows } from './MuscleGroupRows'
import { toInvolvementMap, toSelection } from './selection'
import { useSheetHeights, VisualizationSheet } from './VisualizationSheet'

/** Reports every change at once, so there is nothing to save. */
export default function SelectMuscleScreen({ route, navigation }: ScreenProps<'SelectMuscle'>) {
  const { initialState = [], onChange } = route.params
  const { t } = useLocalize()
  // The initial selection is converted on the first render only; later changes to the route's
  // params do not reach the rows.
  const [shares, setShares] = useState(() => toInvolvementMap(initialState))
  // Height of the raised sheet, which lies over the scroll view. It is added as bottom padding so
  // that the last rows can be scrolled clear of it.
  const covered = useSheetHeights().whole
  useHeader({ headerBackTitle: t('common.button.back') })

  function change(next: MuscleInvolvementMap) {
    setShares(next)
    // The opener gets a list in row order, without zero shares and without muscles that no row
    // lists, though the map kept here may still hold them.
    onChange(toSelection(next))
  }

  const copy = () =>
    navigation.push('ExerciseList', {
      disableDetails: true,
      // The picked exercise's map replaces the current one whole; nothing is merged. The list has
      // already asked to go back when this runs.
      onSelect: ({ exerciseMuscles }: ExerciseDto) => change(exerciseMuscles),
    })

  return (
    <>
      <ScreenScrollView
        disableBottomTabHeight
        // What takes the focus comes to rest above the sheet, not behind it.
        style={inBrowser({ scrollPaddingBottom: covered })}
        contentContainerStyle={{ paddingBottom: covered + Spacing.Large }}
      >
        <Row.Group variant="primary">
          <Row.Button
            isPreferred
            icon={icons.copyLink}
            title={t('exercise_form.copy_from_another_exercise')}
            onPress={copy}
          />
        </Row.Group>
        {BodyPartSelections.map(({ muscleGroup }) => (
          <MuscleGroupRows
            key={muscleGroup}
            group={muscleGroup}
            shares={shares}
            onChange={change}
          />
        ))}
      </ScreenScrollView>
      <VisualizationSheet involvement={shares} />
    </>
  )
}
