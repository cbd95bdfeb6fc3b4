import { LinearGradient } from 'expo-linear-gradient'
import { type ComponentProps, type PropsWithChildren, useState } from 'react'
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { app } from '#/platform/app'
import { isIOS } from '#/platform/flags'
import { LinkButton } from '../../buttons/LinkButton'
import { Text } from '../../text/Text'
import { setOpacity } from '../../theme/colorMath'
import { useTheme } from '../../theme/ThemeContext'

interface Props {
  ref?: ComponentProps<typeof View>['ref']
  numberOfLines?: number
  style?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** What lies behind the text; the last words fade into it. */
  backgroundColor?: string
}

/** A text cut to some lines, with a link to the rest where there is one. */
export function ExpandableText(props: PropsWithChildren<Props>) {
  const { width } = useWindowDimensions()
  const text = typeof props.children === 'string' ? props.children : ''
  const [expandedText, setExpandedText] = useState<string>()
  const expansion = {
    isExpanded: text === expandedText,
    setExpanded: (isExpanded: boolean) => setExpandedText(isExpanded ? text : undefined),
  }
  // Each text is measured afresh, as after the phone has been turned, or its end might be out of reach.
  return <MeasuredText key={`${width} ${text}`} {...props} {...expansion} />
}

interface Expansion {
  isExpanded: boolean
  setExpanded: (isExpanded: boolean) => void
}

function MeasuredText(props: PropsWithChildren<Props & Expansion>) {
  const { ref, numberOfLines, style, containerStyle, isExpanded, setExpanded, children } = props
  const { t, locale } = useLocalize()
  const { colors } = useTheme()
  const { backgroundColor = colors.Background } = props
  const [fullHeight, setFullHeight] = useState(0)
  const [isTruncated, setTruncated] = useState(isExpanded)
  const fontSize = StyleSheet.flatten(style)?.fontSize ?? 14
  const title = t(isExpanded ? 'common.button.show_less' : 'common.button.show_more')

  // The text is drawn whole first, and cut once its height is known.
  function measure(height: number) {
    if (fullHeight === 0) setFullHeight(height)
    else if (height > 0 && !isExpanded) setTruncated(height < fullHeight)
  }

  return (
    <View ref={ref} style={containerStyle}>
      <Text
        numberOfLines={fullHeight === 0 || isExpanded ? undefined : numberOfLines}
        style={[{ fontSize }, style, { color: colors.Font }]}
        onLayout={({ nativeEvent }) => measure(Math.floor(nativeEvent.layout.height))}
      >
        {children}
      </Text>
      {isTruncated && (
        // Over the whole text the link would hide its last words for good.
        <View style={[styles.link, !isExpanded && styles.overLastLine]}>
          <LinearGradient
            colors={[setOpacity(backgroundColor, 0.1), backgroundColor]}
            start={{ x: app.isRTL() ? 1 : 0, y: 0 }}
            end={{ x: app.isRTL() ? 0 : 1, y: 0 }}
            style={styles.fade}
          />
          <View style={{ backgroundColor }}>
            <LinkButton
              title={title.toLocaleLowerCase(locale)}
              containerStyle={isIOS && styles.flat}
              style={{ fontSize }}
              onPress={() => setExpanded(!isExpanded)}
            />
          </View>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignSelf: 'flex-end' },
  overLastLine: { position: 'absolute', bottom: 0, end: 0 },
  fade: { width: 40 },
  // Only on iOS the padding of a link takes room, and would lift the link above its line.
  flat: { paddingVertical: 0 },
})
