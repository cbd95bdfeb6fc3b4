/*
 * Shows the icon set from several sides: the app's named meanings, one glyph for each font family,
 * the themed variants and the navigation arrows. The meanings are read from the icons record, so a
 * new entry there appears without a change here. The families are written out by hand and have to
 * be extended by hand. Nothing here holds state or reacts to presses.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '../icons/Icon'
import { icons } from '../icons/icons'
import { NavigationArrowIcon } from '../icons/NavigationArrowIcon'
import { ThemedIcon } from '../icons/ThemedIcon'
import { Spacing } from '../layout/spacing'
import { Text } from '../text/Text'
import { type GallerySection, Specimen } from './section'

/**
 * Each glyph's own props are spread first and size comes after them, so 26 wins over a size a
 * glyph might bring. The test id is made from the key: the entry trash gets "icon trash", so
 * renaming a meaning also changes the id.
 */
function AllMeanings() {
  return (
    <View style={styles.grid}>
      {Object.entries(icons).map(([meaning, glyph]) => (
        <View key={meaning} style={styles.cell}>
          <Icon {...glyph} size={26} testID={`icon ${meaning}`} />
          <Text variant="caption2" color="inactive" numberOfLines={1}>
            {meaning}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * Names a type on fourteen icons and leaves it out on the barbell, which shows the family Icon
 * falls back to. A font that failed to load would show up here as one wrong glyph in the row.
 */
function AllFamilies() {
  return (
    <View style={styles.row}>
      <Icon type="AntDesign" name="check" size={26} />
      <Icon type="Entypo" name="ruler" size={26} />
      <Icon type="EvilIcons" name="heart" size={26} />
      <Icon type="Feather" name="copy" size={26} />
      <Icon type="FontAwesome" name="magic" size={26} />
      <Icon type="FontAwesome5" name="award" size={26} />
      <Icon type="FontAwesome6" name="dumbbell" size={26} />
      <Icon type="Fontisto" name="heartbeat" size={26} />
      <Icon type="Foundation" name="check" size={26} />
      <Icon name="barbell" size={26} />
      <Icon type="MaterialCommunityIcons" name="kettlebell" size={26} />
      <Icon type="MaterialIcons" name="fitness-center" size={26} />
      <Icon type="Octicons" name="flame" size={26} />
      <Icon type="SimpleLineIcons" name="fire" size={26} />
      <Icon type="Zocial" name="github" size={26} />
    </View>
  )
}

export const iconsSection: GallerySection = {
  title: 'Icons',
  // The themed row repeats the settings glyph with only the secondary or inactive flag changed, so
  // a difference between the first three comes from the theme colour and not the shape.
  Content: () => (
    <>
      <Specimen name="meanings">
        <AllMeanings />
      </Specimen>
      <Specimen name="families">
        <AllFamilies />
      </Specimen>
      <Specimen name="themed">
        <View style={styles.row}>
          <ThemedIcon {...icons.settings} size={26} />
          <ThemedIcon {...icons.settings} size={26} secondary />
          <ThemedIcon {...icons.settings} size={26} inactive />
          <ThemedIcon.Plus />
          <ThemedIcon.Minus />
          <ThemedIcon.Wrench />
        </View>
      </Specimen>
      <Specimen name="arrows">
        <View style={styles.row}>
          <NavigationArrowIcon />
          <NavigationArrowIcon isNewDesign />
          <NavigationArrowIcon navigationArrowPosition="bottom" />
          <Icon name="checkmark" size={26} testID="check mark" />
        </View>
      </Specimen>
    </>
  ),
}

/**
 * The grid has a gap between rows but none between columns, so the cell width alone decides how
 * many fit: at 360 wide, four cells take 344 and the fifth wraps. Longer meanings are held to one
 * line within their 86.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacing.Large },
  cell: { width: 86, alignItems: 'center', gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.Large },
})
