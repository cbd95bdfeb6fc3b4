interface Ripple {
  color: string
  isBehindContent?: boolean
  /** Where the finger is; a press of a key starts in the middle. */
  at: { pageX?: number; pageY?: number }
}

const GROWTH = { duration: 300, easing: 'cubic-bezier(0.2, 0, 0, 1)', fill: 'forwards' } as const
const FADE = { duration: 250, fill: 'forwards' } as const

/**
 * Draws a wave over an element of the page and returns what ends it. It works on the page itself,
 * so that thousands of touchables cost nothing until one is pressed.
 */
export function startRipple(surface: HTMLElement, { color, isBehindContent, at }: Ripple) {
  const { left, top, width, height } = surface.getBoundingClientRect()
  const x = at.pageX === undefined ? width / 2 : at.pageX - window.scrollX - left
  const y = at.pageY === undefined ? height / 2 : at.pageY - window.scrollY - top
  // Reaches the farthest corner.
  const radius = Math.hypot(Math.max(x, width - x), Math.max(y, height - y))

  const layer = document.createElement('div')
  layer.style.cssText = `position:absolute;inset:0;overflow:hidden;border-radius:inherit;
    pointer-events:none;opacity:0.2;z-index:${isBehindContent ? -1 : 'auto'}`
  const wave = document.createElement('div')
  wave.style.cssText = `position:absolute;left:${x - radius}px;top:${y - radius}px;
    width:${2 * radius}px;height:${2 * radius}px;border-radius:50%;background:${color}`
  layer.append(wave)
  surface.append(layer)

  const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches
  if (!isCalm) wave.animate({ transform: ['scale(0.1)', 'scale(1)'] }, GROWTH)

  return async () => {
    await layer.animate({ opacity: 0 }, FADE).finished
    layer.remove()
  }
}
