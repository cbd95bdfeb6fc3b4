import type { Later } from '../common'

export interface Opener {
  canOpen(url: string): Later<boolean>
  /** Rejects when nothing can open the address. */
  open(url: string): Later<void>
  sms(to: string, body?: string): Later<void>
  call(to: string): Later<void>
  /** The app's page in the system settings; false: there is none. */
  openSettings(): Later<boolean>
}
