import type { ErrorUtils as Handlers } from 'react-native'
import { localCrash } from './local'

declare const ErrorUtils: Handlers

const showFailure = ErrorUtils.getGlobalHandler()
ErrorUtils.setGlobalHandler((failure, isFatal) => {
  localCrash.capture(failure)
  showFailure(failure, isFatal)
})

export { localCrash as crash }
