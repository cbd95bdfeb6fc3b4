/*
 * Shows the icon as a labelled image, in the theme's font colour by default.
 */
import type { ComponentProps } from 'react'
import { useTheme } from '../theme/ThemeContext'
import { TrenvoIcon } from './TrenvoIcon'

type Props = Pick<ComponentProps<typeof TrenvoIcon>, 'size' | 'color' | 'style'>

/** The logo. */
export function Trenvo(props: Props) {
  const { colors } = useTheme()
  // A `color` passed in wins, even as undefined, which ends in the icon's own gray. Role and label
  // can't be replaced.
  return <TrenvoIcon color={colors.Font} {...props} role="img" accessibilityLabel="Trenvo" />
}
