import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isIOS, isWeb } from '#/platform/flags'
import { Spacer } from '../../pieces/Spacer'
import { BottomSheetScrollView } from './BottomSheetScrollView'
import { Sheet, type SheetProps } from './Sheet'
import { SheetHeader, type SheetHeaderOptions } from './SheetHeader'

export type { SheetControls } from './useSheetMotion'

export interface BottomSheetBaseProps extends Omit<SheetProps, 'header' | 'size'> {
  headerOptions?: SheetHeaderOptions
  /**
   * For content that may be taller than a phone on its side. Only wheels and figures go without: they
   * move under the finger themselves. A browser's window can always be too low.
   */
  isScrollView?: boolean
}

/** A sheet as tall as its content. It opens when it is drawn; its owner removes it in `onClose`. */
export function BottomSheetBase(props: BottomSheetBaseProps) {
  const { headerOptions, isScrollView, children, ...rest } = props
  const padding = { paddingBottom: useSafeAreaInsets().bottom + (isIOS ? 10 : 20) }
  return (
    <Sheet
      aria-label={headerOptions?.title ?? headerOptions?.subtitle}
      header={headerOptions ? <SheetHeader {...headerOptions} /> : <Spacer />}
      {...rest}
    >
      {isScrollView || isWeb ? (
        <BottomSheetScrollView contentContainerStyle={padding}>{children}</BottomSheetScrollView>
      ) : (
        <View style={padding}>{children}</View>
      )}
    </Sheet>
  )
}
