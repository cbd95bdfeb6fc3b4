/*
 * Lays out a draggable list of names with a hint below it, all in one scroll container. It keeps
 * no order itself: `data` comes from the caller, and the end of a drag is reported through the
 * caller's `onDragEnd`, which has to bring the new order back as `data`.
 */
import type { ComponentProps } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import {
  NestableDraggableFlatList,
  NestableScrollContainer,
} from '../../lists/NestableDraggableFlatList'
import { Divider } from '../../pieces/Divider'
import { Spacer } from '../../pieces/Spacer'
import { useTheme } from '../../theme/ThemeContext'
import { FooterRow } from '../rows/FooterRow'
import { AnimatableDraggableItem } from './AnimatableDraggableItem'

type Props<Item> = Pick<
  ComponentProps<typeof NestableDraggableFlatList<Item>>,
  'data' | 'keyExtractor' | 'onDragEnd'
>

/** A page of names to be put in order. */
export function ReorderList<Item extends { name: string }>(props: Props<Item>) {
  const { t } = useLocalize()
  return (
    <NestableScrollContainer>
      <Spacer x={2} />
      <NestableDraggableFlatList
        {...props}
        hasBareRows
        initialNumToRender={12}
        renderItem={(row) => <AnimatableDraggableItem {...row} />}
        ItemSeparatorComponent={Separator}
      />
      <FooterRow>{t('order.hold_and_drag_to_change_order')}</FooterRow>
    </NestableScrollContainer>
  )
}

/**
 * Stands outside `ReorderList` to keep its identity from one drawing to the next; a component
 * created inside would be mounted anew each time.
 */
function Separator() {
  const { colors } = useTheme()
  return <Divider withHorizontalSpacing color={colors.Gray(3)} />
}
