/*
 * Shows ImageWithPreview when the picture loads, when it fails and when it has children, followed
 * by a blurred view. The pictures are generated as SVG data addresses, so loading them needs no
 * server. The same generator is exported and supplies the card and gesture samples.
 */
import { StyleSheet, View } from 'react-native'
import { BlurViewIos } from '../images/BlurViewIos'
import { ImageWithPreview } from '../images/ImageWithPreview'
import { Radius } from '../layout/radius'
import { Spacing } from '../layout/spacing'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'
import { type GallerySection, Specimen } from './section'

/**
 * The hill is a circle around (60, 110) with radius 60, so its top lies at y = 50 and the view box
 * cuts off what falls below 120. Encoding the whole markup lets colours with a "#" work as well as
 * named ones.
 */
export const picture = (sky: string, hill: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120" width="120" height="120">
      <rect width="120" height="120" fill="${sky}"/><circle cx="60" cy="110" r="60" fill="${hill}"/>
    </svg>`,
  )}`

const uri = picture('orange', 'purple')
/**
 * Coloured unlike the full picture, so that one can see which of the two is on show, above all
 * where /missing.png leaves only the preview.
 */
const preview = picture('tan', 'plum')

export const imagesSection: GallerySection = {
  title: 'Images',
  // Calls a hook, so it must be rendered as a component, as Gallery does. Called as a plain
  // function, it would add its hook to the caller's.
  Content: () => {
    const { colors } = useTheme()
    return (
      <>
        <Specimen name="loaded">
          <ImageWithPreview image={{ uri, preview }} style={styles.picture} />
        </Specimen>
        <Specimen name="full picture missing">
          <ImageWithPreview image={{ uri: '/missing.png', preview }} style={styles.picture} />
        </Specimen>
        <Specimen name="children">
          <View style={styles.row}>
            <ImageWithPreview image={uri} style={styles.picture}>
              <Text color="white">On a picture</Text>
            </ImageWithPreview>
            <ImageWithPreview image={{}}>
              <Text>Without one</Text>
            </ImageWithPreview>
          </View>
        </Specimen>
        <Specimen name="blurred view">
          <BlurViewIos style={styles.card} viewStyle={{ backgroundColor: colors.Gray(5) }}>
            <Text>Blurred on iOS only</Text>
          </BlurViewIos>
        </Specimen>
      </>
    )
  },
}

const styles = StyleSheet.create({
  picture: { width: 120, height: 120, borderRadius: Radius.XLarge, padding: Spacing.Base },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Large },
  card: { padding: Spacing.Large, borderRadius: Radius.Medium },
})
