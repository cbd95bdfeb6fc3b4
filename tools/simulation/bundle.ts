import { createRequire } from 'node:module'
import { fileURLToPath } from 'node:url'
import { build, type Rolldown } from 'vite'
import { aliases } from '../../vitest.config'
import type { App } from './app'
import type { World } from './world'

export type Launch = (world: World) => App

/** One function holds the whole app, so that a start takes a millisecond and shares nothing. */
export async function bundleApp(): Promise<Launch> {
  const { output } = (await build({
    configFile: false,
    logLevel: 'error',
    publicDir: false,
    // The app sets the language and plugins of dayjs, so each run needs its own.
    resolve: { alias: aliases, noExternal: ['dayjs'] },
    define: { __DEV__: 'false' },
    build: {
      write: false,
      ssr: fileURLToPath(new URL('app.ts', import.meta.url)),
      rolldownOptions: { output: { format: 'cjs', codeSplitting: false } },
    },
  })) as Rolldown.RolldownOutput
  const run = new Function('exports', 'require', 'world', 'Date', 'fetch', output[0].code)
  const require = createRequire(import.meta.url)

  return (world) => {
    class DeviceDate extends Date {
      static override now = world.now
    }
    const exports = {} as { app: App }
    run(exports, require, world, DeviceDate, world.fetch)
    return exports.app
  }
}
