import { type NativeModule, requireOptionalNativeModule } from 'expo'
import type { Maybe } from '../common'
import type { Shortcut, ShortcutOutcome } from './types'

declare class Shortcuts extends NativeModule<{ onInvoke(): void }> {
  present(shortcut: Shortcut): Promise<ShortcutOutcome>
  /** What the user has asked for and nobody has taken yet. */
  takeInvocation(): Promise<Maybe<Shortcut['userInfo']>>
  takeQuickAction(): Promise<Maybe<string>>
}

/** modules/shortcuts; on iOS only. */
export const nativeShortcuts = requireOptionalNativeModule<Shortcuts>('Shortcuts')
