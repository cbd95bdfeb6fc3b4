import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useToday } from '#/features/charts/useToday'
import { useLocalize } from '#/localization/LocalizationContext'
import { loadedLater } from '#/navigation/loadedLater'
import { isIOS } from '#/platform/flags'
import { Divider, ScreenScrollView, SectionSpacer, Spacing, Text } from '#/ui'
import type { SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { MainButton } from './MainButton'
import { StartSheet } from './StartSheet'

// The cards bring menus and muscle figures, which the start of the app should not wait for.
const Carousels = loadedLater(() => import('./Carousels'))

/** Where a workout is started or resumed: the first screen of the app. */
export default function TrenvoScreen() {
  const { moment } = useLocalize()
  const today = useToday()
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <ScreenScrollView testID="trenvo-root-scrollview">
        <Text variant="footnote" weight="600" color="inactive" style={styles.date}>
          {moment(today).format('dddd, D MMMM').toUpperCase()}
        </Text>
        {isIOS && <Divider withHorizontalSpacing />}
        <MainButton handleOpenSheet={() => sheet.current?.open()} />
        <Carousels />
        <SectionSpacer />
      </ScreenScrollView>
      <StartSheet ref={sheet} />
    </>
  )
}

const styles = StyleSheet.create({
  date: { marginTop: isIOS ? 0 : Spacing.Large, marginHorizontal: Spacing.Horizontal },
})
