import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { parseRecord, useStoredRecord } from '#/services/storage/useStored'

/** Texts by country code. */
export type Collection = Record<string, string>
type Collections = Record<string, Collection>

const KEY = MMKVKeys.DEV.MESSAGE_TEMPLATES

/** The collections of welcome messages, each with its name. */
export const useTemplateCollections = () =>
  Object.entries(useStoredRecord<Collections>(KEY)[0] ?? {})

/** Through a map, because a typed name may well be "constructor". */
function change(edit: (collections: Map<string, Collection>) => unknown) {
  const stored = parseRecord<Collections>(globalMMKV.getString(KEY))
  const collections = new Map(Object.entries(stored ?? {}))
  edit(collections)
  globalMMKV.set(KEY, JSON.stringify(Object.fromEntries(collections)))
}

export const MessageTemplates = {
  addCollection: (name: string) => change((all) => all.set(name, all.get(name) ?? {})),
  deleteCollection: (name: string) => change((all) => all.delete(name)),
  save: (name: string, country: string, text = '') =>
    change((all) => all.set(name, { ...all.get(name), [country]: text })),
}

/** With a function, so that a "$" in the name is no pattern. */
export const fillTemplate = (template: string, name: string) =>
  template.replace('{username}', () => name)
