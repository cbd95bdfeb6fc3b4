/*
 * Reads remote settings through typed getters. `initialize` points the platform module at the
 * backend's JSON file, sets the defaults, then fetches and activates. Each getter asks the
 * platform module again at every access, so a value can differ before and after activation. Design
 * choices also pass through `variant`, which admits only known names.
 */
import { remoteConfig } from '#/platform/remoteConfig'
import { EnvConfig } from './config'
import { logger } from './logging/logger'

const RCKeys = {
  onboarding_design: 'onboarding_design',
  show_alert_before_ask_for_review: 'show_alert_before_ask_for_review',
  design: 'design',
  onboarding_carousel: 'onboarding_carousel',
  find_coach: 'find_coach',
} as const

/**
 * Used twice: as the platform's defaults, and as the fallback when a remote name is not among the
 * variants.
 */
const RCDefaults = {
  onboarding_design: 'v2',
  show_alert_before_ask_for_review: false,
  design: 'v2',
  onboarding_carousel: 'v2',
  find_coach: false,
} as const

const variants = {
  onboarding_design: ['v1', 'v2', 'v3'],
  design: ['v1', 'v2'],
  onboarding_carousel: ['v1', 'v2'],
} as const

type Variants = typeof variants

function variant<Key extends keyof Variants>(key: Key): Variants[Key][number] {
  // The remote text can be anything. For `design`, 'v3' is not in the list, so `find` gives
  // undefined and the default 'v2' is used, while `onboarding_design` accepts the same 'v3'.
  const active = remoteConfig.getString(key)
  const allowed: readonly Variants[Key][number][] = variants[key]
  return allowed.find((value) => value === active) ?? RCDefaults[key]
}

/** Values that can change without a new version of the app. Nothing is read before it is asked for. */
export class RemoteConfig {
  static readonly keys = RCKeys

  async initialize() {
    remoteConfig.configure({ url: `${EnvConfig.API_URL}/remote-config.json` })
    // Defaults go in before the fetch, so they are in place even if it fails. That failure rejects
    // to the caller, who has to handle it.
    await remoteConfig.setDefaults(RCDefaults)
    const activated = await remoteConfig.fetchAndActivate()
    logger.log(
      activated
        ? 'Remote configs were retrieved from the backend and activated.'
        : 'No remote configs were fetched from the backend, and the local configs were already activated',
    )
  }

  static get onboarding_design() {
    return variant('onboarding_design')
  }

  static get show_alert_before_ask_for_review() {
    return remoteConfig.getBoolean('show_alert_before_ask_for_review')
  }

  static get design() {
    return variant('design')
  }

  static get onboarding_carousel() {
    return variant('onboarding_carousel')
  }

  static get find_coach() {
    return remoteConfig.getBoolean('find_coach')
  }
}
