import type { Off } from '../common'

export interface Shortcut {
  title: string
  persistentIdentifier: string
  suggestedInvocationPhrase: string
  keywords: string[]
  userInfo: { routineId: string }
  requiredUserInfoKeys: string[]
  isEligibleForSearch: boolean
  isEligibleForPrediction: boolean
  needsSave: boolean
}

export interface ShortcutOutcome {
  status: string
  phrase?: string
}

/** What the user can start by voice. */
export interface Shortcuts {
  /** Shows the system's dialog that saves a shortcut. */
  present(shortcut: Shortcut, onDone: (outcome: ShortcutOutcome) => void): void
  onInvoke(listener: (invocation: { userInfo?: { routineId?: string } }) => void): Off
}
