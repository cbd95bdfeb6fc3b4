import { readFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { fileURLToPath, pathToFileURL } from 'node:url'

const picture = {
  uri: pathToFileURL(resolve('assets/images/favicon.png')).href,
  mimeType: 'image/png',
  fileName: 'favicon.png',
}

/** The holder's choice, when the photo library opens. */
export const launchImageLibraryAsync = async () => ({ canceled: false, assets: [picture] })

export class File {
  readonly uri: string

  constructor(uri: string) {
    this.uri = uri
  }

  // At once: a test waits for answers, not for the disk.
  bytes = async () => new Uint8Array(readFileSync(fileURLToPath(this.uri)))
}
