import { Component, type PropsWithChildren } from 'react'
import { errorReporter } from '#/services/logging/errorReporter'
import { lastWindow } from '../navigation/lastWindow'
import CrashScreen from './CrashScreen'

/** Once something below has failed to draw, the crash screen stays until the app restarts. */
export class ErrorBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidCatch(failure: unknown) {
    errorReporter.capture(failure)
    // Or the next window would open the same screen, and fail as well.
    lastWindow.forget()
  }

  override render() {
    return this.state.hasFailed ? <CrashScreen /> : this.props.children
  }
}
