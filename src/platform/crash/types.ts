import type { ComponentType } from 'react'
import type { Maybe } from '../common'

export interface CrashSettings {
  /** Empty: failures stay on the device. */
  endpoint: string
  environment: string
  breadcrumbs: number
  /** Length of a session in milliseconds. */
  interval: number
  traceRate: number
}

export interface Breadcrumb {
  level: 'info' | 'warning'
  message?: string
  data?: Record<string, unknown>
  type?: string
  category?: string
}

/** Reports failures. Nothing here throws, and everything passes through `redact`. */
export interface Crash {
  start(settings: CrashSettings): void
  wrapRoot<Props extends object>(view: ComponentType<Props>): ComponentType<Props>
  capture(failure: unknown): void
  addBreadcrumb(breadcrumb: Breadcrumb): void
  log(text: string): void
  /** null clears the identifier and all attributes. */
  setUser(id: Maybe<string>, attributes?: Record<string, string>): void
  /** False: this kind of crash can't be provoked here. */
  testCrash(kind: 'script' | 'native'): boolean
}
