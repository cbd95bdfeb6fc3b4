/*
 * Holds the open state of one tooltip and the place of its anchor. Opening measures the anchor
 * first and then enters this tooltip's id in the shared context; closing clears that entry. As
 * there is one entry for all, opening another tooltip closes this one.
 */
import { NavigationContext } from '@react-navigation/native'
import { type ComponentRef, use, useEffect, useEffectEvent, useId, useRef, useState } from 'react'
import { useWindowDimensions, type View } from 'react-native'
import { app } from '#/platform/app'
import { HapticFeedback } from '#/services/haptics'
import { logger } from '#/services/logging/logger'
import { useCloseByBack } from '../../layout/useCloseByBack'
import { useScreenBlur } from '../useScreenBlur'
import type { Area } from './computeTooltipPosition'
import { FADE_DURATION } from './TooltipLayer'
import { type DismissMode, TooltipContext } from './TooltipProvider'

interface Options {
  dismissMode: DismissMode
  onOpen?: () => void
  onClose?: () => void
}

/** Opens a tooltip where its anchor is now. `anchor` is there until the tooltip has faded out. */
export function useTooltip({ dismissMode, onOpen, onClose }: Options) {
  const id = useId()
  const { current, setCurrent } = use(TooltipContext)
  const isOpen = current?.id === id
  const close = () => setCurrent(undefined)
  const anchorRef = useRef<ComponentRef<typeof View>>(null)
  const [anchor, setAnchor] = useState<Area>()
  const [lingers, setLingers] = useState(false)
  const window = useWindowDimensions()
  const navigation = use(NavigationContext)

  function open() {
    HapticFeedback.TriggerIos('effectTick')
    anchorRef.current?.measureInWindow((x, top, width, height) => {
      // Its screen may have given way to another meanwhile.
      if (navigation?.isFocused() === false) return
      // `x` counts from the left, `start` from where lines begin: right to left, in a window of
      // 400, an anchor 40 wide at 20 starts at 340.
      setAnchor({ start: app.isRTL() ? window.width - x - width : x, top, width, height })
      setCurrent({ id, dismissMode })
    })
  }

  const report = useEffectEvent((event: 'open' | 'close') => {
    logger.debug(`[Tooltip] ${id} did ${event}`)
    const listener = event === 'open' ? onOpen : onClose
    listener?.()
  })

  useEffect(() => {
    if (!isOpen) {
      // Reopening within the fade cancels this timer, so the layer isn't removed under an open
      // tooltip.
      const timer = setTimeout(() => setLingers(false), FADE_DURATION)
      return () => clearTimeout(timer)
    }
    setLingers(true)
    report('open')
    // As a cleanup this reports a close only after an open, and also when the component unmounts
    // while open.
    return () => report('close')
  }, [isOpen])

  useCloseByBack(close, isOpen)
  useScreenBlur(() => isOpen && close())

  return { isOpen, anchor: isOpen || lingers ? anchor : undefined, anchorRef, open, close }
}
