/*
 * Heads a run of sets of one type with a title, a button that merges or splits them, and the
 * titles of the columns. A column that does not apply gets an empty title and so keeps its place
 * above the gap in the rows. Label, icon and action of the button all follow from one flag, so
 * they cannot disagree. The group is identified to `actions` by the index of its first set.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ExerciseDto, ProgramLoadIndicator, SetType } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import {
  cellStyles,
  cycleCellStyles as columns,
  PANEL_MARGIN,
  setRowStyles,
  weRowStyles,
} from '#/features/sets/cellStyles'
import { ColumnTitle } from '#/features/sets/SetTemplateTitles'
import { setColumnTitle } from '#/features/sets/setColumnTitle'
import { useLocalize } from '#/localization/LocalizationContext'
import { HapticFeedback } from '#/services/haptics'
import type { UnitActions } from '#/state/generator/unitEdits'
import { Text, ThemedIcon, useStyles } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { getUnitsHeaderWithoutWeight } from '#/workout/arithmetic/unitTexts'
import { useUnits } from '#/workout/arithmetic/useUnits'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import { cycleColumns } from './columns'

interface Props extends ExerciseSetPosition, Pick<ExerciseDto, 'units' | 'weightType'> {
  type: SetType
  /** How many of the group's sets are split. With only some, it can be neither merged nor split. */
  split: 'all' | 'some' | 'none'
  loadIndicator?: ProgramLoadIndicator
  /** See `SetTemplateTitles`. */
  hasIntensity: boolean
  disabled: boolean
  /**
   * Should keep its identity between renders, since `memo` would otherwise redraw the header with
   * each change to the unit.
   */
  actions: UnitActions
}

/** What stands over the sets of one type. `setIndex` is that of the first of them. */
export const TypeGroupHeader = memo(function TypeGroupHeader(props: Props) {
  const { type, split, exerciseIndex, setIndex, disabled, actions } = props
  const { t } = useLocalize()
  const { unit } = useUnits()
  const { underlined } = useStyles(setRowStyles)
  // Depends on the type of this group, so two headers of the same exercise can show different
  // columns: a DROPSET group has no title for rest time or extra weight.
  const { hasRest, hasTempo, indicator, hasExtraWeight } = cycleColumns(
    type,
    props.units,
    props.loadIndicator,
  )
  // The plus sign marks a weight that comes on top of the intensity, so "kg" turns into "+kg". One
  // set with an intensity anywhere in the exercise is enough, as `hasIntensity` looks at all its
  // sets and not only at this group.
  const weight = indicator && props.hasIntensity ? `+${unit}` : unit
  const title = t(`cycles_gen.header.${type}`)
  // True only when every set of the group is split; with 'none' the button splits instead.
  const merges = split === 'all'
  // A group with only some sets split locks the button, so `mergeOrSplit` runs for 'all' and
  // 'none' alone.
  const isLocked = disabled || split === 'some'

  // The keyboard is dismissed before the action, so that it does not stay with a cell whose set is
  // about to be merged or split.
  function mergeOrSplit() {
    HapticFeedback.TriggerIos('notificationSuccess')
    keyboardCommands.dismiss()
    actions[merges ? 'mergeSets' : 'splitSets'](exerciseIndex, setIndex)
  }

  return (
    <>
      <View style={[weRowStyles.notesContainer, styles.title]}>
        <Text variant="subhead" weight="600" color={disabled ? 'inactive' : undefined}>
          {title}
        </Text>
        <OpacityTouchable
          aria-label={`${t(merges ? 'cycles_gen.merge_sets' : 'cycles_gen.split_sets')}: ${title}`}
          disabled={isLocked}
          yieldsToGestures
          onPress={mergeOrSplit}
          style={cellStyles.iconContainer}
        >
          <ThemedIcon
            secondary
            inactive={isLocked}
            type="MaterialCommunityIcons"
            name={merges ? 'set-merge' : 'set-split'}
            size={24}
          />
        </OpacityTouchable>
      </View>
      <View style={[weRowStyles.container, underlined]}>
        <ColumnTitle column={columns.sequence} text={setColumnTitle(t, 6, 'sets')} />
        <ColumnTitle column={columns.reps} text={getUnitsHeaderWithoutWeight(props)} />
        <ColumnTitle column={columns.restTime} text={hasRest ? t('exercise.next_rest_time') : ''} />
        <ColumnTitle column={columns.tempo} text={hasTempo ? t('workout_set.tempo_column') : ''} />
        <ColumnTitle
          column={columns.intensity}
          text={indicator ? t(`workout_plans.load_indicator.indicator.${indicator}`) : ''}
        />
        <ColumnTitle column={columns.extraWeight} text={hasExtraWeight ? weight : ''} />
      </View>
    </>
  )
})

const styles = StyleSheet.create({ title: { paddingStart: PANEL_MARGIN, paddingEnd: 5 } })
