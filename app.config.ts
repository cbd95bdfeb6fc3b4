// What the iOS and Android apps may do, on top of app.json. `npm run test:prebuild` checks the outcome.
import { readdirSync, readFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import type { ConfigContext, ExpoConfig } from 'expo/config'
import {
  AndroidConfig,
  withAndroidManifest,
  withEntitlementsPlist,
  withInfoPlist,
  withMainActivity,
} from 'expo/config-plugins'

const { env } = process
const backend = new URL(env.EXPO_PUBLIC_API_URL || 'http://localhost:4000')
const webApp = new URL(env.EXPO_PUBLIC_WEB_APP_URL || backend)
const isPlainBackend = backend.protocol === 'http:'
/** The systems hand only secure web addresses to an app. */
const linkHost = webApp.protocol === 'https:' && webApp.hostname
const hasPushService = Boolean(env.EXPO_PUBLIC_PUSH_SERVICE)
const usesAppleSignIn = env.EXPO_PUBLIC_IDENTITY_URL === ''
const googleScheme = env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID?.split('.').reverse().join('.')

const TEXTS = 'assets/permissions'
/** Not the whole host: the backend's sign-in and legal pages belong to the browser. */
const linkPaths = ['/classic', '/coach', '/exercise/', '/feed/', '/p/', '/betas', '/whatsNew']

export default function configure({ config, projectRoot }: ConfigContext): ExpoConfig {
  const languages = readdirSync(join(projectRoot, TEXTS)).map((file) => basename(file, '.json'))
  const { ios: texts } = JSON.parse(readFileSync(join(projectRoot, TEXTS, 'en.json'), 'utf8'))
  const complete: ExpoConfig = {
    ...(config as ExpoConfig),
    locales: Object.fromEntries(languages.map((code) => [code, `${TEXTS}/${code}.json`])),
    runtimeVersion: { policy: 'appVersion' },
    updates: updates(),
    ios: ios(config.ios, texts),
    android: android(config.android),
    plugins: [
      ...(config.plugins ?? []),
      ...plugins(languages, texts, config.ios?.bundleIdentifier),
    ],
  }
  return withReturns(withoutRestarts(withoutUnused(complete)))
}

function updates(): ExpoConfig['updates'] {
  if (!env.UPDATES_SERVICE) return { enabled: false }
  if (!env.UPDATES_CERTIFICATE) {
    throw new Error('UPDATES_SERVICE needs UPDATES_CERTIFICATE: the app runs signed updates only.')
  }
  return {
    url: env.UPDATES_SERVICE,
    codeSigningCertificate: env.UPDATES_CERTIFICATE,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  }
}

function ios(base: ExpoConfig['ios'], texts: Record<string, string>): ExpoConfig['ios'] {
  const plainHttp = { [backend.hostname]: { NSExceptionAllowsInsecureHTTPLoads: true } }
  return {
    ...base,
    associatedDomains: linkHost ? [`applinks:${linkHost}`] : undefined,
    infoPlist: {
      // The App Store also wants one for what a package could ask and never does, such as the camera.
      ...texts,
      NSAppTransportSecurity: {
        NSAllowsLocalNetworking: true,
        ...(isPlainBackend && { NSExceptionDomains: plainHttp }),
      },
      // As in modules/shortcuts.
      NSUserActivityTypes: ['com.velkaro.Trenvo.startRoutine'],
      UIBackgroundModes: ['audio'],
    },
  }
}

function android(base: ExpoConfig['android']): ExpoConfig['android'] {
  const named = (...names: string[]) => names.map((name) => `android.permission.${name}`)
  // An invitation leads to the web app's first page.
  const paths = [{ path: '/' }, ...linkPaths.map((pathPrefix) => ({ pathPrefix }))]
  return {
    ...base,
    googleServicesFile: env.GOOGLE_SERVICES_FILE,
    // Without exact alarms the end of a rest is told minutes late. Android 12 knows only the first.
    permissions: named('SCHEDULE_EXACT_ALARM', 'USE_EXACT_ALARM'),
    blockedPermissions: named(
      'CAMERA',
      'RECORD_AUDIO',
      'READ_EXTERNAL_STORAGE',
      'WRITE_EXTERNAL_STORAGE',
      'SYSTEM_ALERT_WINDOW',
    ),
    intentFilters: linkHost
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: paths.map((path) => ({ scheme: 'https', host: linkHost, ...path })),
          },
        ]
      : [],
  }
}

function plugins(languages: string[], texts: Record<string, string>, appId?: string) {
  const options: Record<string, object> = {
    '@kingstinct/react-native-healthkit': { ...texts, background: false },
    // Its playback service is for the lock screen's controls, which a signal has no use for.
    'expo-audio': { recordAudioAndroid: false, enableBackgroundPlayback: false },
    'expo-build-properties': { android: { usesCleartextTraffic: isPlainBackend } },
    'expo-localization': { supportedLocales: languages },
    'expo-notifications': {
      icon: './assets/images/notification-icon.png',
      color: '#c60c80',
      defaultChannel: 'default-notifications',
      sounds: ['./assets/sounds/time_end_1.mp3'],
      enableRemoteNotifications: hasPushService,
      enableBackgroundRemoteNotifications: hasPushService,
    },
    'expo-secure-store': { faceIDPermission: false },
    'expo-tracking-transparency': {},
    'expo-widgets': { bundleIdentifier: `${appId}.widgets`, groupIdentifier: `group.${appId}` },
    ...(googleScheme && {
      '@react-native-google-signin/google-signin': { iosUrlScheme: googleScheme },
    }),
  }
  return Object.entries(options)
}

/** Packages ask for these by being installed, and only a paid account at Apple can sign the first two. */
function withoutUnused(config: ExpoConfig) {
  const signable = withEntitlementsPlist(config, (mod) => {
    if (!usesAppleSignIn) delete mod.modResults['com.apple.developer.applesignin']
    if (!hasPushService) delete mod.modResults['aps-environment']
    return mod
  })
  return withInfoPlist(signable, (mod) => {
    const modes = mod.modResults.UIBackgroundModes as string[]
    mod.modResults.UIBackgroundModes = modes.filter((mode) => mode !== 'fetch')
    return mod
  })
}

/**
 * Android would draw the app anew, on its first screen, whenever a keyboard with arrows is connected,
 * texts get another size, or the screen another density, as when some phones are unfolded.
 */
function withoutRestarts(config: ExpoConfig) {
  return withAndroidManifest(config, (mod) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults)
    activity['android:configChanges'] += '|density|fontScale|navigation'
    return mod
  })
}

/**
 * Android closes apps in the background, and brings one back with the link that had once started it. A new
 * link, for which it comes back, follows before Expo listens, and then is what has started it.
 */
function withReturns(config: ExpoConfig) {
  return withMainActivity(config, (mod) => {
    const start = '    super.onCreate(null)\n  }\n'
    const { contents } = mod.modResults
    if (!contents.includes(start)) throw new Error('The main activity starts in another way.')
    mod.modResults.contents = AndroidConfig.CodeMod.addImports(
      contents.replace(start, `${forgetOldLink}${start}${hearNewLink}`),
      ['android.content.Intent', 'expo.modules.ExpoModulesPackage'],
      false,
    )
    return mod
  })
}

const forgetOldLink = `
    val isFromHistory = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent = Intent(Intent.ACTION_MAIN)
`

const hearNewLink = `
  override fun onNewIntent(intent: Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
    if (reactDelegate != null) return
    ExpoModulesPackage.packageList
      .flatMap { it.createReactActivityLifecycleListeners(this) }
      .forEach { it.onCreate(this, null) }
  }
`
