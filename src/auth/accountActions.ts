/*
 * Carries out what the user changes about the account and shows the outcome. The two switches go
 * through `flip`, which shows a value at once and settles on what the backend has. The weight unit
 * is also shown before it is sent, by way of the user store. Photos and deletion first pass checks
 * on the device, and their failures end in a toast or a dialog.
 */
import { Api, isRefusal, refusalOf, type UserConsentType, type WeightUnit } from '#/api'
import { i18n } from '#/localization/i18n'
import { analytics } from '#/platform/analytics'
import { dialogs } from '#/platform/dialogs'
import { photos } from '#/platform/photos'
import type { Photo } from '#/platform/photos/types'
import { GlobalSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Toast } from '#/services/feedback/toast'
import { useAuthStore } from './authStore'
import { flip } from './flip'
import { ImageActions } from './imageActions'
import { logout } from './signOut'
import { useUserStore } from './userStore'

export const updatePublicProfile = (value: boolean) =>
  flip('publicProfile', value, {
    show: (isPublicProfile) => useUserStore.getState().setUser({ isPublicProfile }),
    // The backend's answer counts, not the value sent: `flip` ends by showing what this returns.
    send: async (value) =>
      (await Api.Account.accountSettingsPublicProfilePut(value)).isPublicProfile,
  })

export const updateConsent = (consentType: UserConsentType, value: boolean) =>
  flip(consentType, value, {
    show: (value) =>
      useAuthStore.dispatch({ type: '@auth/UPDATE_USER_CONSENT_REQ', consentType, value }),
    async send(value) {
      await Api.User.userConsentPut(consentType, value)
      // Logged only after the backend has accepted the change. A press undone before its turn is
      // never sent, so it leaves no event either.
      analytics.logEvent('changed_user_consent', { consentType, value })
      return value
    },
  })

export async function changeWeightUnit(weightUnit: WeightUnit) {
  const { setUser, updateUser } = useUserStore.getState()
  setUser({ weightUnit })
  await updateUser({ weightUnit })
}

export const UserUtils = {
  /** Asks twice, the second time for the user's name. */
  onDeleteAccountPress(userName: string) {
    const cancel = { text: i18n.t('common.button.cancel'), style: 'cancel' } as const
    const remove = { text: i18n.t('common.button.delete'), style: 'destructive' } as const
    dialogs.alert(
      i18n.t('settings.delete_account_alert_title'),
      i18n.t('settings.delete_account_alert_description'),
      [cancel, { ...remove, onPress: askForName }],
    )

    function askForName() {
      dialogs.prompt(i18n.t('settings.delete_account_confirm', { userName }), undefined, [
        cancel,
        { ...remove, onPress: (typed) => confirm(typed) },
      ])
    }

    function confirm(typed: string | undefined) {
      // The name must match exactly: 'Ann' does not delete 'ann'. The check for an empty entry
      // keeps an empty user name from being confirmed by typing nothing.
      if (typed && typed === userName) return deleteAccount(userName)
      dialogs.alert(i18n.t('profile.invalid_username'))
    }
  },

  pickAndUploadProfilePicture: () => pickAndUpload(useUserStore.getState().updateProfilePhoto),
}

/** Never rejects. */
export async function pickAndUpload(upload: (photo: Photo) => Promise<unknown>) {
  try {
    const { assets } = await photos.pick({ mediaTypes: ['images'], allowsEditing: true })
    const photo = assets?.[0]
    // Ending without a photo is no failure, so nothing is shown.
    if (!photo) return
    if (!photo.mimeType || !photo.uri || photo.mimeType === 'image/gif') {
      Toast.error({ text: i18n.t('errors.invalid_extension') })
      return
    }
    // Not awaited, so the caller goes on during the upload. A later rejection would escape the
    // `catch` below, which is why it has its own.
    upload(photo).catch(reportFailure)
  } catch (failure) {
    ImageActions.handleImagePickerError(failure)
  }
}

async function deleteAccount(userName: string) {
  GlobalSpinner.show()
  try {
    await Api.User.userUsernameDelete(userName)
    // Reached only when the backend has deleted the account; after a refusal the user stays signed
    // in.
    await logout({ revoke: false, isDeleted: true })
  } catch (failure) {
    // The explanation must not come up under the spinner.
    GlobalSpinner.hide()
    await explainRefusal(failure)
  }
}

async function explainRefusal(failure: unknown) {
  const refusal = isRefusal(failure) ? await refusalOf(failure) : undefined
  if (!refusal?.code) return reportFailure(failure)
  // The words are sought in this order: the translation of the code, the backend's message, the
  // bare code.
  const { code, message = code } = refusal
  dialogs.alert(i18n.t(code, { defaultValue: message }))
}
