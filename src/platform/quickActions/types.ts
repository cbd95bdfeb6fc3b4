import type { Off } from '../common'

export interface QuickAction {
  id: string
  title: string
  icon?: string
}

/** The actions in the menu of the app's icon. */
export interface QuickActions {
  isSupported(): Promise<boolean>
  /** An empty list removes them. */
  set(actions: QuickAction[]): void
  onUse(listener: (id: string) => void): Off
}
