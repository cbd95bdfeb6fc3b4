/*
 * Draws the inside of a toast: a bar and icon for its type, an image, the texts and a link for its
 * action. It keeps no state: the toast's options come in as props, and a press on the link goes
 * out through `onAction`. One colour, looked up from the type, tints whichever of these parts are
 * drawn, apart from the image and the description.
 */
import { StyleSheet, View } from 'react-native'
import type { ToastOptions } from '#/services/feedback/toast'
import { LinkButton } from '../../buttons/LinkButton'
import { Icon } from '../../icons/Icon'
import { icons } from '../../icons/icons'
import { BlurViewIos } from '../../images/BlurViewIos'
import { ImageWithPreview } from '../../images/ImageWithPreview'
import { Radius } from '../../layout/radius'
import { Text } from '../../text/Text'
import { setOpacity } from '../../theme/colorMath'
import { EDGE } from '../../theme/keepsColor'
import type { ThemePalette } from '../../theme/palette'
import { useTheme } from '../../theme/ThemeContext'

interface Props extends ToastOptions {
  /**
   * Called by the link in place of `primaryAction.onPress`. `ToastWrapper` passes a function that
   * ignores the press ending a drag, and that hides the toast after the action has run.
   */
  onAction: () => void
}

const typeColors = (colors: ThemePalette) => ({
  success: colors.Font,
  info: colors.Blue,
  warning: colors.Orange,
  error: colors.Red,
})

export function ToastContent(props: Props) {
  const { type, text, description, leftImage, primaryAction, onAction } = props
  const { colors } = useTheme()
  // Undefined for a toast without a type, so each use below has to check it first. An error gets
  // `colors.Red`, at 0.6 opacity for the bar; a success colours its title and link but has neither
  // bar nor icon.
  const color = type && typeColors(colors)[type]
  return (
    <BlurViewIos
      blurType={colors.isDark ? 'thickMaterialDark' : 'thickMaterialLight'}
      style={styles.content}
      viewStyle={{ backgroundColor: colors.Gray(5) }}
    >
      {color && type !== 'success' && (
        <>
          <View style={[styles.bar, { backgroundColor: setOpacity(color, 0.6) }]} />
          <Icon {...icons[type]} size={22} color={color} style={styles.icon} />
        </>
      )}
      {leftImage ? <ImageWithPreview image={leftImage} style={styles.image} /> : null}
      <View style={styles.message}>
        {text ? (
          <Text
            variant="callout"
            weight="500"
            testID="toastText"
            style={[styles.text, color && { color }]}
          >
            {text}
          </Text>
        ) : null}
        {description ? (
          <Text variant="callout" testID="toastDescription" style={styles.text}>
            {description}
          </Text>
        ) : null}
        {primaryAction && (
          <LinkButton
            title={primaryAction.label}
            onPress={onAction}
            containerStyle={styles.action}
            style={[styles.underlined, color && { color }]}
          />
        )}
      </View>
    </BlurViewIos>
  )
}

/**
 * The bar is positioned absolutely and takes no room in the row; `overflow` on `content` clips it
 * to the rounded corners. `flexShrink` lets long texts wrap beside the icon and image.
 */
const styles = StyleSheet.create({
  content: {
    ...EDGE,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 10,
    borderRadius: Radius.Large,
    overflow: 'hidden',
  },
  bar: { position: 'absolute', start: 0, top: 0, bottom: 0, width: 8 },
  icon: { marginHorizontal: 4 },
  image: { width: 42, height: 42, marginEnd: 2, borderRadius: Radius.Medium },
  message: { flexShrink: 1, marginHorizontal: 6 },
  text: { flexShrink: 1, marginVertical: 2 },
  action: { alignSelf: 'flex-end' },
  underlined: { textDecorationLine: 'underline' },
})
