import { useCallback, useMemo, useSyncExternalStore } from 'react'
import type { KeyValue } from '#/platform/storage/types'
import { globalMMKV } from './settings'

type Setter<T> = (value: T | undefined) => void

/**
 * A stored setting that redraws its readers when anyone changes it. Setting undefined removes it.
 * Without an instance it is a setting of `globalMMKV`.
 */
export function useStoredText(key: string, instance: KeyValue = globalMMKV) {
  return useStored(key, instance, instance.getString)
}

export function useStoredNumber(key: string, instance: KeyValue = globalMMKV) {
  return useStored(key, instance, instance.getNumber)
}

export function useStoredFlag(key: string, instance: KeyValue = globalMMKV) {
  return useStored(key, instance, instance.getBoolean)
}

/** For records and lists, which are stored as JSON text; an unreadable one counts as absent. */
export function useStoredRecord<T extends object>(key: string, instance: KeyValue = globalMMKV) {
  const [text, setText] = useStoredText(key, instance)
  const value = useMemo(() => parseRecord<T>(text), [text])
  const setValue: Setter<T> = useCallback(
    (next) => setText(next && JSON.stringify(next)),
    [setText],
  )
  return [value, setValue] as const
}

export function parseRecord<T extends object>(text: string | undefined): T | undefined {
  if (!text) return undefined
  try {
    return JSON.parse(text) as T
  } catch {
    return undefined
  }
}

function useStored<T extends string | number | boolean>(
  key: string,
  instance: KeyValue,
  read: (key: string) => T | undefined,
) {
  const value = useSyncExternalStore(instance.onChange, () => read(key))
  const setValue: Setter<T> = useCallback(
    (next) => (next === undefined ? instance.delete(key) : instance.set(key, next)),
    [instance, key],
  )
  return [value, setValue] as const
}
