/*
 * Draws a fixed row of emoji buttons and hands the pressed one to the caller as a string. It keeps
 * no state, so where the emoji goes is up to the caller.
 */
import { StyleSheet, View } from 'react-native'
import { Radius, Text, ThemedTouchable } from '#/ui'

/**
 * Each string is also its button's key, so none may occur twice. One emoji can span several string
 * units: '💪' has a length of 2.
 */
const EMOJIS = ['💪', '🔥', '🚀', '🎖️', '🏋️‍♀️', '👏', '😮', '🧐']

export function EmojiSuggestionSelector({ onSelect }: { onSelect(emoji: string): void }) {
  return (
    <View style={styles.row}>
      {EMOJIS.map((emoji) => (
        <ThemedTouchable
          key={emoji}
          iosVariant="opacity"
          aria-label={emoji}
          onPress={() => onSelect(emoji)}
          style={styles.emoji}
        >
          <Text size={20}>{emoji}</Text>
        </ThemedTouchable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    // It gives way to the text above the keyboard of a phone on its side.
    flexShrink: 100,
    justifyContent: 'space-evenly',
    marginBottom: -4,
    overflow: 'hidden',
  },
  emoji: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.Full,
  },
})
