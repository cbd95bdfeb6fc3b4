import { Emitter } from '#/utils/emitter'

export type ToastType = 'success' | 'info' | 'warning' | 'error'

export interface ToastOptions {
  text?: string
  description?: string
  type?: ToastType
  /** What an error without texts says. */
  cause?: 'offline' | 'server_is_down' | 'gone' | 'too_large' | 'invalid_extension'
  /** An address, an image of the app, or an image with its preview. */
  leftImage?: string | number | { uri: string; preview?: string }
  primaryAction?: { label: string; onPress: () => void }
  /** Without it the toast leaves after `visibilityTime`. */
  autoHide?: boolean
  visibilityTime?: number
  topOffset?: number
  /** Leaves the title of the screen in sight. */
  isBelowHeader?: boolean
  /** A newer toast of the same subject takes this one's place. */
  subject?: string
  onShow?: () => void
  onHide?: () => void
  onPress?: () => void
}

/** The mounted toast listens here. */
export const toastRequests = new Emitter<{ show: ToastOptions; hide: undefined }>()

const show = (options: ToastOptions) => toastRequests.emit('show', options)

/** Short messages that do not block: the way to say from anywhere what happened. */
export const Toast = {
  show,
  success: (options: ToastOptions) => show({ ...options, type: 'success' }),
  info: (options: ToastOptions) => show({ ...options, type: 'info' }),
  warning: (options: ToastOptions) => show({ ...options, type: 'warning' }),
  /** Without texts it says that something unexpected went wrong. */
  error: (options: ToastOptions = {}) => show({ ...options, type: 'error' }),
  hide: () => toastRequests.emit('hide', undefined),
}
