/*
 * Turns the place of a row into corners, fill and divider. There is no view for the card as a
 * whole: neighbouring rows form it, the first rounding its top and the last its bottom. In the
 * classic look a row has neither fill nor rounding of its own, and keeps its divider.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsSplitView } from '../../contexts/splitView'
import { NAV_ROW_RADIUS } from '../../layout/measures'
import { Spacing } from '../../layout/spacing'
import { Divider } from '../../pieces/Divider'
import { useTheme } from '../../theme/ThemeContext'
import type { RowPlace } from './rowPlace'

export interface RowContainerProps extends PropsWithChildren<RowPlace> {
  /**
   * Wins over the fill derived from `background`, in both looks.
   */
  backgroundColorBase?: string
  /** Moves the start of the divider further in. */
  dividerExtraMargin?: number
}

/** The body of a row: its share of the card, and the line under it. */
export function RowContainer(props: RowContainerProps) {
  const { isNewDesign, background, backgroundColorBase, dividerExtraMargin = 0, children } = props
  const { colors } = useTheme()
  const isSplitView = useIsSplitView()
  // A title above starts a new card even in the middle of a group. An empty title doesn't count
  // here.
  const opensCard = isNewDesign && Boolean(props.isFirst || props.largeTitle || props.headerTitle)
  // Also decides on the divider: the row that closes a card has none. In the classic look this is
  // false, so even the last row draws one.
  const closesCard = isNewDesign && Boolean(props.isLast || props.footerTitle)
  const fill = isNewDesign ? colors.Gray(background === 'secondary' ? 5 : 6) : undefined
  return (
    <View
      style={[
        styles.body,
        { backgroundColor: backgroundColorBase ?? fill },
        isNewDesign && Spacing.HorizontalSpacing,
        opensCard && styles.top,
        closesCard && styles.bottom,
      ]}
    >
      {children}
      {!closesCard && (
        <Divider
          style={{
            marginStart: Spacing.Large + dividerExtraMargin,
            marginEnd: isSplitView ? Spacing.Large : 0,
          }}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  body: { overflow: 'hidden', borderCurve: 'continuous' },
  top: { borderTopLeftRadius: NAV_ROW_RADIUS, borderTopRightRadius: NAV_ROW_RADIUS },
  bottom: { borderBottomLeftRadius: NAV_ROW_RADIUS, borderBottomRightRadius: NAV_ROW_RADIUS },
})
