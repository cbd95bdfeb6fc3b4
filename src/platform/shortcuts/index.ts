import { crash } from '#/platform/crash'
import { nativeShortcuts } from './nativeModule'
import type { Shortcuts } from './types'

export const shortcuts: Shortcuts = {
  present(shortcut, onDone) {
    nativeShortcuts?.present(shortcut).then(onDone, crash.capture)
  },
  onInvoke(listener) {
    const take = () =>
      nativeShortcuts
        ?.takeInvocation()
        .then((userInfo) => userInfo && listener({ userInfo }))
        .catch(crash.capture)
    const subscription = nativeShortcuts?.addListener('onInvoke', take)
    // The one that has started the app.
    void take()
    return () => subscription?.remove()
  },
}
