import { join } from 'node:path'

/** What the backend keeps, by place in its data folder. */
export function dataFiles(dataDir: string) {
  return {
    database: join(dataDir, 'trenvo.sqlite'),
    secrets: join(dataDir, 'secrets.json'),
    /** Written by hand, if at all. */
    remoteConfig: join(dataDir, 'remote-config.json'),
  }
}
