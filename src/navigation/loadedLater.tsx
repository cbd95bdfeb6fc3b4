import { type ComponentType, useEffect, useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { errorReporter } from '#/services/logging/errorReporter'
import { EmptyListPlaceholder } from '#/ui'

/**
 * A screen, or a part of one, whose code comes when it is first shown. React's own `lazy` remembers
 * a failed load for good, and keeps what it has loaded back for a third of a second.
 */
export function loadedLater(
  load: () => Promise<{ default: ComponentType<object> }>,
): ComponentType<object> {
  let Loaded: ComponentType<object> | undefined

  // biome-ignore lint/correctness/noComponentHookFactories: one for each module, made once
  return function LoadedLater(props) {
    const { t } = useLocalize()
    const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading')

    useEffect(() => {
      if (Loaded || state !== 'loading') return
      load().then(
        (module) => {
          Loaded = module.default
          setState('ready')
        },
        (failure) => {
          errorReporter.capture(failure)
          setState('failed')
        },
      )
    }, [state])

    if (Loaded) return <Loaded {...props} />
    if (state === 'loading') return null
    const retry = { title: t('common.button.try_again'), onPress: () => setState('loading') }
    return <EmptyListPlaceholder title={t('errors.network_error')} button={retry} />
  }
}
