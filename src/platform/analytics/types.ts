import type { Maybe, Texts } from '../common'

/** No call fails or delays its caller. */
export interface Analytics {
  logEvent(name: string, params?: Record<string, unknown>): void
  logScreenView(view: { screen_name: string; screen_class: string }): void
  logShare(share: { content_type: string; item_id: string; method: string }): void
  logSelectContent(selection: { content_type: string; item_id: string }): void
  logSearch(search: { search_term: string }): void
  logSignUp(signUp: { method: string }): void
  setUserId(id: Maybe<string>): void
  setUserProperties(values: Texts): void
  setEnabled(isOn: boolean): void
  /** Stays the same as long as the app is installed. */
  installationId(): Promise<Maybe<string>>
}
