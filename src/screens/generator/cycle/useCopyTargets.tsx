/*
 * Lets the user pick a unit from a list, and closes the list before reporting the choice. For a
 * unit of a certain week, a list of weeks opens first and the list of its units is pushed on top
 * of it.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { useIsInFrontNow } from '#/navigation/isInFront'
import { Navigation } from '#/navigation/navigationService'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import type { CycleUnit, CycleWeek } from '#/state/generator/records'
import { Row } from '#/ui/components/rows/Row'
import type { GenericListParams } from '#/ui/components/screens/params'
import { getWeekTitle } from '#/workout/plans/planTexts'
import { exerciseCount, unitTitle } from './unitTexts'

/** The lists on which the user says where the marked exercises are copied to. */
export function useCopyTargets() {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  const isInFront = useIsInFrontNow()

  function show<Item>(items: readonly Item[], renderItem: GenericListParams<Item>['renderItem']) {
    // Two of these lists can lie on top of each other, hence push: navigate would reuse the open
    // list of weeks for the units.
    navigation.push('GenericList', { title: t('cycles_gen.select_unit'), items, renderItem })
  }

  function pickUnit(units: CycleUnit[], onPick: (unitSequence: number) => void) {
    function pick({ unitSequence }: CycleUnit) {
      // A second tap finds the editor in front again.
      if (isInFront()) return
      Navigation.goBack()
      onPick(unitSequence)
    }
    show(units, ({ item }) => (
      <Row.Button
        title={unitTitle(item)}
        label={exerciseCount(item.exercises.length)}
        onPress={() => pick(item)}
      />
    ))
  }

  function pickUnitOfWeek(
    weeks: CycleWeek[],
    onPick: (target: { weekSequence: number; unitSequence: number }) => void,
  ) {
    const pick = ({ units, sequence }: CycleWeek) =>
      pickUnit(units, (unitSequence) => {
        // pickUnit has closed the list of units by now, so this closes the list of weeks below it,
        // and onPick runs after both are gone.
        Navigation.goBack()
        onPick({ weekSequence: sequence, unitSequence })
      })
    show(weeks, ({ item }) => {
      const label = t('intl.counted.units', { count: item.units.length })
      return <Row.Button title={getWeekTitle(item)} label={label} onPress={() => pick(item)} />
    })
  }

  return { pickUnit, pickUnitOfWeek }
}
