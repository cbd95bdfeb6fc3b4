/*
 * Shows the date of the result an exercise is compared with, lets the user pick another one on the
 * LoadGoal screen, and switches how it is displayed. Picking closes this sheet first and ends in a
 * dispatch to the workout store. Switching goes through `usePreviousMetric` and leaves the sheet
 * open, so the check mark moves in view.
 */
import dayjs from 'dayjs'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { icons, Spacer, useTheme } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { usePreviousMetric } from '../cells/usePreviousMetric'
import { type ExerciseSheetProps, OptionsSheet } from './OptionsSheet'
import { useExerciseOptions } from './useExerciseOptions'

/**
 * `as const` keeps the literal types, without which `colors[color]`, `t(title)` and
 * `setMode(mode)` would get plain strings.
 */
const modes = [
  ['previous', 'tooltip.workout.previous_results_title', icons.arrowLeft, 'Primary'],
  ['e1rm', 'enums.exercise_metric_description.ONE_REP_MAX', icons.fx, 'Secondary'],
  ['volume', 'enums.exercise_metric_description.TOTAL_VOLUME', icons.f, 'Secondary'],
] as const

/** Which earlier workout the exercise is compared with, and how that is shown. */
export function PreviousResultSheet({ exerciseDto: { id }, onClose }: ExerciseSheetProps) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const { row, exerciseIndex, pupilId, dispatch } = useExerciseOptions()
  const [current, setMode] = usePreviousMetric(id)

  function changeResults() {
    Navigation.navigate('LoadGoal', {
      pupilId,
      exerciseId: id,
      // Runs when the other screen calls back, with the `exerciseIndex` of the render in which the
      // button was pressed.
      onLoadGoal: (sets, startedAt) =>
        dispatch({ type: '@workout/LOAD_PREVIOUS', exerciseIndex, sets, startedAt }),
    })
  }

  // An exercise measured in TIME gets the button alone, without the modes.
  return (
    <OptionsSheet
      title={t('tooltip.workout.previous_results_title')}
      subtitle={row.goalDateTime ? dayjs(row.goalDateTime).format('LLL') : undefined}
      onClose={onClose}
    >
      {({ closing }) => (
        <>
          <Row.Button
            title={t('workout.change_results')}
            variant="primary"
            icon={icons.calendarOutline}
            onPress={closing(changeResults)}
          />
          <Spacer />
          {!row.units.includes('TIME') &&
            modes.map(([mode, title, icon, color]) => (
              <Row.Checkbox
                key={mode}
                title={t(title)}
                icon={{ ...icon, color: colors[color] }}
                checked={mode === current}
                onPress={() => setMode(mode)}
              />
            ))}
        </>
      )}
    </OptionsSheet>
  )
}
