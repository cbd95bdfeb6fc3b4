/*
 * Draws the date, the main button and the carousels, and keeps the start sheet beside the scroll
 * view rather than inside it. The main button opens the sheet through a ref, so opening it doesn't
 * render this screen again.
 */
import { useDeferredValue, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useToday } from '#/features/charts/useToday'
import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { Divider, ScreenScrollView, SectionSpacer, Spacing, Text } from '#/ui'
import type { SheetHandle } from '#/ui/components/sheets/BottomSheet'
import Carousels from './Carousels'
import { MainButton } from './MainButton'
import { StartSheet } from './StartSheet'

/** Where a workout is started or resumed: the first screen of the app. */
export default function TrenvoScreen() {
  const { moment } = useLocalize()
  const today = useToday()
  const sheet = useRef<SheetHandle>(null)
  // The button comes first: drawing the cards takes as long as all else.
  const areCardsDue = useDeferredValue(true, false)
  // In the first render `areCardsDue` is `false`, so the date and the button appear alone. React
  // then renders again in the background with `true`, and the carousels join them.
  return (
    <>
      <ScreenScrollView testID="trenvo-root-scrollview">
        <Text variant="footnote" weight="600" color="inactive" style={styles.date}>
          {moment(today).format('dddd, D MMMM').toUpperCase()}
        </Text>
        {isIOS && <Divider withHorizontalSpacing />}
        <MainButton handleOpenSheet={() => sheet.current?.open()} />
        {areCardsDue && <Carousels />}
        <SectionSpacer />
      </ScreenScrollView>
      <StartSheet ref={sheet} />
    </>
  )
}

const styles = StyleSheet.create({
  date: { marginTop: isIOS ? 0 : Spacing.Large, marginHorizontal: Spacing.Horizontal },
})
