import type { ReactNode } from 'react'
import { isIOS } from '#/platform/flags'
import { ThemedTouchable, type ThemedTouchableProps } from '../../buttons/ThemedTouchable'
import { useTheme } from '../../theme/ThemeContext'
import type { RowPlace } from './rowPlace'

interface Props extends Omit<ThemedTouchableProps, 'children'> {
  place: RowPlace
  /** While a classic row on iOS is pressed it is a bar in the accent colour, and all on it takes `ink`. */
  children: (look: { pressed: boolean; ink?: string }) => ReactNode
}

/** What a row is pressed by. */
export function RowTouchable({ place: { isNewDesign, background }, children, ...rest }: Props) {
  const { colors } = useTheme()
  const highlight = isNewDesign ? colors.Gray(background === 'secondary' ? 4 : 5) : colors.Primary
  return (
    <ThemedTouchable highlightColor={highlight} rippleColor={colors.Gray(3)} {...rest}>
      {(state) => {
        const pressed = isIOS && state.pressed
        return children({ pressed, ink: pressed && !isNewDesign ? colors.Background : undefined })
      }}
    </ThemedTouchable>
  )
}
