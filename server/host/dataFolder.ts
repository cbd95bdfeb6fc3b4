import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { explained, HostProblem } from './hostProblem'

/** What the backend keeps, by place in its data folder. */
export function dataFiles(dataDir: string) {
  return {
    database: join(dataDir, 'trenvo.sqlite'),
    secrets: join(dataDir, 'secrets.json'),
    /** Written by hand, if at all. */
    remoteConfig: join(dataDir, 'remote-config.json'),
    /** There only while the disk is tried. */
    healthCheck: join(dataDir, 'health-check'),
  }
}

/** Without the file, an empty record. Node 24 quotes a damaged one, which could tell a secret. */
export function readJson(file: string, remedy: string): object {
  if (!existsSync(file)) return {}
  try {
    const content = JSON.parse(readFileSync(file, 'utf8'))
    if (content instanceof Object) return content
  } catch (failure) {
    if (!(failure instanceof SyntaxError)) throw explained(failure, file)
  }
  throw new HostProblem(`${file} is damaged. ${remedy}`)
}
