import { createStore } from 'zustand/vanilla'
import { startWaiting } from '#/api'

interface Visibility {
  /** Whether the blocking spinner covers the app. */
  visible: boolean
  /** There while the spinner covers what the user may give up waiting for. */
  giveUp?: () => void
}

/** Calls don't nest: one `hide` ends any number of `show`. */
export const spinnerVisibility = createStore<Visibility>(() => ({ visible: false }))

export const GlobalSpinner = {
  show: (giveUp?: () => void) => spinnerVisibility.setState({ visible: true, giveUp }, true),
  hide: () => spinnerVisibility.setState({ visible: false }, true),
}

/** Covers the app until the request has ended, and settles as it does. */
export function withSpinner<Answer>(request: Promise<Answer>): Promise<Answer> {
  GlobalSpinner.show(startWaiting())
  return request.finally(GlobalSpinner.hide)
}
