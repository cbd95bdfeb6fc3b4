/*
 * Draws the line of column titles above the planned sets. It takes its columns from
 * `planCellStyles`, as the rows do, and leaves out tempo, intensity and weight by the same
 * `templateColumns`, so each title stands over its cells. The titles are written in capitals and
 * kept to one line.
 */
import { type ComponentProps, memo } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { ExerciseDto, ProgramLoadIndicator, SetUnit } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Text, useStyles } from '#/ui'
import { getUnitsHeaderWithoutWeight } from '#/workout/arithmetic/unitTexts'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { planCellStyles, setRowStyles, weRowStyles } from './cellStyles'
import { setColumnTitle } from './setColumnTitle'
import { templateColumns } from './templateColumns'

interface Props extends Pick<ExerciseDto, 'weightType'> {
  /**
   * Compared by reference in `memo`: an array built anew on each render would redraw the titles
   * each time.
   */
  units: SetUnit[]
  loadIndicator?: ProgramLoadIndicator | null
  /** Whether any set has one. Without it nothing is worked out that a weight could come on top of. */
  hasIntensity?: boolean
}

/** The titles over the `SetTemplateRow`s of an exercise. */
export const SetTemplateTitles = memo(function SetTemplateTitles(props: Props) {
  const { t } = useLocalize()
  const { unit } = useUnits()
  const { underlined } = useStyles(setRowStyles)
  // Gives no indicator where the units are not weighted repetitions, so the last two titles go
  // together with their cells.
  const { hasTempo, indicator } = templateColumns(props.units, props.loadIndicator)
  // The widths are shares of the row, so a title missing here but present in the rows would shift
  // all the others. With kilograms the last title is "+kg" if `hasIntensity` is set, otherwise
  // "kg". It speaks for the whole exercise, while each cell names itself by its own set.
  return (
    <View style={[weRowStyles.container, underlined]}>
      <ColumnTitle column={planCellStyles.sequence} text={setColumnTitle(t)} />
      <ColumnTitle column={planCellStyles.reps} text={getUnitsHeaderWithoutWeight(props)} />
      <ColumnTitle column={planCellStyles.restTime} text={t('exercise.next_rest_time')} />
      {hasTempo && (
        <ColumnTitle column={planCellStyles.tempo} text={t('workout_set.tempo_column')} />
      )}
      {indicator && (
        <>
          <ColumnTitle
            column={planCellStyles.intensity}
            text={t(`workout_plans.load_indicator.indicator.${indicator}`)}
          />
          <ColumnTitle
            column={planCellStyles.extraWeight}
            text={props.hasIntensity ? `+${unit}` : unit}
          />
        </>
      )}
    </View>
  )
})

/**
 * `column` brings the width. The local style comes after it, so its height replaces that of a
 * cell.
 */
export function ColumnTitle({ column, text }: { column: StyleProp<ViewStyle>; text: string }) {
  return (
    <View style={[column, styles.column]}>
      <ColumnTitleText>{text.toUpperCase()}</ColumnTitleText>
    </View>
  )
}

/** Columns have no room for the system's larger texts. */
export const ColumnTitleText = (props: ComponentProps<typeof Text>) => (
  <Text
    variant="caption2"
    weight="600"
    color="inactive"
    numberOfLines={1}
    allowFontScaling={false}
    {...props}
  />
)

/**
 * Lower than the cells, which are 34 or 40 points high.
 */
const styles = StyleSheet.create({ column: { height: 28 } })
