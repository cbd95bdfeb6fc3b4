/*
 * Never calls the listener, and signing off does nothing either.
 */
import type { HardwareKeys } from './types'

export const hardwareKeys: HardwareKeys = { onKey: () => () => {} }
