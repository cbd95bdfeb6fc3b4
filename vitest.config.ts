import { readdirSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { defineConfig } from 'vitest/config'

const src = fileURLToPath(new URL('./src', import.meta.url))
const facilities = readdirSync(`${src}/platform`, { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .map((entry) => entry.name)

export const aliases = [
  // Logic is tested without a device: every facility answers with its stand-in.
  {
    find: new RegExp(`^#/platform/(${facilities.join('|')})$`),
    replacement: `${src}/platform/$1/standIn.ts`,
  },
  { find: /^#\//, replacement: `${src}/` },
  { find: /^react-native$/, replacement: 'react-native-web' },
]

export default defineConfig({
  resolve: { alias: aliases },
  test: {
    include: ['{src,server,contract,tools}/**/*.test.{ts,tsx}'],
    // For a test that hangs, not for a busy machine.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 15_000 } },
    // Otherwise it gets the phones' react-native, which Node can't read.
    server: { deps: { inline: [/@react-navigation/] } },
  },
})
