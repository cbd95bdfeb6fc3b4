/*
 * Renders the developer menu as searchable rows, followed by the device facts. The menu supplies
 * sections of title, icon and action; the search text filters them by title, and pressing a row
 * runs its action, with a rejected promise passed to reportFailure.
 */
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { reportFailure } from '#/services/feedback/reportFailure'
import { ScreenScrollView, useTheme } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { DeviceInfoFooter } from './DeviceInfoFooter'
import { useMenu } from './useMenu'

export default function DeveloperSettingsScreen() {
  const { colors } = useTheme()
  const menu = useMenu()
  const search = useHeaderSearch({ hideWhenScrolling: true })
  // Titles are lowercased as well, so case does not matter. Filtering comes before mapping, so the
  // first match carries the section header and a section without matches shows none.
  const query = search.text.toLowerCase()

  return (
    <>
      {search.field}
      <ScreenScrollView>
        {Object.entries(menu).flatMap(([section, rows]) =>
          rows
            .filter(([title]) => title.toLowerCase().includes(query))
            .map(([title, name, run], index, kept) => (
              <Row.Button
                key={title}
                isNewDesign
                isFirst={index === 0}
                isLast={index === kept.length - 1}
                headerTitle={index === 0 ? section : undefined}
                title={title}
                icon={{ type: 'MaterialCommunityIcons', name, color: colors.Blue }}
                onPress={() => Promise.resolve(run()).catch(reportFailure)}
              />
            )),
        )}
        <DeviceInfoFooter />
      </ScreenScrollView>
    </>
  )
}
