import { type RefObject, useLayoutEffect } from 'react'

/** Makes a text area as high as its text. */
export function useGrowingField(field: RefObject<unknown>, isGrowing: boolean) {
  // An area that opens with the focus would have its caret before the text (Chromium 156).
  useLayoutEffect(() => {
    const area = field.current
    if (area instanceof HTMLTextAreaElement && area === document.activeElement)
      area.selectionStart = area.value.length
  }, [field])

  // After every drawing, because the text may also have been changed from outside.
  useLayoutEffect(() => {
    if (isGrowing && field.current instanceof HTMLTextAreaElement) fitHeight(field.current)
  })

  useLayoutEffect(() => {
    const area = field.current
    if (!isGrowing || !(area instanceof HTMLTextAreaElement) || growsByItself()) return
    const grow = () => fitHeight(area)
    area.addEventListener('input', grow)
    // In another width its lines break anew, and in a hidden screen it has no height at all.
    const resizing = new ResizeObserver(grow)
    resizing.observe(area)
    return () => {
      area.removeEventListener('input', grow)
      resizing.disconnect()
    }
  }, [field, isGrowing])
}

const growsByItself = () => CSS.supports('field-sizing', 'content')

function fitHeight(area: HTMLTextAreaElement) {
  area.rows = 1
  if (growsByItself()) {
    area.style.setProperty('field-sizing', 'content')
    return
  }
  const { marginBottom } = area.style
  // The margin stands in for the field while that is low, or the page would scroll away from the caret.
  area.style.marginBottom = `${area.offsetHeight}px`
  area.style.height = 'auto'
  area.style.height = `${area.scrollHeight}px`
  area.style.marginBottom = marginBottom
}
