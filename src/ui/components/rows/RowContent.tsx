/*
 * Lays out one line: icon, then the texts, which take the free width, then whatever control the
 * row passes as children. When `useIsTight` reports too little room, the icon goes and the line
 * may wrap, so that the control moves below the texts instead of squeezing them.
 */
import type { PropsWithChildren } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { ROW_ITEM_HEIGHT } from '../../layout/measures'
import { Spacing } from '../../layout/spacing'
import { useIsTight } from '../../layout/useIsTight'
import { Text } from '../../text/Text'
import { NavIcon, type RowIcon } from './NavIcon'

interface Props {
  icon?: RowIcon
  iconColor?: string
  title?: string
  titleStyle?: StyleProp<TextStyle>
  /** A second line. */
  label?: string
  /**
   * Left undefined, the label takes as many lines as it needs.
   */
  labelNumberOfLines?: number
  /**
   * Replaces the inactive colour of the label. An empty string still counts as given, since only
   * undefined is left out.
   */
  labelColor?: string
  disabled?: boolean
}

/** Icon, title and label of a row. The children stand at its end. */
export function RowContent(props: PropsWithChildren<Props>) {
  const { icon, iconColor, title, titleStyle, label, labelColor, disabled, children } = props
  const isTight = useIsTight()
  return (
    <View style={[styles.line, isTight && styles.wrapping]}>
      {!isTight && <NavIcon icon={icon} color={iconColor} />}
      <View style={[styles.texts, isTight && styles.readable]}>
        <Text
          variant="navigationSmall"
          color={disabled ? 'inactive' : undefined}
          style={titleStyle}
        >
          {title}
        </Text>
        {label ? (
          <Text
            variant="footnote"
            color="inactive"
            numberOfLines={props.labelNumberOfLines}
            style={labelColor !== undefined && { color: labelColor }}
          >
            {label}
          </Text>
        ) : null}
      </View>
      {children}
    </View>
  )
}

/**
 * `texts` has `flex: 1`, which starts from no width and so would never push the children to a
 * second line. `readable` comes after it with a basis of 60: once 60 and the children exceed the
 * line, they wrap, and `flex-end` keeps them at its end.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ROW_ITEM_HEIGHT,
    paddingStart: Spacing.Large,
    paddingEnd: Spacing.Horizontal,
  },
  wrapping: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  readable: { flexBasis: 60 },
  texts: { flex: 1, gap: 2, paddingVertical: 10, paddingEnd: Spacing.Base },
})
