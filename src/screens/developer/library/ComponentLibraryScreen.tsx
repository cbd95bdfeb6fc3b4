/*
 * Lists the sandbox screens as buttons that navigate to them, and adds a stored switch for the
 * exercise row accordion.
 */
import type { ScreenProps } from '#/navigation/params/all'
import { MMKVKeys } from '#/services/storage/settings'
import { useStoredFlag } from '#/services/storage/useStored'
import { Row, ScreenScrollView } from '../kit'

/**
 * Title and route of each sandbox. The const assertion keeps the routes literal, so navigate can
 * check them against the known screens; a route is also the React key and must not repeat.
 */
const SANDBOXES = [
  ['Magic Picker', 'MagicPicker'],
  ['Perceived Exertion', 'PerceivedExertionDeveloper'],
  ['Foundation', 'Foundation'],
  ['Toast Sandbox', 'ToastManager'],
  ['Tooltip Sandbox', 'Tooltip'],
  ['Workout Summary Playground', 'TestVisualization'],
  ['Measure Ruler', 'Sandbox'],
  ['Folder List', 'FolderListDeveloper'],
  ['Bottom Sheet Panel', 'BottomSheetPanel'],
] as const

export default function ComponentLibraryScreen({ navigation }: ScreenProps<'ComponentLibrary'>) {
  const [isAccordion = false, setAccordion] = useStoredFlag(MMKVKeys.DEV.EXERCISE_ROW_ACCORDION)
  return (
    <ScreenScrollView>
      <Row.Group>
        {SANDBOXES.map(([title, route]) => (
          <Row.Button key={route} title={title} onPress={() => navigation.navigate(route)} />
        ))}
        <Row.Switch title="Exercise Row Accordion" value={isAccordion} onChange={setAccordion} />
      </Row.Group>
    </ScreenScrollView>
  )
}
