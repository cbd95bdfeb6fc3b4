/*
 * Keeps written texts in the page's memory as object URLs and reads addresses back through
 * `fileAt`. `written` holds the latest URL for each name, so that the next write of that name can
 * release it.
 */
import type { Files } from './types'
import { fileAt } from './webFile'

const written = new Map<string, string>()

export const files: Files = {
  async write(name, text) {
    URL.revokeObjectURL(written.get(name) ?? '')
    const uri = URL.createObjectURL(new Blob([text], { type: 'text/plain' }))
    written.set(name, uri)
    // Such an address has room for the file's name only behind a "#".
    return `${uri}#${encodeURIComponent(name)}`
  },
  async readBase64(uri) {
    const file = await fileAt(uri)
    return new Promise((resolve, reject) => {
      const reader = new FileReader()
      // A data URL such as "data:text/plain;base64,SGk=" has its content behind the comma, here
      // "SGk=".
      reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '')
      reader.onerror = () => reject(reader.error)
      reader.readAsDataURL(file)
    })
  },
  formFile: ({ uri, name, type }) => fileAt(uri, name, type),
}
