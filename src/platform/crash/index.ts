import type { ErrorUtils as Handlers } from 'react-native'
import { localCrash } from './local'

declare const ErrorUtils: Handlers
declare const HermesInternal: {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean
    onUnhandled(id: number, failure: unknown): void
  }): void
}

const showFailure = ErrorUtils.getGlobalHandler()
ErrorUtils.setGlobalHandler((failure, isFatal) => {
  localCrash.capture(failure)
  showFailure(failure, isFatal)
})

// In development React Native shows failed promises itself; a built app would never hear of them
// (React Native 0.88).
if (!__DEV__) {
  HermesInternal.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, failure) => localCrash.capture(failure),
  })
}

export { localCrash as crash }
