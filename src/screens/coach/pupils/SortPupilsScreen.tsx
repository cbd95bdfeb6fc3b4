/*
 * Lets the coach choose the sort key and the sort order from two groups of checkboxes. A press
 * writes straight to the stored sorting, which the pupil list reads through the same hook, so
 * there is nothing to confirm.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { usePupilsSorting } from './usePupilsSorting'

/**
 * Pairs of a stored value and its translation key, in the order on screen.
 */
const KEYS = [
  ['contactDate', 'coach.new_pupil.contact_date'],
  ['invitationDate', 'coach.new_pupil.invitation_date'],
  ['displayName', 'coach.new_pupil.pupil_name'],
] as const

const ORDERS = [
  ['desc', 'sorting.descending'],
  ['asc', 'sorting.ascending'],
] as const

export default function SortPupilsScreen() {
  const { t } = useLocalize()
  // The boxes act like radio buttons: storing one value unchecks the others, since each box
  // compares itself with it. Pressing the checked one does not clear it.
  const { sortKey, sortOrder, setSortKey, setSortOrder } = usePupilsSorting()
  return (
    <ScreenScrollView>
      <Row.Group>
        {KEYS.map(([key, title]) => (
          <Row.Checkbox
            key={key}
            title={t(title)}
            checked={key === sortKey}
            onPress={() => setSortKey(key)}
          />
        ))}
      </Row.Group>
      <Row.Group title={t('sorting.sort_order')}>
        {ORDERS.map(([order, title]) => (
          <Row.Checkbox
            key={order}
            title={t(title)}
            checked={order === sortOrder}
            onPress={() => setSortOrder(order)}
          />
        ))}
      </Row.Group>
    </ScreenScrollView>
  )
}
