import { StyleSheet } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { availableLanguageList, type Language } from '#/localization/languages'
import { Toast } from '#/services/feedback/toast'
import { errorReporter } from '#/services/logging/errorReporter'
import { Spacing } from '#/ui'
import { ScreenScrollView } from '#/ui/lists/ScreenScrollView'
import { isoLanguages } from '#/utils/isoLanguages'
import { toTitleCase } from '#/utils/texts'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { RowGroup, SettingsRow } from './SettingsRow'

export default function LanguageScreen() {
  const { locale, setLocale } = useLocalize()

  async function choose(language: Language) {
    try {
      await setLocale(language)
    } catch (failure) {
      errorReporter.capture(failure)
      Toast.error()
      return
    }
    // The library comes with names in the chosen language; without a connection the old ones stay.
    useExerciseStore.getState().fetchAsync().catch(errorReporter.capture)
  }

  return (
    <ScreenScrollView contentContainerStyle={styles.page}>
      <RowGroup>
        {availableLanguageList.map((code) => (
          <SettingsRow
            key={code}
            title={toTitleCase(isoLanguages[code].nativeName)}
            isChecked={code === locale}
            onPress={() => choose(code)}
          />
        ))}
      </RowGroup>
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({
  page: { padding: Spacing.Horizontal },
})
