import { useEffect, useState } from 'react'
import { isWeb } from '#/platform/flags'
import { systemKeyboard } from '#/platform/systemKeyboard'
import { all } from '#/utils/subscriptions'

/** How much of the page the phone's keyboard covers. A native window makes room by itself. */
export function useCoveredHeight() {
  const [height, setHeight] = useState(0)
  useEffect(() => {
    if (!isWeb) return
    return all(
      systemKeyboard.onDidShow(({ covered }) => setHeight(covered)),
      systemKeyboard.onHide(() => setHeight(0)),
    )
  }, [])
  return height
}
