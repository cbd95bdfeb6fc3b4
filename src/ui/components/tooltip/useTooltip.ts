import { type ComponentRef, useEffect, useEffectEvent, useId, useRef, useState } from 'react'
import { useWindowDimensions, type View } from 'react-native'
import { app } from '#/platform/app'
import { back } from '#/platform/back'
import { HapticFeedback } from '#/services/haptics'
import { logger } from '#/services/logging/logger'
import { useScreenBlur } from '../useScreenBlur'
import type { Area } from './computeTooltipPosition'
import { FADE_DURATION } from './TooltipLayer'
import { closeTooltip, type DismissMode, useOpenTooltip } from './TooltipProvider'

interface Options {
  dismissMode: DismissMode
  onOpen?: () => void
  onClose?: () => void
}

/** Opens a tooltip where its anchor is now. `anchor` is there until the tooltip has faded out. */
export function useTooltip({ dismissMode, onOpen, onClose }: Options) {
  const id = useId()
  const isOpen = useOpenTooltip((current) => current.id === id)
  const anchorRef = useRef<ComponentRef<typeof View>>(null)
  const [anchor, setAnchor] = useState<Area>()
  const window = useWindowDimensions()

  function open() {
    HapticFeedback.TriggerIos('effectTick')
    anchorRef.current?.measureInWindow((x, top, width, height) => {
      setAnchor({ start: app.isRTL() ? window.width - x - width : x, top, width, height })
      useOpenTooltip.setState({ id, dismissMode })
    })
  }

  const report = useEffectEvent((event: 'open' | 'close') => {
    logger.debug(`[Tooltip] ${id} did ${event}`)
    const listener = event === 'open' ? onOpen : onClose
    listener?.()
  })

  useEffect(() => {
    if (!isOpen) {
      const timer = setTimeout(() => setAnchor(undefined), FADE_DURATION)
      return () => clearTimeout(timer)
    }
    report('open')
    const stopListening = back.onBack(() => {
      closeTooltip()
      return true
    })
    return () => {
      stopListening()
      report('close')
    }
  }, [isOpen])

  useScreenBlur(() => isOpen && closeTooltip())

  return { isOpen, anchor, anchorRef, open }
}
