import type { Page } from '@playwright/test'
import type { TextKey, Translate } from '#/localization/translate'
import type { Account } from '../accounts'
import type { Sample } from './sample'

export interface Visit {
  page: Page
  sample: Sample
  /** Absent for nobody. */
  account?: Account
  /** The tour runs in any language. */
  t: Translate
  /** Presses the button, link, tab or menu entry of that text. */
  press(key: TextKey): Promise<void>
}

/** How a user gets to one route. */
export interface Stop {
  /** The sample lifter unless it says otherwise. A newcomer is signed in but not onboarded. */
  as?: 'lifter' | 'coach' | 'administrator' | 'newcomer' | 'nobody'
  /** The route's own address, or the one where `steps` begin. */
  at: string | ((sample: Sample) => string)
  steps?(visit: Visit): Promise<unknown>
  /** What the remote configuration says for this visit. */
  remoteConfig?: Record<string, string | boolean>
  /** The route exists only beside a list, in a wide window. */
  isWide?: boolean
}

/** A route without a stop does not compile. */
export type Tour<Routes> = Record<keyof Routes, Stop>
