import { useMemo } from 'react'
import { useTheme } from '#/ui'
import type { ChartPoint } from './kit/types'
import { LineChart } from './LineChart'

interface Props {
  data: readonly ChartPoint[]
  /** With the point's place in `data`. */
  onCirclePress?: (index: number) => void
  height?: number
}

/** One smooth line with a dot on every point. */
export function BaseChart({ data, onCirclePress, height = 250 }: Props) {
  const { colors } = useTheme()
  const lines = useMemo(
    () => [{ data, color: colors.Primary, dotColor: colors.SecondaryFill }],
    [data, colors],
  )
  return <LineChart lines={lines} height={height} onPointPress={onCirclePress} />
}
