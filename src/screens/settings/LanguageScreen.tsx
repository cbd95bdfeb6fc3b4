import { useLocalize } from '#/localization/LocalizationContext'
import { availableLanguageList, type Language } from '#/localization/languages'
import type { ScreenProps } from '#/navigation/params/all'
import { reportFailure } from '#/services/feedback/reportFailure'
import { errorReporter } from '#/services/logging/errorReporter'
import { Row } from '#/ui/components/rows/Row'
import { ScreenScrollView } from '#/ui/lists/ScreenScrollView'
import { isoLanguages } from '#/utils/isoLanguages'
import { toTitleCase } from '#/utils/texts'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { EnglishNamesGroup } from './preferences/EnglishNamesGroup'

export default function LanguageScreen({ navigation }: ScreenProps<'LanguageList'>) {
  const { locale, setLocale } = useLocalize()

  async function choose(language: Language) {
    try {
      await setLocale(language)
    } catch (failure) {
      return reportFailure(failure)
    }
    // The library comes with names in the chosen language; without a connection the old ones stay.
    useExerciseStore.getState().refreshAsync().catch(errorReporter.capture)
    // The user may have left while the texts were loading, and a tablet's pane has nothing beneath.
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack()
  }

  return (
    <ScreenScrollView>
      <Row.Group>
        {availableLanguageList.map((code) => (
          <Row.Checkbox
            key={code}
            title={toTitleCase(isoLanguages[code].nativeName)}
            checked={code === locale}
            onPress={() => choose(code)}
          />
        ))}
      </Row.Group>
      <EnglishNamesGroup />
    </ScreenScrollView>
  )
}
