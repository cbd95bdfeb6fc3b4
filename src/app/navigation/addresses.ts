import { routeOf } from '../routes/all'
import type { Address } from '../routes/route'
import { type Place, tabsOf } from './places'
import { authorizedGroups, modalGroups, openGroups, screensOf, tabLayouts, tabSets } from './stacks'

type Within = Place['within']
type Params = Record<string, unknown>

function addressOf(name: string, within: Within): Address | undefined {
  const route = routeOf(name)
  if (!route || route.address === null) return undefined
  if (typeof within === 'object' && tabLayouts[within.tab].first === name) return { path: '' }
  // No lookbehind: Safari before 16.4 would read nothing of the script that holds it.
  return route.address ?? { path: name.replace(/([a-z])(?=[A-Z])/g, '$1-').toLowerCase() }
}

const split = (path: string) => path.split('/').filter(Boolean)

const prefixOf = (within: Within) =>
  typeof within === 'object' ? [tabSets[within.tabSet].path, tabLayouts[within.tab].path] : []

/** To the screen that opened it, as pickers do. */
export const owesAnswer = (params: object = {}) =>
  Object.values(params).some((value) => typeof value === 'function')

/**
 * The parameters that outlive the page. Undefined if the screen can't be opened from them: it
 * has no address, lacks its identifier, or owes an answer to the screen that opened it.
 */
export function addressParams({ name, params = {}, within }: Place) {
  const address = addressOf(name, within)
  if (!address || owesAnswer(params)) return
  const { ids = [], query = [], kept = [] } = address
  const entries = [...ids, ...query, ...kept].flatMap((key) => {
    const value = (params as Params)[key]
    return typeof value === 'string' && value ? [[key, value] as const] : []
  })
  const texts: Record<string, string> = Object.fromEntries(entries)
  return ids.every((id) => id in texts) ? texts : undefined
}

export function pathTo(place: Place): string | undefined {
  const params = addressParams(place)
  if (!params) return undefined
  const { path, ids = [], query = [] } = addressOf(place.name, place.within)!
  const encoded = (key: string) => encodeURIComponent(params[key]!)
  const segments = [...prefixOf(place.within), ...split(path), ...ids.map(encoded)]
  const search = query.filter((key) => key in params).map((key) => `${key}=${encoded(key)}`)
  return `/${segments.join('/')}${search.length > 0 ? `?${search.join('&')}` : ''}`
}

/** The screen that a path names. It gets only the parameters that its address lists, as texts. */
export function placeAt(pathAndQuery: string): Place | undefined {
  const [, path = '', search = ''] = /^([^?#]*)\??([^#]*)/.exec(pathAndQuery) ?? []
  const segments = decodeAll(split(path))
  if (!segments?.length) return undefined
  const asked = new URLSearchParams(search)

  const matches = everyPlace().flatMap(({ name, within }) => {
    const address = addressOf(name, within)
    if (!address) return []
    const { ids = [], query = [] } = address
    const fixed = [...prefixOf(within), ...split(address.path)]
    // What follows the identifiers is for people to read, such as the name in a chat's link.
    const values = segments.slice(fixed.length)
    if (values.length < ids.length || fixed.some((part, index) => part !== segments[index]))
      return []
    const params = Object.fromEntries([
      ...ids.map((id, index) => [id, values[index]]),
      ...query.flatMap((key) => (asked.has(key) ? [[key, asked.get(key)]] : [])),
    ])
    const place = { name, within, params: Object.keys(params).length > 0 ? params : undefined }
    return { place, length: fixed.length }
  })
  return matches.sort((a, b) => b.length - a.length)[0]?.place
}

function decodeAll(segments: string[]) {
  try {
    return segments.map(decodeURIComponent)
  } catch {
    return undefined
  }
}

function everyPlace(): Place[] {
  const tabs = [...tabsOf('Tabs'), ...tabsOf('CoachTabs')]
  return [
    ...screensOf({ ...openGroups, ...authorizedGroups }).map((name) => ({ name })),
    ...screensOf(modalGroups).map((name) => ({ name, within: 'Modal' as const })),
    ...tabs.flatMap((within) =>
      screensOf(tabLayouts[within.tab].groups).map((name) => ({ name, within })),
    ),
  ]
}
