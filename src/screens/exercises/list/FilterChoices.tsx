/*
 * Lets the user filter by body part, by weight type or by muscle, one tab for each. The tabs read
 * and write the shared list filters directly, so a choice takes effect at once and there is
 * nothing to confirm. Picking a chip also closes the sheet through `onDone`, while the muscle
 * figure gets no such callback and stays open for further taps.
 */
import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useExerciseListFilters } from '#/features/exercises/listFilters'
import { useLocalize } from '#/localization/LocalizationContext'
import { bodyParts, weightTypes } from '#/services/profileLists'
import { Button, Spacing, TurnFrontBackButton, useTheme } from '#/ui'
import { PanPinchView } from '#/ui/components/gestures/PanPinchView'
import { SegmentedControl } from '#/ui/components/rows/SegmentedControl'
import { VisualizationBack, VisualizationFront } from '#/visualization/Visualization'

/** What the filter sheet shows. Its tabs stand below, where they stay put as the content changes. */
export function FilterChoices({ onDone }: { onDone: () => void }) {
  const { t } = useLocalize()
  const filters = useExerciseListFilters()
  // The number is a position in the `values` of the segmented control below: 0 shows body parts, 1
  // weight types and 2 the figure. A new order there needs the same change in the conditions.
  const [tab, setTab] = useState(0)
  return (
    <>
      {tab === 0 && (
        <Chips
          values={bodyParts}
          current={filters.bodyPartFilter}
          titleOf={(value) => t(`enums.body_part.${value}`)}
          onChange={filters.setBodyPartFilter}
          onDone={onDone}
        />
      )}
      {tab === 1 && (
        <Chips
          values={weightTypes}
          current={filters.weightTypeFilter}
          titleOf={(value) => t(`enums.weight_type.${value}`)}
          onChange={filters.setWeightTypeFilter}
          onDone={onDone}
        />
      )}
      {tab === 2 && <MuscleFigure />}
      <SegmentedControl
        aria-label={t('exercise_filters.header')}
        values={[t('exercise.muscle_group'), t('exercise.weight_type'), t('visualization.header')]}
        selectedIndex={tab}
        onChange={({ nativeEvent }) => setTab(nativeEvent.selectedSegmentIndex)}
        style={styles.tabs}
      />
    </>
  )
}

/**
 * Generic, so that `titleOf` and `onChange` accept exactly the values of the list passed in. It
 * keeps no choice of its own: the ticked chip follows from `current`.
 */
function Chips<Value extends string>(props: {
  values: readonly Value[]
  current: Value | undefined
  titleOf: (value: Value) => string
  onChange: (value: Value | undefined) => void
  onDone: () => void
}) {
  const { values, current, titleOf, onChange, onDone } = props
  return (
    <View style={styles.chips}>
      {values.map((value) => (
        <Button
          key={value}
          role="checkbox"
          aria-checked={value === current}
          size="medium"
          variant={value === current ? 'default' : 'outline'}
          title={titleOf(value)}
          hitSlop={0}
          style={styles.chip}
          onPress={() => {
            // A tap on the ticked chip sends `undefined` and so takes the filter away; a tap on
            // another replaces it. At most one chip is ticked, though the role is a checkbox,
            // because it can be unticked. The sheet closes in both cases.
            onChange(value === current ? undefined : value)
            onDone()
          }}
        />
      ))}
    </View>
  )
}

/** What the sheet needs beside the figure. */
const SHEET_CHROME = 150

function MuscleFigure() {
  const { Primary } = useTheme().colors
  // The figure takes three quarters of the window unless that leaves less than `SHEET_CHROME` for
  // the rest. A window of 800 gives min(600, 650) = 600, one of 500 gives min(375, 350) = 350; the
  // two rules meet at 600.
  const { height } = useWindowDimensions()
  const { visualizationFilter, setVisualizationFilter } = useExerciseListFilters()
  // Kept in this component, which is unmounted with its tab, so the figure faces front again on
  // return. The chosen muscles live in the shared filters and outlast that.
  const [isFront, setFront] = useState(true)
  // The capital letter matters: JSX would take a lower-case name for a built-in element.
  const Figure = isFront ? VisualizationFront : VisualizationBack
  return (
    <View style={styles.stage}>
      <PanPinchView minZoom={1} maxZoom={2}>
        <View style={styles.figure}>
          <Figure
            involvement={visualizationFilter}
            style={{ contours: Primary, muscleColors: [Primary] }}
            height={Math.min(height * 0.75, height - SHEET_CHROME)}
            onPress={setVisualizationFilter}
          />
        </View>
      </PanPinchView>
      <TurnFrontBackButton onPress={() => setFront(!isFront)} style={styles.turn} />
    </View>
  )
}

const styles = StyleSheet.create({
  tabs: { marginTop: Spacing.Large, marginHorizontal: Spacing.Horizontal },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacing.Base,
    paddingHorizontal: Spacing.Horizontal,
  },
  chip: { flexGrow: 1, flexBasis: '30%', minHeight: 44 },
  stage: { overflow: 'hidden' },
  figure: { alignItems: 'center' },
  turn: { position: 'absolute', bottom: 0, start: Spacing.Horizontal },
})
