import { isIOS } from '#/platform/flags'
import { opener } from '#/platform/opener'
import { EnvConfig } from './config'

const { WEBSITE_URL, WEB_APP_URL, LEGAL_URL } = EnvConfig

const AppStoreLink = EnvConfig.APP_STORE_URL
const AppStoreCoachLink = `${AppStoreLink}?ppid=${EnvConfig.APP_STORE_COACH_PAGE}`
const GooglePlayLink = EnvConfig.GOOGLE_PLAY_URL
/** Empty where the app is in no store. */
export const StoreLink = isIOS ? AppStoreLink : GooglePlayLink

/** Where a friend gets the app. */
export const AppLink = StoreLink || WEB_APP_URL
export const DownloadLink = WEBSITE_URL ? `${WEBSITE_URL}/download` : WEB_APP_URL
export const PrivacyLink = `${LEGAL_URL}/privacy`
export const TermsLink = `${LEGAL_URL}/terms`

export const Links = {
  openReviewAppPlatformStore: () =>
    opener.open(isIOS ? `${AppStoreLink}?action=write-review` : GooglePlayLink),
  openReviewCoachAppPlatformStore: () =>
    opener.open(isIOS ? `${AppStoreCoachLink}&action=write-review` : GooglePlayLink),
  openAppInStore: () => opener.open(StoreLink),
  openSystemAppSettings: () => opener.openSettings(),
  // The web site forwards these, so that a page can move without a new version of the app.
  openInstagram: () => opener.open(`${WEBSITE_URL}/instagram`),
  openFacebook: () => opener.open(`${WEBSITE_URL}/facebook`),
  openTwitter: () => opener.open(`${WEBSITE_URL}/twitter`),
  openReddit: () => opener.open(`${WEBSITE_URL}/reddit`),
  callNumber: (number: string) => opener.call(number),
  sms: (number: string) => opener.sms(number),
}
