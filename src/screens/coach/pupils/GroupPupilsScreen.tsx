import { ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'

/** A sketch of how pupils might be grouped. Nothing opens it, and it changes nothing. */
export default function GroupPupilsScreen() {
  return (
    <ScreenScrollView>
      <Row.Group>
        <Row.Checkbox title="Status zaproszenia" checked />
        <Row.Checkbox title="Data Kontaktu" checked={false} />
        <Row.Checkbox title="Grupa 1" checked={false} />
      </Row.Group>
    </ScreenScrollView>
  )
}
