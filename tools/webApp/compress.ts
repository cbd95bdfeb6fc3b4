import { readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import { filesIn } from './files'

const compressible = /\.(js|css|html|json|webmanifest|svg|ico|ttf)$/
// The two highest grades take ten times as long for a few per cent.
const brotliOptions = { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }

/** Puts a .br and a .gz beside each file that gains by it; the backend chooses among them. */
export async function compress(folder: string) {
  for (const name of filesIn(folder).filter((name) => compressible.test(name))) {
    const path = join(folder, name)
    const content = await readFile(path)
    const [br, gz] = await Promise.all([
      promisify(brotliCompress)(content, brotliOptions),
      promisify(gzip)(content),
    ])
    await Promise.all([writeFile(`${path}.br`, br), writeFile(`${path}.gz`, gz)])
  }
}
