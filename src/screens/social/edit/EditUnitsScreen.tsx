/*
 * Lets the user choose between the two unit systems with checkboxes that act as one choice, and
 * saves it through the header's Done.
 */
import { useUserStore } from '#/auth/userStore'
import { useChanged } from '#/features/editing/useChanged'
import { ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { unitSystems } from './unitSystems'
import { useProfileForm } from './useProfileForm'

export default function EditUnitsScreen() {
  const stored = useUserStore(({ user }) => user.weightUnit)
  // One value drives both rows, so ticking one unticks the other, and pressing the ticked row
  // changes nothing. It is also the key into unitSystems.
  const [weightUnit, setWeightUnit] = useChanged(stored)
  useProfileForm({ update: { weightUnit }, canSave: weightUnit !== stored })
  return (
    <ScreenScrollView>
      <Row.Group>
        {(['KG', 'LB'] as const).map((unit) => (
          <Row.Checkbox
            key={unit}
            {...unitSystems[unit]}
            preventDoubleClick
            checked={unit === weightUnit}
            onPress={() => setWeightUnit(unit)}
          />
        ))}
      </Row.Group>
    </ScreenScrollView>
  )
}
