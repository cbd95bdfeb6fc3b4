/*
 * Offers the orders of the exercise list and a switch that hides other users' exercises. Orders
 * and sub-orders are kept by `useExerciseSorter`, the switch by the list filters, and each change
 * is written there at once. Two of the orders group the list, and each of them has its own
 * sub-order for use inside the groups.
 */
import { StyleSheet, View } from 'react-native'
import { useExerciseListFilters } from '#/features/exercises/listFilters'
import { type Sorter, type SubSorter, useExerciseSorter } from '#/features/exercises/listSorter'
import { useLocalize } from '#/localization/LocalizationContext'
import { Spacer, Spacing } from '#/ui'
import { Row } from '#/ui/components/rows/Row'

/**
 * The keys are the values of the sorter itself, so one table serves both the orders and the
 * sub-orders. `as const` keeps the texts as literal types for `t`.
 */
const titles = {
  alphabetically: 'exercise_filters.alphabetically',
  popularity: 'exercise_filters.by_popularity',
  weightType: 'exercise_filters.by_weight_type',
  bodyPart: 'exercise_filters.by_body_part',
} as const

export function SortChoices() {
  const { t } = useLocalize()
  const sorter = useExerciseSorter()
  const { hideUsersExercises, setHideUsersExercises } = useExerciseListFilters()

  // Builds the props of one row. The rows are compared with a single stored value, so they act as
  // radio buttons: ticking one unticks the rest.
  const mode = (value: Sorter) => ({
    title: t(titles[value]),
    checked: sorter.exerciseSorter === value,
    onPress: () => sorter.setExerciseSorter(value),
  })

  return (
    <>
      <Row.Checkbox largeTitle={t('exercise_filters.sorter_tab')} {...mode('alphabetically')} />
      <Row.Checkbox {...mode('popularity')} />
      <Row.Checkbox {...mode('weightType')} />
      <Subgroup
        isInForce={sorter.exerciseSorter === 'weightType'}
        value={sorter.exerciseWeightTypeSubSorter}
        onChange={sorter.setExerciseWeightTypeSubSorter}
      />
      <Spacer />
      <Row.Checkbox {...mode('bodyPart')} />
      <Subgroup
        isInForce={sorter.exerciseSorter === 'bodyPart'}
        value={sorter.exerciseBodyPartSubSorter}
        onChange={sorter.setExerciseBodyPartSubSorter}
      />
      <Row.Switch
        headerTitle={t('exercise.exercises_visibility')}
        title={t('exercise.hide_other_users_exercises')}
        value={hideUsersExercises}
        onChange={setHideUsersExercises}
      />
    </>
  )
}

/**
 * While its order is not in force, neither row is ticked and both are disabled, even though
 * `value` still holds a sub-order. With the order by popularity, for example, both subgroups show
 * as blank.
 */
function Subgroup(props: {
  isInForce: boolean
  value: SubSorter
  onChange: (value: SubSorter) => void
}) {
  const { isInForce, value, onChange } = props
  const { t } = useLocalize()
  const order = (own: SubSorter) => ({
    title: t(titles[own]),
    checked: isInForce && value === own,
    disabled: !isInForce,
    onPress: () => onChange(own),
  })
  return (
    <View style={styles.indented}>
      <Row.Checkbox headerTitle={t('exercise_filters.subgroup')} {...order('alphabetically')} />
      <Row.Checkbox {...order('popularity')} />
    </View>
  )
}

const styles = StyleSheet.create({ indented: { marginStart: Spacing.Large } })
