/*
 * Renders the three input cells of the last set without keeping any state of its own. Each cell
 * shows its field of `set` and reports an edit through `onChange`, after which the new value comes
 * back as a prop. The effort is stored as an RPE whichever scale is shown, so switching the scale
 * changes the display and leaves the set alone.
 */
import { View } from 'react-native'
import { WorkoutInput } from '#/features/keyboard/cells/WorkoutInput'
import { useLocalize } from '#/localization/LocalizationContext'
import type { IntensityScale } from '#/state/preferences/workoutFlags'
import { createStyleSheet, Icon, Spacing, Text, useStyles, useTheme } from '#/ui'
import { FooterRow } from '#/ui/components/rows/FooterRow'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { hasTooManyReps, type LastSet, onScale } from './lastSet'

interface Props {
  set: LastSet
  scale: IntensityScale
  /**
   * Step of the weight cell only; repetitions always step by 1.
   */
  minIncrement: number
  /**
   * Receives just the edited field, so the owner has to merge it into the set instead of replacing
   * the set.
   */
  onChange: (change: LastSet) => void
}

/** Weight × repetitions @ effort, typed on the workout keyboard. */
export function RirRpeCurrentSet({ set, scale, minIncrement, onChange }: Props) {
  const { t } = useLocalize()
  const { units } = useUnits()
  const { colors } = useTheme()
  const styles = useStyles(themed)
  // The input index gives the position in the line: 0 for weight, 1 for repetitions, 2 for effort.
  // Props written after the spread win, which is how the repetitions cell replaces the common
  // style.
  const cell = (inputIndex: number, label: string) => ({
    exerciseIndex: 0,
    setIndex: 0,
    inputIndex,
    label,
    placeholder: label,
    style: styles.cell,
  })

  // The unit appears only once a weight is typed, since before that the cell shows its label as
  // placeholder. Too many repetitions stay visible with a red border instead of being cut to 12.
  return (
    <>
      <FooterRow style={styles.caption}>{t('rpe_rir_calculator.last_set').toUpperCase()}</FooterRow>
      <View style={styles.line}>
        <WorkoutInput
          {...cell(0, t('exercise.weight'))}
          unit={set.weight ? units : undefined}
          keyboardType={set.weight?.includes('.') ? 'number-pad' : 'numeric'}
          incrementBy={minIncrement}
          value={set.weight}
          onChangeValue={(weight) => onChange({ weight })}
        />
        <Icon name="close" size={20} color={colors.Inactive} />
        <WorkoutInput
          {...cell(1, t('exercise.repetitions'))}
          keyboardType="number-pad"
          incrementBy={1}
          value={set.reps}
          onChangeValue={(reps) => onChange({ reps })}
          style={[styles.cell, styles.reps, hasTooManyReps(set) && styles.refused]}
        />
        <Text color="inactive">@</Text>
        <WorkoutInput
          {...cell(2, scale)}
          keyboardType="rpe"
          type={scale === 'RPE' ? 'rpe' : 'rir'}
          rpe={set.rpe}
          value={set.rpe ? onScale(set.rpe, scale) : null}
          onRPEChange={(rpe) => onChange({ rpe })}
        />
      </View>
    </>
  )
}

const themed = createStyleSheet((colors) => ({
  caption: { marginTop: Spacing.Large },
  // Wraps only in a page zoomed to twice its size.
  line: {
    ...Spacing.HorizontalSpacing,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 6,
  },
  cell: { flexGrow: 1, flexShrink: 1, flexBasis: 58, height: 44 },
  // On a narrow phone the German word needs half of the line.
  reps: { flexBasis: 110 },
  refused: { borderWidth: 1, borderColor: colors.Red },
}))
