import { createStore } from 'zustand/vanilla'

/** Whether the blocking spinner covers the app. Calls don't nest: one `hide` ends any number of `show`. */
export const spinnerVisibility = createStore(() => ({ visible: false }))

export const GlobalSpinner = {
  show: () => spinnerVisibility.setState({ visible: true }),
  hide: () => spinnerVisibility.setState({ visible: false }),
}

/** Covers the app until the request has ended, and settles as it does. */
export function withSpinner<Answer>(request: Promise<Answer>): Promise<Answer> {
  GlobalSpinner.show()
  return request.finally(GlobalSpinner.hide)
}
