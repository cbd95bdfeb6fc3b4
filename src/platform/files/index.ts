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
  // All that a phone's `fetch` asks of a file in a form (Expo 58).
  formFile: async ({ uri, name, type }) =>
    ({ name, type, bytes: () => new File(uri).bytes() }) as Partial<Blob> as Blob,
}
