import { type RefObject, useLayoutEffect } from 'react'

/** Makes a text area as high as its text. */
export function useGrowingField(field: RefObject<unknown>, isGrowing: boolean) {
  // An area that opens with the focus would have its caret before the text.
  useLayoutEffect(() => {
    const area = field.current
    if (area instanceof HTMLTextAreaElement && area === document.activeElement)
      area.selectionStart = area.value.length
  }, [field])

  // After every drawing, because the text may also have been changed from outside.
  useLayoutEffect(() => {
    const area = field.current
    if (!isGrowing || !(area instanceof HTMLTextAreaElement)) return
    area.rows = 1
    if (CSS.supports('field-sizing', 'content')) {
      area.style.setProperty('field-sizing', 'content')
      return
    }
    const grow = () => {
      const { marginBottom } = area.style
      // Stands in for the field while that is low, or the page would scroll away from the caret.
      area.style.marginBottom = `${area.offsetHeight}px`
      area.style.height = 'auto'
      area.style.height = `${area.scrollHeight}px`
      area.style.marginBottom = marginBottom
    }
    grow()
    area.addEventListener('input', grow)
    return () => area.removeEventListener('input', grow)
  })
}
