import type { ComponentProps } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Spacing } from '../layout/spacing'
import { SectionHeader, type SectionHeaderProps } from '../navHeaders/SectionHeader'
import { EmptyPlaceholder } from '../pieces/EmptyPlaceholder'
import { FlatListCarousel } from './FlatListCarousel'

interface Props<Item>
  extends Pick<SectionHeaderProps, 'rightButton' | 'actions' | 'hideDivider'>,
    Pick<ComponentProps<typeof FlatListCarousel<Item>>, 'data' | 'renderItem' | 'keyExtractor'> {
  sectionTitle?: string
  emptyPlaceholderTitle?: string
  emptyPlaceholderDescription?: string
  style?: StyleProp<ViewStyle>
}

/** A titled section of cards that are 200 wide. */
export function SectionCarousel<Item>(props: Props<Item>) {
  const { sectionTitle, rightButton, actions, hideDivider, style, ...rest } = props
  const { emptyPlaceholderTitle, emptyPlaceholderDescription, ...list } = rest
  return (
    <View style={style}>
      <SectionHeader
        title={sectionTitle}
        rightButton={rightButton}
        actions={actions}
        hideDivider={hideDivider}
      />
      <FlatListCarousel {...list} itemWidth={200} />
      {!list.data?.length && (
        <View style={styles.empty}>
          <EmptyPlaceholder title={emptyPlaceholderTitle} subtitle={emptyPlaceholderDescription} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  empty: { marginHorizontal: Spacing.Large, paddingVertical: Spacing.Large },
})
