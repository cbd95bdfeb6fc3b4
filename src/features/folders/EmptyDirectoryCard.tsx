/*
 * Draws a pressable card with a heading, a plus icon and the caller's description of what a press
 * does. While the first download runs, the heading says that things are loading, since the folder
 * may not be empty once that is done.
 */
import { View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { isWeb } from '#/platform/flags'
import { useFirstDownload } from '#/services/firstDownload'
import { createStyleSheet, icons, Spacing, Text, ThemedIcon, useStyles } from '#/ui'
import { PressableCard } from '#/ui/components/cards/PressableCard'

interface Props {
  /** What a press does. */
  description: string
  /**
   * Also works while the heading says loading.
   */
  onPress: () => void
}

/** Stands in a folder's carousel until there is something in it. */
export function EmptyDirectoryCard({ description, onPress }: Props) {
  const { t } = useLocalize()
  const styles = useStyles(themed)
  const isDownloading = useFirstDownload(({ isRunning }) => isRunning)
  return (
    <PressableCard
      testID="my-routine-item"
      rootStyle={styles.card}
      style={styles.surface}
      onPress={onPress}
    >
      <Text weight="bold">{t(isDownloading ? 'common.loading' : 'folder.empty_folder')}</Text>
      <View style={styles.offer}>
        <ThemedIcon {...icons.plus} size={20} />
        <Text variant="subhead" style={styles.description}>
          {description}
        </Text>
      </View>
    </PressableCard>
  )
}

/**
 * The height is a minimum, so a longer text makes the card taller, while the width stays fixed.
 * The description may shrink, which lets it wrap beside the icon.
 */
const themed = createStyleSheet((colors) => ({
  card: {
    width: isWeb ? 250 : 200,
    minHeight: isWeb ? 200 : 160,
    flexGrow: 0,
    borderWidth: 1.2,
    borderColor: colors.Inactive,
  },
  surface: { alignItems: 'center', justifyContent: 'center', gap: 2 * Spacing.Base },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  description: { flexShrink: 1 },
}))
