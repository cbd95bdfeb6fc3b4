export * from './api'
export * from './describeRequest'
export * from './generated'
export * from './runtime/baseApi'
export * from './runtime/configuration'
export { exists, type Json, mapValues, type Wire } from './runtime/json'
export * from './runtime/querystring'
export {
  type ApiResponse,
  BlobApiResponse,
  JSONApiResponse,
  TextApiResponse,
  VoidApiResponse,
} from './runtime/responses'
export * from './sessionEndedError'
