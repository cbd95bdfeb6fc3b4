/*
 * Rejects each request with an error, made anew for every call.
 */
import type { Files } from './types'

const unavailable = () => Promise.reject(new Error('No files on this device'))

export const files: Files = {
  write: unavailable,
  readBase64: unavailable,
  formFile: unavailable,
}
