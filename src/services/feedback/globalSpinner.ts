import { createStore } from 'zustand/vanilla'

/** Calls don't nest: one `hide` ends any number of `show`. */
export const spinnerVisibility = createStore(() => ({
  /** Whether the blocking spinner covers the app. */
  visible: false,
  /** Whether it only covers a request, which the user may give up. */
  isRequest: false,
}))

export const GlobalSpinner = {
  show: () => spinnerVisibility.setState({ visible: true, isRequest: false }),
  hide: () => spinnerVisibility.setState({ visible: false }),
}

/** Covers the app until the request has ended, and settles as it does. */
export function withSpinner<Answer>(request: Promise<Answer>): Promise<Answer> {
  spinnerVisibility.setState({ visible: true, isRequest: true })
  return request.finally(GlobalSpinner.hide)
}
