/*
 * Fixes MagicPicker to a low layout between two dividers, with the values in the first 35 percent
 * and the title and subtitle beside them. The value, items and change handler pass straight
 * through, and the title also serves as the wheel's label for screen readers.
 */
import { StyleSheet, View } from 'react-native'
import { Divider, Text, useTheme } from '#/ui'
import type { WheelItem } from './geometry'
import { MagicPicker, type MagicPickerProps } from './MagicPicker'

interface Props<Item extends WheelItem>
  extends Pick<MagicPickerProps<Item>, 'value' | 'items' | 'displayValue' | 'onChangeValue'> {
  title: string
  subtitle?: string
}

/** A low wheel across the screen, with what it means beside the value. */
export function WideMagicPicker<Item extends WheelItem>({ title, subtitle, ...rest }: Props<Item>) {
  const { colors } = useTheme()
  // At 80 high with rows of 40, the chosen row shows whole, with half a row above and below it.
  return (
    <View>
      <Divider />
      <MagicPicker
        {...rest}
        label={title}
        animationVariant="color"
        overlayColor={colors.Gray(colors.isDark ? 5 : 4)}
        hideDividers
        itemHeight={40}
        height={80}
        itemStyle={styles.item}
        accessoryStyle={styles.accessory}
        AccessoryComponent={
          <>
            <Text size={19} weight="700">
              {title}
            </Text>
            {subtitle ? (
              <Text variant="footnote" color="inactive">
                {subtitle}
              </Text>
            ) : null}
          </>
        }
      />
      <Divider />
    </View>
  )
}

/**
 * Both 35% must stay equal: the values end, aligned to the right, where the accessory begins, and
 * the margin of 12 is the gap between them.
 */
const styles = StyleSheet.create({
  item: { width: '35%', alignItems: 'flex-end' },
  // Behind the wheel, which can then be turned by its title too.
  accessory: { start: '35%', marginStart: 12, zIndex: -1 },
})
