import { File, Paths } from 'expo-file-system'
import type { Files } from './types'

export const files: Files = {
  async write(name, text) {
    const file = new File(Paths.document, name)
    file.create({ overwrite: true })
    await file.write(text)
    return file.uri
  },
  readBase64: (uri) => new File(uri).base64(),
  // On phones a form reads the file itself when it is sent, and wants only this record.
  formFile: async (entry) => entry as unknown as Blob,
}
