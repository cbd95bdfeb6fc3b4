import type { ConfigValues, RemoteConfig } from './types'

/** Nothing is drawn before the answer. */
const TIMEOUT = 3000

let address = ''
let defaults: ConfigValues = {}
let fetched: ConfigValues = {}
let fetchedText = '{}'

const read = (key: string) => fetched[key] ?? defaults[key]

async function download(): Promise<string> {
  const controller = new AbortController()
  const timeout = setTimeout(() => controller.abort(), TIMEOUT)
  try {
    const response = await fetch(address, { signal: controller.signal })
    if (response.status === 404) return '{}'
    if (!response.ok) throw response
    return await response.text()
  } finally {
    clearTimeout(timeout)
  }
}

export const localRemoteConfig: RemoteConfig = {
  configure({ url }) {
    address = url
  },
  async setDefaults(values) {
    defaults = values
  },
  async fetchAndActivate() {
    const text = await download()
    if (text === fetchedText) return false
    fetched = { ...JSON.parse(text) }
    fetchedText = text
    return true
  },
  getString: (key) => String(read(key) ?? ''),
  getBoolean: (key) => String(read(key)) === 'true',
}
