import { useEffect, useEffectEvent } from 'react'
import { i18n } from '#/localization/i18n'
import { network } from '#/platform/network'
import { type ToastOptions, toastRequests, Toast as toasts } from '#/services/feedback/toast'
import { all } from '#/utils/subscriptions'
import { ToastWrapper } from './ToastWrapper'
import { useToast } from './useToast'

/** Shows what `Toast.error` and its like ask for, one after the other. To be mounted once. */
function MountedToast(defaults: ToastOptions) {
  const { isVisible, options, pushToast, hideToast } = useToast(defaults)
  const show = useEffectEvent((toast: ToastOptions) => pushToast(withTexts(toast)))
  const hide = useEffectEvent(hideToast)

  useEffect(() => all(toastRequests.on('show', show), toastRequests.on('hide', hide)), [])

  return <ToastWrapper isVisible={isVisible} options={options} onHidePress={hideToast} />
}

/** An error that says nothing is an unexpected one, most likely for want of a network if there is none. */
function withTexts(toast: ToastOptions): ToastOptions {
  if (toast.type !== 'error' || toast.text || toast.description) return toast
  const { cause } = toast
  if (cause === 'server_is_down') {
    const description = i18n.t('toast.server_is_down_description')
    return { ...toast, text: i18n.t('toast.server_is_down'), description }
  }
  if (cause && cause !== 'offline') return { ...toast, text: i18n.t(`errors.${cause}`) }
  return {
    ...toast,
    text: i18n.t('toast.unexpected_error'),
    description: i18n.t(
      cause === 'offline' || !network.state().connected
        ? 'common.no_internet_connection'
        : 'toast.unexpected_error_description',
    ),
  }
}

export const Toast = Object.assign(MountedToast, toasts)
