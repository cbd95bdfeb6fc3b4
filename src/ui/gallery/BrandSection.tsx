/*
 * Gallery section for the brand's drawings: the logo, the tab icon and the fist. The tab icon
 * appears at two sizes, each unfocused in the inactive colour and focused in the primary one, so
 * the states can be compared side by side.
 */
import { StyleSheet, View } from 'react-native'
import { FistIcon } from '../brand/FistIcon'
import { Trenvo } from '../brand/Trenvo'
import { TrenvoIcon } from '../brand/TrenvoIcon'
import { Spacing } from '../layout/spacing'
import { useTheme } from '../theme/ThemeContext'
import { type GallerySection, Specimen } from './section'

export const brandSection: GallerySection = {
  title: 'Brand',
  // Calls a hook, so it has to be rendered as a component and not called like a plain function.
  Content: () => {
    const { colors } = useTheme()
    return (
      <>
        <Specimen name="logo">
          <Trenvo size={234} />
        </Specimen>
        <Specimen name="tab icon">
          <View style={styles.row}>
            <TrenvoIcon size={66} color={colors.Inactive} />
            <TrenvoIcon size={66} color={colors.Primary} focused />
            <TrenvoIcon size={46} color={colors.Inactive} />
            <TrenvoIcon size={46} color={colors.Primary} focused />
          </View>
        </Specimen>
        <Specimen name="fist">
          <View style={styles.row}>
            <FistIcon />
            <FistIcon size={66} color={colors.Primary} />
          </View>
        </Specimen>
      </>
    )
  },
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.Large },
})
