/*
 * Lays out a full-screen page about a weekly streak: a large bolt with a count, the longest
 * streak, a reminder and a button. It reads and stores no workout data. What varies is the theme,
 * the size of the window and the navigation prop, which the button uses to go back.
 */
import { useWindowDimensions, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import type { ScreenProps } from '#/navigation/params/all'
import { Button, createStyleSheet, readableWidth, Spacing, Text, ThemedIcon, useStyles } from '#/ui'

/** A mock-up with fixed numbers and English texts; only the developer menu leads here. */
export default function StreakScreen({ navigation }: ScreenProps<'Streak'>) {
  const styles = useStyles(themed)
  const { height } = useWindowDimensions()
  // The bolt is a quarter of the window's height, so 200 in a window 800 high, and follows a
  // rotation because useWindowDimensions renders the screen again.
  return (
    <SafeAreaView style={styles.screen}>
      <View style={[readableWidth, styles.blocks]}>
        <View style={styles.block}>
          <ThemedIcon secondary type="MaterialIcons" name="bolt" size={height / 4} />
          <Text size={60}>1</Text>
          <Text variant="title0" weight="300" size={30}>
            week streak
          </Text>
        </View>
        <View style={styles.block}>
          <Text variant="title2">147</Text>
          <View style={styles.caption}>
            <Text variant="subhead">Longest streak</Text>
            <ThemedIcon secondary type="MaterialIcons" name="offline-bolt" size={14} />
          </View>
        </View>
        <Text style={styles.reminder}>
          Remember: one week without a workout, and the progress of your streak is lost.
        </Text>
        <Button title="I take it seriously" onPress={() => navigation.goBack()} />
      </View>
    </SafeAreaView>
  )
}

/**
 * `blocks` needs its flex of 1 to fill the screen; at the height of its content, space-between
 * would have no room to share out.
 */
const themed = createStyleSheet((colors) => ({
  screen: { flex: 1, backgroundColor: colors.BackgroundSecondary },
  blocks: { flex: 1, justifyContent: 'space-between', padding: Spacing.Large },
  block: { alignItems: 'center' },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  reminder: { textAlign: 'center' },
}))
