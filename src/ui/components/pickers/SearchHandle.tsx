/*
 * Draws a sheet's handle with a search field below it. The field keeps its own text and reports
 * each change through `onChange`. Because of `memo`, it is drawn anew with its owner only if a
 * prop has changed, so `onChange` should keep its identity.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { Radius } from '../../layout/radius'
import { GRAY_DARK_1, setOpacity } from '../../theme/colors'
import { useTheme } from '../../theme/ThemeContext'
import { ThemedTextInput } from '../rows/ThemedTextInput'
import { BottomSheetHandleComponent } from '../sheets/BottomSheetHandleComponent'

/**
 * By the styles below, the field takes 54 of it: margins of 8 and 10, twice 8 of padding and a
 * line of 20. That leaves 15 for the handle.
 */
export const SEARCH_HANDLE_HEIGHT = 69

interface Props {
  /**
   * Read only when the field mounts; a later value does not replace what is typed.
   */
  initialValue?: string
  onChange?: (text: string) => void
}

/** The top of a sheet in which a place is searched for. */
export const SearchHandle = memo(function SearchHandle({ initialValue = '', onChange }: Props) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  return (
    <View style={styles.container}>
      <BottomSheetHandleComponent />
      <ThemedTextInput
        defaultValue={initialValue}
        onChangeText={onChange}
        placeholder={t('common.search_place')}
        placeholderTextColor={colors.Font}
        textContentType="location"
        style={styles.input}
      />
    </View>
  )
})

export const styles = StyleSheet.create({
  container: { paddingHorizontal: 16 },
  input: {
    marginTop: 8,
    marginBottom: 10,
    padding: 8,
    borderRadius: Radius.Medium,
    fontSize: 16,
    lineHeight: 20,
    backgroundColor: setOpacity(GRAY_DARK_1, 0.25),
  },
})
