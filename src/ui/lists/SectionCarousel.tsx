/*
 * Puts a `SectionHeader` above either a `FlatListCarousel` or a dashed box with a placeholder.
 * Which of the two is drawn depends on `data` alone, and the header stays in both cases.
 */
import type { ComponentProps } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Radius } from '../layout/radius'
import { Spacing } from '../layout/spacing'
import { SectionHeader, type SectionHeaderProps } from '../navHeaders/SectionHeader'
import { EmptyPlaceholder } from '../pieces/EmptyPlaceholder'
import { createStyleSheet, useStyles } from '../theme/styleSheets'
import { FlatListCarousel } from './FlatListCarousel'

interface Props<Item>
  extends Pick<SectionHeaderProps, 'rightButton' | 'actions' | 'hideDivider'>,
    Pick<
      ComponentProps<typeof FlatListCarousel<Item>>,
      'data' | 'renderItem' | 'keyExtractor' | 'itemWidth' | 'testID'
    > {
  sectionTitle?: string
  /**
   * Used only while `data` is missing or has no entries, like the description.
   */
  emptyPlaceholderTitle?: string
  emptyPlaceholderDescription?: string
  /**
   * For the view around header and cards; it does not reach the carousel.
   */
  style?: StyleProp<ViewStyle>
}

/** A titled section of cards, 200 wide unless `itemWidth` says otherwise. */
export function SectionCarousel<Item>(props: Props<Item>) {
  const { sectionTitle, rightButton, actions, hideDivider, style, ...rest } = props
  // What remains in `list` is spread after the default width, so a given `itemWidth` wins. That
  // width also sets where the carousel snaps: every 200 plus the spacing between cards by default.
  const { emptyPlaceholderTitle, emptyPlaceholderDescription, ...list } = rest
  const styles = useStyles(themed)
  return (
    <View style={style}>
      <SectionHeader
        title={sectionTitle}
        rightButton={rightButton}
        actions={actions}
        hideDivider={hideDivider}
      />
      {list.data?.length ? (
        <FlatListCarousel itemWidth={200} {...list} />
      ) : (
        <View style={styles.empty}>
          <EmptyPlaceholder title={emptyPlaceholderTitle} subtitle={emptyPlaceholderDescription} />
        </View>
      )}
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  empty: {
    marginHorizontal: Spacing.Horizontal,
    marginBottom: 10,
    padding: Spacing.Large,
    borderWidth: 1.2,
    borderStyle: 'dashed',
    borderColor: colors.Gray(3),
    borderRadius: Radius.Large,
  },
}))
