import { type ComponentType, useEffect, useState } from 'react'
import { errorReporter } from '#/services/logging/errorReporter'
import { Unreachable } from '#/ui/components/screens/Unreachable'

/**
 * A screen whose code comes when it is first shown. React's own `lazy` remembers
 * a failed load for good, and keeps what it has loaded back for a third of a second (React 19.3).
 */
export function loadedLater(load: () => Promise<{ default: ComponentType<object> }>) {
  let Loaded: ComponentType<object> | undefined

  async function preload() {
    Loaded = (await load()).default
  }

  // biome-ignore lint/correctness/noComponentHookFactories: one for each module, made once
  function LoadedLater(props: object) {
    const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading')
    // Not asked again in the effect: the code may arrive between this drawing and that.
    const isWaiting = !Loaded && state === 'loading'

    useEffect(() => {
      if (!isWaiting) return
      preload().then(
        () => setState('ready'),
        (failure) => {
          errorReporter.capture(failure)
          setState('failed')
        },
      )
    }, [isWaiting])

    if (Loaded) return <Loaded {...props} />
    if (isWaiting) return null
    return <Unreachable onRetry={() => setState('loading')} />
  }

  return Object.assign(LoadedLater, { preload })
}
