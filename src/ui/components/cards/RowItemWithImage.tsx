/*
 * Shows a list row with an optional picture beside a title and a description, and a divider
 * beneath. The divider lies outside the touchable, so the colour of a press doesn't reach it, and
 * it starts where the texts start.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '../../buttons/Touchable'
import { ImageWithPreview } from '../../images/ImageWithPreview'
import { THEMED_BORDER_RADIUS } from '../../layout/measures'
import { Spacing } from '../../layout/spacing'
import { contextMenuLongPressFix } from '../../menus/WrappedContextMenu'
import { Divider } from '../../pieces/Divider'
import { Text } from '../../text/Text'
import { useTheme } from '../../theme/ThemeContext'

interface Props {
  title: string
  description?: string | null
  image?: ComponentProps<typeof ImageWithPreview>['image'] | null
  onPress?: () => void
}

/**
 * This side and the gap serve both the row and the divider's inset. Beside a picture the divider
 * starts 120 + 16 = 136 further in, so a change to either number keeps it in line with the texts.
 */
const IMAGE_SIDE = 120
const GAP = 16

export function RowItemWithImage({ title, description, image, onPress }: Props) {
  const { colors } = useTheme()
  return (
    <View style={styles.whole}>
      <Touchable
        {...contextMenuLongPressFix}
        style={styles.row}
        pressedStyle={{ backgroundColor: colors.Gray(6) }}
        onPress={onPress}
      >
        {image ? <ImageWithPreview image={image} style={styles.image} /> : null}
        <View style={styles.texts}>
          <Text variant="callout" weight="500">
            {title}
          </Text>
          <Text variant="subhead" color="inactive" numberOfLines={5}>
            {description}
          </Text>
        </View>
      </Touchable>
      <Divider style={[styles.divider, image ? styles.besideImage : null]} />
    </View>
  )
}

/**
 * React Native doesn't shrink items by default, so without `flexShrink` a long text would run past
 * the end of the row. The negative outline offset draws the focus outline inside the row's edges.
 */
const styles = StyleSheet.create({
  whole: { width: '100%' },
  row: {
    flexDirection: 'row',
    gap: GAP,
    paddingVertical: 10,
    paddingHorizontal: Spacing.Horizontal,
    outlineOffset: -2,
  },
  image: { width: IMAGE_SIDE, height: IMAGE_SIDE, borderRadius: THEMED_BORDER_RADIUS },
  texts: { flexShrink: 1 },
  divider: { marginStart: Spacing.Horizontal, marginEnd: Spacing.Horizontal },
  besideImage: { marginStart: Spacing.Horizontal + IMAGE_SIDE + GAP },
})
