import { isWeb } from '#/platform/flags'

const OWN_BACKEND = (isWeb && globalThis.location?.origin) || 'http://localhost:4000'
// Expo puts the build's settings into the app's code only where their names are written out whole.
const API_URL = process.env.EXPO_PUBLIC_API_URL || OWN_BACKEND
const WEBSITE_URL = process.env.EXPO_PUBLIC_WEBSITE_URL ?? ''
const onWebsite = (path: string) => WEBSITE_URL && `${WEBSITE_URL}/${path}`

/** The settings of the build. Without any, the web app talks to the backend that serves it. */
export const EnvConfig = {
  GOOGLE_IOS_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID ?? '',
  /** Android signs in with this one too, so the setting once had the other name. */
  GOOGLE_WEB_CLIENT_ID:
    process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ||
    process.env.EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID ||
    '',
  /**
   * How the sign-in is registered with Apple. It returns to the web app's first page and, on Android,
   * to the backend's /account.
   */
  APPLE_CLIENT_ID: process.env.EXPO_PUBLIC_APPLE_CLIENT_ID ?? '',
  /**
   * What tells, by the advertising identifiers in the backend, which advertisements bring people;
   * empty: nobody is asked about tracking.
   */
  ATTRIBUTION_SERVICE: process.env.EXPO_PUBLIC_ATTRIBUTION_SERVICE ?? '',
  /** Where crash reports go; empty: they stay on the device. */
  SENTRY_DNS: process.env.EXPO_PUBLIC_SENTRY_DNS ?? '',
  SENTRY_ENV: process.env.EXPO_PUBLIC_SENTRY_ENV ?? '',
  /** Without a slash at the end. */
  API_URL,
  /** Any text switches it on, even "false". */
  CONSOLE_EVENT_TRACKING: process.env.EXPO_PUBLIC_CONSOLE_EVENT_TRACKING ?? '',
  PUSHER: {
    API_KEY: process.env.EXPO_PUBLIC_PUSHER_API_KEY || '7c1f0a9be2d64835ac0e',
    CLUSTER: process.env.EXPO_PUBLIC_PUSHER_CLUSTER || 'eu',
    /** Host and port of the backend's own realtime service; empty: the hosted one. */
    HOST: process.env.EXPO_PUBLIC_PUSHER_HOST ?? API_URL.replace(/^\w+:\/\//, ''),
  },
  /** The app's project at Expo's push service; empty: messages reach a running app only. */
  PUSH_SERVICE: process.env.EXPO_PUBLIC_PUSH_SERVICE ?? '',
  /** The backend's own sign-in pages; empty: those of Apple and Google. */
  IDENTITY_URL: process.env.EXPO_PUBLIC_IDENTITY_URL ?? `${API_URL}/identity`,
  /** Where administrators' requests for exercise descriptions go, as chat completions. */
  AI_URL: process.env.EXPO_PUBLIC_AI_URL || 'https://api.openai.com/v1/chat/completions',
  /** Where the web app is served: shared links lead there. */
  WEB_APP_URL: process.env.EXPO_PUBLIC_WEB_APP_URL || API_URL,
  /** Where the terms and the privacy policy are: without a website, the backend has them. */
  LEGAL_URL: onWebsite('en') || `${API_URL}/legal`,
  // The app shows nothing that would lead to one of these while it is empty.
  WEBSITE_URL,
  SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? '',
  APP_STORE_URL: process.env.EXPO_PUBLIC_APP_STORE_URL || onWebsite('app-store'),
  GOOGLE_PLAY_URL: process.env.EXPO_PUBLIC_GOOGLE_PLAY_URL || onWebsite('google-play'),
  /** The variant of the store's page that is written for coaches; empty: the ordinary page. */
  APP_STORE_COACH_PAGE: process.env.EXPO_PUBLIC_APP_STORE_COACH_PAGE ?? '',
} as const
