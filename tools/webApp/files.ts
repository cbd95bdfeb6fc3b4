import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import { join, relative } from 'node:path'

/** Relative to the folder, and in the same order on every machine. */
export const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map(({ parentPath, name }) => relative(folder, join(parentPath, name)).replaceAll('\\', '/'))
    .sort()

export const hashOf = (content: string | Buffer) =>
  createHash('sha256').update(content).digest('base64url')

export const hashOfFile = (path: string) => hashOf(readFileSync(path))
