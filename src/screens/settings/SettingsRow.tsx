/*
 * Draws settings as pressable lines with an optional icon and check mark, gathered on rounded
 * cards. RowGroup supplies the card and the dividers, and SettingsRow draws a line without knowing
 * its place in the group. Colours of the card come from the theme through `sheet`, while measures
 * that stay the same in each theme are in `styles`.
 */
import { Children, Fragment, type PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  createStyleSheet,
  Divider,
  Icon,
  type IconSpec,
  Spacing,
  Text,
  ThemedTouchable,
  useStyles,
  useTheme,
} from '#/ui'

/** Rows that belong together, on one card. */
export function RowGroup({ children }: PropsWithChildren) {
  const { card } = useStyles(sheet)
  // toArray drops null, undefined and booleans, so a row left out by a condition leaves no stray
  // divider: [A, false, B] gives A, divider, B.
  return (
    <View style={card}>
      {Children.toArray(children).map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows of a group never change places
        <Fragment key={index}>
          {index > 0 && <Divider style={styles.divider} />}
          {row}
        </Fragment>
      ))}
    </View>
  )
}

interface Props {
  title: string
  onPress: () => void
  icon?: IconSpec
  isDestructive?: boolean
  /** For rows of which one is chosen. */
  isChecked?: boolean
}

export function SettingsRow({ title, onPress, icon, isDestructive, isChecked }: Props) {
  const { colors } = useTheme()
  const color = isDestructive ? colors.Red : colors.Font
  // Leaving isChecked out keeps the row a button, while false makes it a radio that is not chosen.
  // Spreading `false` adds nothing, and the spread must come after role="button" for the radio
  // role to win.
  const choice = isChecked !== undefined && { role: 'radio' as const, 'aria-checked': isChecked }
  return (
    <ThemedTouchable role="button" {...choice} onPress={onPress} style={styles.row}>
      {icon && <Icon {...icon} size={22} color={color} style={styles.icon} />}
      <Text style={[styles.title, { color }]}>{title}</Text>
      {isChecked && <Icon name="checkmark" size={22} />}
    </ThemedTouchable>
  )
}

/**
 * The hidden overflow clips the first and last rows to the card's round corners.
 */
const sheet = createStyleSheet((colors) => ({
  card: { backgroundColor: colors.BackgroundSecondary, borderRadius: 12, overflow: 'hidden' },
}))

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: Spacing.Horizontal,
  },
  icon: { width: 24, textAlign: 'center' },
  title: { flex: 1 },
  divider: { marginStart: Spacing.Horizontal },
})
