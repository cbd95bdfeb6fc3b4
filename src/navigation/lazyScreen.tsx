import { type ComponentType, useEffect, useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { errorReporter } from '#/services/logging/errorReporter'
import { EmptyListPlaceholder } from '#/ui'

export type LoadScreen = () => Promise<{ default: ComponentType<object> }>

/**
 * A screen whose code comes when it is first shown. React's own `lazy` remembers a failed load for
 * good, and keeps what it has loaded back for a third of a second.
 */
export function lazyScreen(load: LoadScreen): ComponentType<object> {
  let Screen: ComponentType<object> | undefined

  // biome-ignore lint/correctness/noComponentHookFactories: one for each entry of the table of routes
  return function LazyScreen(props) {
    const { t } = useLocalize()
    const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading')

    useEffect(() => {
      if (Screen || state !== 'loading') return
      load().then(
        (module) => {
          Screen = module.default
          setState('ready')
        },
        (failure) => {
          errorReporter.capture(failure)
          setState('failed')
        },
      )
    }, [state])

    if (Screen) return <Screen {...props} />
    if (state === 'loading') return null
    const retry = { title: t('common.button.try_again'), onPress: () => setState('loading') }
    return <EmptyListPlaceholder title={t('errors.network_error')} button={retry} />
  }
}
