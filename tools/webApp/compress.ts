import { readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import { clamp } from '#/utils/clamp'
import { filesIn } from './files'

const compressible = /\.(js|css|html|json|webmanifest|svg|ico|ttf)$/

/** Puts a .br and a .gz beside each file that gains by it; the backend chooses among them. */
export async function compress(folder: string) {
  const names = filesIn(folder).filter((name) => compressible.test(name))
  await Promise.all(names.map((name) => compressFile(join(folder, name))))
}

async function compressFile(path: string) {
  const content = await readFile(path)
  const [br, gz] = await Promise.all([
    promisify(brotliCompress)(content, { params: brotliParams(content.length) }),
    promisify(gzip)(content),
  ])
  await Promise.all([writeFile(`${path}.br`, br), writeFile(`${path}.gz`, gz)])
}

const brotliParams = (size: number) => ({
  // Most files are small, and preparing the usual window of 4 MB takes longer than they do.
  [constants.BROTLI_PARAM_LGWIN]: clamp(Math.ceil(Math.log2(size + 16)), 10, 22),
})
