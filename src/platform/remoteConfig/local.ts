import { storage } from '#/platform/storage'
import type { ConfigValues, RemoteConfig } from './types'

/** The very first start draws nothing before the answer. */
const TIMEOUT = 3000
/** With the values of an earlier start at hand, a slower answer is kept for the next one. */
const SHORT_WAIT = 150
const KEPT = 'values'

const store = storage.instance('remoteConfig')

let address = ''
let defaults: ConfigValues = {}
let fetched: ConfigValues = {}
let fetchedText = '{}'

const read = (key: string) => fetched[key] ?? defaults[key]

async function download(): Promise<string> {
  const response = await fetch(address, { signal: AbortSignal.timeout(TIMEOUT) })
  if (!response.ok && response.status !== 404) throw response
  // Parsed here, so that the login page of a hotel's network is never kept.
  const text = JSON.stringify(response.ok ? await response.json() : {})
  store.set(KEPT, text)
  return text
}

function activate(text: string) {
  if (text === fetchedText) return false
  fetched = { ...JSON.parse(text) }
  fetchedText = text
  return true
}

export const localRemoteConfig: RemoteConfig = {
  configure({ url }) {
    address = url
  },
  async setDefaults(values) {
    defaults = values
  },
  async fetchAndActivate() {
    const kept = store.getString(KEPT)
    const answer = download()
    if (kept === undefined) return activate(await answer)
    activate(kept)
    const fallback = new Promise<string>((resolve) => setTimeout(resolve, SHORT_WAIT, kept))
    return activate(await Promise.race([answer, fallback]))
  },
  getString: (key) => String(read(key) ?? ''),
  getBoolean: (key) => String(read(key)) === 'true',
}
