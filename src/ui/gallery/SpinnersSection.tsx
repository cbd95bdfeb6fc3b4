/*
 * Shows the kit's spinners in the gallery: three variants side by side, the screen spinner in a
 * box 120 high, and the global one behind a button that shows it for a moment.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '../buttons/Button'
import { GlobalSpinner } from '../feedback/GlobalSpinner'
import { ScreenSpinner } from '../feedback/ScreenSpinner'
import { Spinner } from '../feedback/Spinner'
import { Spacing } from '../layout/spacing'
import { useColor } from '../theme/useColor'
import { type GallerySection, Specimen } from './section'

/**
 * The timer belongs to no component, so the spinner goes after 1.5 seconds even if the gallery has
 * been left by then. The hide function is handed over without its object, so it must not depend on
 * this.
 */
function showForAMoment() {
  GlobalSpinner.show()
  setTimeout(GlobalSpinner.hide, 1500)
}

export const spinnersSection: GallerySection = {
  title: 'Spinners',
  Content: () => {
    const primary = useColor('primary')
    return (
      <>
        <Specimen name="sizes">
          <View style={styles.row}>
            <Spinner />
            <Spinner size="small" />
            <Spinner color={primary} />
          </View>
        </Specimen>
        <Specimen name="screen">
          <View style={styles.screen}>
            <ScreenSpinner />
          </View>
        </Specimen>
        <Specimen name="global">
          <Button title="Block the app" onPress={showForAMoment} />
        </Specimen>
      </>
    )
  },
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Large },
  screen: { height: 120 },
})
