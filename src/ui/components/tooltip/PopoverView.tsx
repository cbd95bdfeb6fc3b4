/*
 * Draws the content of a tooltip's bubble: title, description, an optional link and an optional
 * cross. It keeps no state of its own. Whatever is pressed in here ends in the `close` it was
 * given, and the bubble's or the link's own handler runs along with it.
 */
import { View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { LinkButton } from '../../buttons/LinkButton'
import { OpacityTouchable } from '../../buttons/OpacityTouchable'
import { Icon } from '../../icons/Icon'
import { HEADER_ICON_SIZE } from '../../layout/measures'
import { Radius } from '../../layout/radius'
import { Text } from '../../text/Text'
import { EDGE } from '../../theme/keepsColor'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'
import { useTheme } from '../../theme/ThemeContext'

export interface PopoverProps {
  /** A text is a title alone. */
  popover?: string | { title?: string; description?: string; onPress?: () => void }
  /** A link under the text. */
  button?: { title: string; onPress?: () => void }
}

interface Props extends PopoverProps {
  hasCross: boolean
  close: () => void
}

/**
 * Brings both forms to one shape: 'Hi' becomes { title: 'Hi' }, and undefined gives an undefined
 * title, for which nothing is drawn. `TooltipLayer` builds the text for screen readers from the
 * same result.
 */
export const popoverTexts = (popover: PopoverProps['popover']) =>
  typeof popover === 'object' ? popover : { title: popover }

/** What stands in a tooltip's bubble. */
export function PopoverView({ popover, button, hasCross, close }: Props) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const styles = useStyles(themed)
  const { title, description, onPress } = popoverTexts(popover)
  const texts = (
    <>
      {title ? (
        <Text variant="callout" weight="600">
          {title}
        </Text>
      ) : null}
      {description ? (
        <Text variant="subhead" color="inactive" weight="400">
          {description}
        </Text>
      ) : null}
    </>
  )

  // Here the handler runs first and the closing follows; `pressLink` does it the other way round.
  function pressBubble() {
    onPress?.()
    close()
  }

  // Reached only if the button has an `onPress`, since without one the link isn't drawn at all.
  function pressLink() {
    close()
    button?.onPress?.()
  }

  return (
    <View style={styles.bubble}>
      <View style={styles.column}>
        {onPress ? <OpacityTouchable onPress={pressBubble}>{texts}</OpacityTouchable> : texts}
        {button?.onPress && (
          <View style={styles.link}>
            <LinkButton title={button.title} style={styles.linkText} onPress={pressLink} />
          </View>
        )}
      </View>
      {hasCross && (
        <OpacityTouchable
          aria-label={t('common.button.hide')}
          hitSlop={10}
          style={styles.cross}
          onPress={close}
        >
          <Icon name="close" size={HEADER_ICON_SIZE} color={colors.Inactive} />
        </OpacityTouchable>
      )}
    </View>
  )
}

/**
 * The pointer in `TooltipLayer` is painted in the same `Gray(5)` as the bubble; change both
 * together or the two come apart. The column may shrink, so that a long text wraps and leaves the
 * cross its room.
 */
const themed = createStyleSheet((colors) => ({
  bubble: {
    ...EDGE,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: Radius.Medium,
    borderCurve: 'continuous',
    backgroundColor: colors.Gray(5),
    boxShadow: '0 0 40px rgba(0, 0, 0, 0.35)',
  },
  column: { flexShrink: 1 },
  link: { alignSelf: 'flex-start', marginTop: 4 },
  linkText: { fontSize: 15, fontWeight: '500', textDecorationLine: 'underline' },
  cross: { marginEnd: -4 },
}))
