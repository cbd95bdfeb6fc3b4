/*
 * Draws a square mock-up of a social post, with the app's logo and name above a text field that is
 * edited in place. The text comes from the admin store and goes back there on typing, so it
 * outlives the screen's own mounting.
 */
import { View } from 'react-native'
import { Consts } from '#/services/constants'
import { useAdminStore } from '#/state/admin/adminStore'
import { createStyleSheet, ScreenScrollView, Text, Trenvo, useStyles } from '#/ui'
import { ThemedTextInput } from '#/ui/components/rows/ThemedTextInput'

/** A square post, to be cut out of a screenshot. */
export default function TwitterScreenshotsScreen() {
  const styles = useStyles(themed)
  // Selecting this one field keeps other changes in the admin store from rendering the screen
  // again.
  const message = useAdminStore((state) => state.socialPostMessage)

  return (
    <ScreenScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.post}>
        <View style={styles.author}>
          <Trenvo size={50} />
          <View>
            <Text size={15.6} weight="600">
              {Consts.appName}
            </Text>
            <Text size={15.6} color="inactive">
              @trenvo
            </Text>
          </View>
        </View>
        <ThemedTextInput
          multiline
          placeholder="Text of the post"
          style={styles.message}
          value={message}
          onChangeText={useAdminStore.getState().setScreenshotPost}
        />
      </View>
    </ScreenScrollView>
  )
}

/**
 * The ratio of 1 makes the post as tall as it is wide. The growing content area lets it sit in the
 * vertical middle, and the grey page marks the edges to cut along.
 */
const themed = createStyleSheet((colors) => ({
  page: { backgroundColor: colors.Gray(3) },
  content: { flexGrow: 1, justifyContent: 'center' },
  post: {
    aspectRatio: 1,
    justifyContent: 'center',
    paddingHorizontal: 17,
    backgroundColor: colors.Background,
  },
  author: { flexDirection: 'row', alignItems: 'center', gap: 11 },
  message: {
    marginTop: 25.2,
    paddingHorizontal: 0,
    fontSize: 23,
    fontWeight: '300',
    lineHeight: 32.5,
    letterSpacing: -0.04,
  },
}))
