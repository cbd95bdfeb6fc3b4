/*
 * Shows a title, a quieter message and, where given, a row of buttons in a `ThemedContainer`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Button, type ButtonProps } from '../../buttons/Button'
import { Spacing } from '../../layout/spacing'
import { Spacer } from '../../pieces/Spacer'
import { Text } from '../../text/Text'
import { ThemedContainer } from './ThemedContainer'

interface Props {
  title: string
  message: string
  /**
   * The title, or else the `aria-label`, becomes the React key, so it must differ between the
   * buttons of one card.
   */
  buttons?: readonly ButtonProps[]
  rootStyle?: StyleProp<ViewStyle>
}

/**
 * A button's own `size` and `variant` replace the defaults here. The card's top margin comes after
 * `rootStyle`, so a `marginTop` from the caller has no effect.
 */
export function MessageCard({ title, message, buttons, rootStyle }: Props) {
  return (
    <ThemedContainer rootStyle={[rootStyle, styles.card]}>
      <Text variant="headline">{title}</Text>
      <Spacer />
      <Text variant="callout" color="inactive">
        {message}
      </Text>
      <Spacer x={2} />
      <View style={styles.buttons}>
        {buttons?.map((button) => (
          <Button
            key={button.title ?? button['aria-label']}
            size="medium"
            variant="outline"
            {...button}
            style={[styles.button, button.style]}
          />
        ))}
      </View>
    </ThemedContainer>
  )
}

/**
 * Equal flex shares the width: two buttons get half each, less the gap.
 */
const styles = StyleSheet.create({
  card: { marginTop: Spacing.Base },
  buttons: { flexDirection: 'row', columnGap: Spacing.Base },
  button: { flex: 1 },
})
