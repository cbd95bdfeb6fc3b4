export * from './api'
export { startWaiting, withDeadline } from './deadline'
export * from './describeRequest'
export * from './generated'
export { underKey, withWriteKeys } from './lostAnswers'
export * from './noAnswerError'
export * from './runtime/baseApi'
export * from './runtime/configuration'
export { knowing } from './runtime/heldRecords'
/** @public */
export { exists, mapValues } from './runtime/json'
export * from './runtime/querystring'
/** @public */
export {
  BlobApiResponse,
  JSONApiResponse,
  TextApiResponse,
  VoidApiResponse,
} from './runtime/responses'
export * from './sessionEndedError'
