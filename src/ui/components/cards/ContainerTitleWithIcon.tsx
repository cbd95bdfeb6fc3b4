/*
 * Lays an optional icon, a title and an optional arrow in one row. A given `color` tints the icon
 * and the title; without it the title stays in the primary text colour.
 */
import { StyleSheet, View } from 'react-native'
import { isIOS } from '#/platform/flags'
import { ButtonArrowIOS } from '../../buttons/ButtonArrowIOS'
import type { Glyph } from '../../icons/families'
import { ThemedIcon } from '../../icons/ThemedIcon'
import { Text } from '../../text/Text'

interface Props {
  title: string
  icon?: Glyph
  color?: string
  /** On iOS. */
  withArrow?: boolean
}

/** The coloured first line of a `ThemedContainer`. */
export function ContainerTitleWithIcon({ title, icon, color, withArrow }: Props) {
  return (
    <View style={styles.row}>
      {icon && <ThemedIcon {...icon} color={color} size={22} style={styles.icon} />}
      <Text color="primary" weight="500" size={17} style={[styles.title, color ? { color } : null]}>
        {title}
      </Text>
      {isIOS && withArrow && <ButtonArrowIOS size={20} />}
    </View>
  )
}

/**
 * The title grows to push the arrow to the far end, and shrinks so that a long one doesn't push it
 * out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginEnd: 5, marginTop: -1 },
  title: { flexGrow: 1, flexShrink: 1 },
})
