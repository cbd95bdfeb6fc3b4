/** Safari takes seconds to get a large picture back from the graphics processor (WebKitGTK 2.50). */
export function memoryCanvas(width: number, height: number) {
  const canvas = document.createElement('canvas')
  Object.assign(canvas, { width, height })
  canvas.getContext('2d', { willReadFrequently: true })
  return canvas
}
