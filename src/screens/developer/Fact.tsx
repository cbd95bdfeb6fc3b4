/*
 * Renders a label followed by its value in bold, both in the same text look.
 */
import type { ComponentProps } from 'react'
import { Text } from '#/ui'

interface Props extends Pick<ComponentProps<typeof Text>, 'variant' | 'color'> {
  label: string
  value: string
}

export function Fact({ label, value, ...look }: Props) {
  return (
    <Text {...look}>
      {label}{' '}
      <Text {...look} weight="bold">
        {value}
      </Text>
    </Text>
  )
}
