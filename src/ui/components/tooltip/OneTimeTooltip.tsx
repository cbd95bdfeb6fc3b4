/*
 * Shows a hint once per stored key, on top of a `Tooltip` that only `visible` can open. Three
 * things must agree for that: the hint is due, its screen has the focus, and no blur has
 * interrupted it. Closing stores the flag, which ends it for good.
 */
import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useState } from 'react'
import { useStoredFlag } from '#/services/storage/useStored'
import { useScreenBlur } from '../useScreenBlur'
import { Tooltip, type TooltipProps } from './Tooltip'

interface Props extends Omit<TooltipProps, 'actionType' | 'onClose' | 'visible' | 'delay'> {
  /** One of `MMKVKeys.TOOLTIP`. */
  mmkvKey: string
  condition?: boolean
  /** Tries again whenever its screen gets the focus. */
  showOnFocus?: boolean
}

/** Opens by itself, and never again once it has been closed. */
export function OneTimeTooltip({ mmkvKey, condition = true, showOnFocus, ...rest }: Props) {
  const [wasSeen, setSeen] = useStoredFlag(mmkvKey)
  const navigation = use(NavigationContext)
  const [isInSight, setInSight] = useState(navigation?.isFocused() ?? true)
  const [wasInterrupted, setInterrupted] = useState(false)
  const isDue = condition && !wasSeen

  useEffect(() => navigation?.addListener('focus', () => setInSight(true)), [navigation])
  useScreenBlur(() => {
    setInSight(false)
    // A blur while the hint is due holds it back on return, unless `showOnFocus` is set. A blur
    // before `condition` is met holds nothing back.
    setInterrupted(isDue)
  })

  return (
    <Tooltip
      {...rest}
      actionType="none"
      visible={isDue && isInSight && (showOnFocus || !wasInterrupted)}
      delay={250}
      onClose={() => setSeen(true)}
    />
  )
}
