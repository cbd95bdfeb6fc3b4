import { i18n } from '#/localization/i18n'
import { dialogs } from '#/platform/dialogs'
import type { Photo } from '#/platform/photos/types'
import { Links } from '#/services/links'
import { logger } from '#/services/logging/logger'

export const ImageActions = {
  /** Explains a missing permission; any other failure of a picker only leaves a trace. */
  handleImagePickerError(failure: unknown) {
    if ((failure as { code?: string }).code !== 'E_NO_LIBRARY_PERMISSION') {
      logger.warn(failure)
      return
    }
    dialogs.alert(
      i18n.t('errors.permission_denied'),
      i18n.t('errors.enable_photo_permissions_in_settings'),
      [
        { text: i18n.t('settings.title'), onPress: Links.openSystemAppSettings },
        { text: i18n.t('common.button.cancel'), style: 'cancel' },
      ],
    )
  },
}

/** A picked photo as an upload names it. */
export const imageToFormParam = ({ uri, mimeType, fileName }: Photo) => ({
  uri,
  type: mimeType ?? 'image/jpeg',
  name: fileName || 'image.jpg',
})
