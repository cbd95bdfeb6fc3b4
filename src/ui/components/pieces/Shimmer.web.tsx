import { type CSSProperties, useEffect, useId, useRef } from 'react'
import { useReducedMotion } from 'react-native-reanimated'
import type { ShimmerProps } from './Shimmer'

const SWEEP = [
  { maskPosition: '-100vw 0', easing: 'ease-in-out' },
  { maskPosition: '100vw 0' },
  { maskPosition: '100vw 0' },
]

/**
 * A browser cannot use views as a mask (Chromium 156). So the children are drawn twice, each time filled
 * with one colour, and a moving gradient lets a band of the bright ones through.
 */
export function Shimmer({ color, shinyColor, children }: ShimmerProps) {
  const id = useId()
  const band = useRef<HTMLDivElement>(null)
  const isCalm = useReducedMotion()

  useEffect(() => {
    if (isCalm) return
    const sweep = band.current?.animate(SWEEP, { duration: 4000, iterations: Infinity })
    return () => sweep?.cancel()
  }, [isCalm])

  return (
    // Forced colours put a box behind each text, which the filters would fill, too (Chromium 156).
    <div style={{ position: 'relative', flexGrow: 1, forcedColorAdjust: 'none' }}>
      <svg aria-hidden="true" width={0} height={0} style={{ position: 'absolute' }}>
        {[color, shinyColor].map((fill, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the two colours may be the same
          <filter key={index} id={id + index} colorInterpolationFilters="sRGB">
            <feFlood floodColor={fill} />
            <feComposite in2="SourceAlpha" operator="in" />
          </filter>
        ))}
      </svg>
      <div style={{ filter: `url(#${id}0)` }}>{children}</div>
      <div ref={band} inert aria-hidden style={{ ...BAND, filter: `url(#${id}1)` }}>
        {children}
      </div>
    </div>
  )
}

const BAND: CSSProperties = {
  position: 'absolute',
  inset: 0,
  maskImage: 'linear-gradient(to right, transparent, black, transparent)',
  maskRepeat: 'no-repeat',
  maskPosition: '100vw 0',
}
