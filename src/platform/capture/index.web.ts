import { memoryCanvas } from '../memoryCanvas'
import type { Capture } from './types'

/** In pixels, however small the window is: what feeds show without enlarging it. */
const WIDTH = 1080

export const capture: Capture = {
  async view(ref) {
    const { default: draw } = await import('html2canvas-pro')
    const element = ref.current as unknown as HTMLElement | null
    if (!element) throw new Error('The view to capture is not on the screen')
    const scale = WIDTH / element.offsetWidth
    const canvas = memoryCanvas(WIDTH, Math.floor(element.offsetHeight * scale))
    await draw(element, { canvas, scale, backgroundColor: null, logging: false })
    return canvas.toDataURL('image/png')
  },
}
