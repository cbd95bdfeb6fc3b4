/*
 * Connects the app's storage, crash reports and timeouts to the `world` global, which must exist
 * before this module runs.
 */
import { crash } from '#/platform/crash'
import { storage } from '#/platform/storage'
import { timers } from '#/platform/timers'
import type { World } from './world'

declare const world: World

Object.assign(storage.stateStorage, world.disk)
crash.capture = world.report
timers.setTimeout = world.setTimeout
