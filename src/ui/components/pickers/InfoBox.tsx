/*
 * Puts an explanation in small italics, a line and a centred link into a gray box. The explanation
 * comes from the caller as finished text, while the link's title is translated here. Only the link
 * can be pressed, not the box.
 */
import { View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { LinkButton } from '../../buttons/LinkButton'
import { Radius } from '../../layout/radius'
import { Spacing } from '../../layout/spacing'
import { Divider } from '../../pieces/Divider'
import { Text } from '../../text/Text'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'

/** A short explanation, with a link to a longer one. */
export function InfoBox({ content, onMorePress }: { content: string; onMorePress?: () => void }) {
  const { t } = useLocalize()
  const styles = useStyles(themed)
  return (
    <View style={styles.box}>
      <Text variant="footnote" color="inactive" style={styles.content}>
        {content}
      </Text>
      <Divider style={styles.divider} />
      <View style={styles.link}>
        <LinkButton size="small" title={t('common.find_out_more')} onPress={onMorePress} />
      </View>
    </View>
  )
}

/**
 * The gap below the divider is made of two halves, its own margin and the padding of the link, and
 * so equals the one above it. Change them together.
 */
const themed = createStyleSheet((colors) => ({
  box: {
    ...Spacing.HorizontalSpacing,
    padding: Spacing.Base,
    borderRadius: Radius.Small,
    backgroundColor: colors.Gray(6),
  },
  content: { fontStyle: 'italic', textAlign: 'justify' },
  divider: { marginTop: Spacing.Base, marginBottom: Spacing.Base / 2 },
  link: { alignItems: 'center', paddingTop: Spacing.Base / 2 },
}))
