/*
 * Puts together the form of one unit: a field for its name, the list of its exercises and a button
 * for each way of adding more. It holds no state; the name comes from `unit`, and every change
 * goes out through `editing.actions`.
 */
import { PlanName } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import { useLocalize } from '#/localization/LocalizationContext'
import type { CycleUnit } from '#/state/generator/records'
import { icons } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { CycleUnitRow, type UnitEditing } from './CycleUnitRow'
import { useExerciseAdding } from './useExerciseAdding'

/** A unit's name, its exercises, and the rows that add more of them. */
export function UnitForm({ unit, ...editing }: UnitEditing & { unit: CycleUnit }) {
  const { t } = useLocalize()
  const ways = useExerciseAdding(editing.actions)
  // Undefined when there is no selection, which leaves the rows enabled. The exercise list is not
  // covered by it and reads the mode from `selection` itself.
  const disabled = editing.selection?.isSelectMode
  return (
    <>
      <Row.Group disabled={disabled}>
        <Row.Input
          placeholder={t('cycles_gen.unit_name')}
          maxLength={PlanName.maxLength}
          value={unit.name ?? ''}
          onFocus={() => keyboardCommands.dismiss()}
          onChangeText={editing.actions.changeName}
        />
      </Row.Group>
      <CycleUnitRow {...editing} day={unit} />
      <Row.Group variant="primary" disabled={disabled}>
        {ways.map((way) => (
          <Row.Button key={way.title} {...way} isPreferred icon={icons.plus} />
        ))}
      </Row.Group>
    </>
  )
}
