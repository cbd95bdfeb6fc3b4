import { type NativeModule, requireOptionalNativeModule } from 'expo'
import type { Later, Maybe } from '../common'
import type { Shortcut, ShortcutOutcome } from './types'

declare class Shortcuts extends NativeModule<{ onInvoke(): void }> {
  present(shortcut: Shortcut): Later<ShortcutOutcome>
  /** What the user has asked for and nobody has taken yet. */
  takeInvocation(): Later<Maybe<Shortcut['userInfo']>>
  takeQuickAction(): Later<Maybe<string>>
}

/** modules/shortcuts; on iOS only. */
export const nativeShortcuts = requireOptionalNativeModule<Shortcuts>('Shortcuts')
