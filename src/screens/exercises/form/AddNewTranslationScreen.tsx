/*
 * Lets the user search for a language and pick one, then leaves and hands its code to the
 * `onSelect` callback from the route. The codes in `expect` are left out of the list.
 */
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { useLocalize } from '#/localization/LocalizationContext'
import { availableLanguageList } from '#/localization/languages'
import type { ScreenProps } from '#/navigation/params/all'
import { EmptyListPlaceholder, ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useLeave } from '#/ui/components/screens/useLeave'
import { isoLanguages } from '#/utils/isoLanguages'
import { orderBy } from '#/utils/lists'

/**
 * Sorted once when the module loads, since the order depends on neither the route nor the search.
 * Each available code needs an entry in `isoLanguages`, or reading its name throws here.
 */
const languages = orderBy(availableLanguageList, (code) => isoLanguages[code].name)

export default function AddNewTranslationScreen({ route }: ScreenProps<'AddNewTranslation'>) {
  const { expect, onSelect } = route.params
  const { t } = useLocalize()
  const { leaveWith } = useLeave()
  const search = useHeaderSearch({ placeholder: t('localization.search_language') })
  // An empty search text is contained in every name, so the full list shows until something is
  // typed.
  const offered = languages.filter(
    (code) =>
      !expect.includes(code) &&
      isoLanguages[code].name.toLowerCase().includes(search.text.toLowerCase()),
  )

  // The selection is wrapped in a callback for `leaveWith` to run, not made directly on the press.
  const choose = (code: string) => leaveWith(() => onSelect(code))

  return (
    <>
      {search.field}
      <ScreenScrollView>
        <Row.Group>
          {offered.map((code) => (
            <Row.Button
              key={code}
              title={t(`locale_languages.${code}`)}
              onPress={() => choose(code)}
            />
          ))}
        </Row.Group>
        {offered.length === 0 && <EmptyListPlaceholder noQueryData />}
      </ScreenScrollView>
    </>
  )
}
