import { v4 } from 'uuid'
import { storage } from '#/platform/storage'

/** A random identifier, made when it is first asked for and kept as long as the app's data. */
export function storedId(name: string): string {
  const ids = storage.instance('installation')
  const known = ids.getString(name)
  if (known) return known
  const created = v4()
  ids.set(name, created)
  return created
}
