// What the iOS and Android apps may do, on top of app.json. `npm run test:prebuild` checks the outcome.
import { readdirSync, readFileSync } from 'node:fs'
import { basename, join, resolve } from 'node:path'
import type { ConfigContext, ExpoConfig } from 'expo/config'
import {
  AndroidConfig,
  WarningAggregator,
  withAndroidManifest,
  withAppBuildGradle,
  withEntitlementsPlist,
  withInfoPlist,
  withMainActivity,
  withPodfile,
  withXcodeProject,
} from 'expo/config-plugins'

const { env } = process
/** Each file that a store gets needs a higher one. */
const buildNumber = env.BUILD_NUMBER || '1'
const backend = new URL(env.EXPO_PUBLIC_API_URL || 'http://localhost:4000')
const webApp = new URL(env.EXPO_PUBLIC_WEB_APP_URL || backend)
const isPlainBackend = backend.protocol === 'http:'
/** The systems hand only secure web addresses to an app. */
const linkHost = webApp.protocol === 'https:' && webApp.hostname
const hasPushService = Boolean(env.EXPO_PUBLIC_PUSH_SERVICE)
const hasAttribution = Boolean(env.EXPO_PUBLIC_ATTRIBUTION_SERVICE)
const usesAppleSignIn = env.EXPO_PUBLIC_IDENTITY_URL === ''
const googleScheme = env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID?.split('.').reverse().join('.')

const TEXTS = 'assets/permissions'
/** Not the whole host: the backend's sign-in and legal pages belong to the browser. */
const linkPaths = ['/classic', '/coach', '/exercise/', '/feed/', '/p/', '/betas', '/whatsNew']

export default function configure({ config, projectRoot }: ConfigContext): ExpoConfig {
  const languages = readdirSync(join(projectRoot, TEXTS)).map((file) => basename(file, '.json'))
  const { ios: texts } = JSON.parse(readFileSync(join(projectRoot, TEXTS, 'en.json'), 'utf8'))
  if (!hasAttribution) delete texts.NSUserTrackingUsageDescription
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
  const mods = [
    withoutUnused,
    withWidgetReasons,
    withSignature,
    withoutRestarts,
    withoutTint,
    withReturns,
  ]
  return mods.reduce((config, mend) => mend(config), complete)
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
    buildNumber,
    appleTeamId: env.APPLE_TEAM,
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
    },
    // For what the app shares with the lock screen. CocoaPods adds what the packages declare.
    privacyManifests: {
      NSPrivacyAccessedAPITypes: [
        {
          NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryUserDefaults',
          NSPrivacyAccessedAPITypeReasons: ['1C8F.1'],
        },
      ],
    },
  }
}

function android(base: ExpoConfig['android']): ExpoConfig['android'] {
  const named = (...names: string[]) => names.map((name) => `android.permission.${name}`)
  // An invitation leads to the web app's first page.
  const paths = [{ path: '/' }, ...linkPaths.map((pathPrefix) => ({ pathPrefix }))]
  return {
    ...base,
    versionCode: Number(buildNumber),
    googleServicesFile: env.GOOGLE_SERVICES_FILE,
    // Without exact alarms the end of a rest is told minutes late. Android 12 knows only the first.
    permissions: named('SCHEDULE_EXACT_ALARM', 'USE_EXACT_ALARM'),
    blockedPermissions: [
      ...named(
        'CAMERA',
        'MODIFY_AUDIO_SETTINGS',
        'RECORD_AUDIO',
        'READ_EXTERNAL_STORAGE',
        'WRITE_EXTERNAL_STORAGE',
        'SYSTEM_ALERT_WINDOW',
      ),
      ...(hasAttribution ? [] : ['com.google.android.gms.permission.AD_ID']),
    ],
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
      sounds: ['./assets/sounds/time_end_1.wav'],
      enableRemoteNotifications: hasPushService,
      enableBackgroundRemoteNotifications: hasPushService,
    },
    'expo-secure-store': { faceIDPermission: false },
    'expo-widgets': { bundleIdentifier: `${appId}.widgets`, groupIdentifier: `group.${appId}` },
    ...(hasAttribution && { 'expo-tracking-transparency': {} }),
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
  const quiet = withInfoPlist(signable, (mod) => {
    if (hasPushService) mod.modResults.UIBackgroundModes = ['remote-notification']
    else delete mod.modResults.UIBackgroundModes
    return mod
  })
  // Apple looks for the question in every app that could ask it.
  return withPodfile(quiet, (mod) => {
    const without = "(exclude: ['expo-tracking-transparency'])"
    if (!hasAttribution) change(mod.modResults, /(?<=use_expo_modules!)$/m, without)
    return mod
  })
}

/** The App Store asks each program for its reasons, and the lock screen's holds the same packages. */
function withWidgetReasons(config: ExpoConfig) {
  return withXcodeProject(config, (mod) => {
    const { modResults: project } = mod
    const files: { fileRef?: string; fileRef_comment?: string }[] = Object.values(
      project.pbxBuildFileSection(),
    )
    const basename = 'PrivacyInfo.xcprivacy'
    const target = project.findTargetKey('ExpoWidgetsTarget')
    const reasons = {
      uuid: project.generateUuid(),
      fileRef: files.find((file) => file.fileRef_comment === basename)?.fileRef,
      basename,
      group: 'Resources',
      target,
    }
    project.addToPbxBuildFileSection(reasons)
    // Without a phase of its own, the file would go to the app a second time.
    project.addBuildPhase([], 'PBXResourcesBuildPhase', 'Resources', target)
    project.addToPbxResourcesBuildPhase(reasons)
    return mod
  })
}

/** Writes the key into the project, where builds from Android Studio find it too. */
function withSignature(config: ExpoConfig) {
  const { ANDROID_KEYSTORE: file, ANDROID_KEYSTORE_PASSWORD: password = '' } = env
  return withAppBuildGradle(config, (mod) => {
    if (!file) {
      const warning = 'No store takes this app: without ANDROID_KEYSTORE it has the debug key.'
      WarningAggregator.addWarningAndroid('signing', warning)
      return mod
    }
    change(mod.modResults, /(?<= release \{[^}]*signingConfigs\.)debug/, 'release')
    change(
      mod.modResults,
      /(?<=signingConfigs \{\n)/,
      `        release {
            storeFile file(${quoted(resolve(mod.modRequest.projectRoot, file))})
            storePassword ${quoted(password)}
            keyAlias ${quoted(env.ANDROID_KEY_ALIAS || 'upload')}
            keyPassword ${quoted(password)}
        }
`,
    )
    return mod
  })
}

const quoted = (text: string) => `'${text.replace(/[\\']/g, '\\$&')}'`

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

/** What hears the keys of a keyboard lies over the whole screen, and Android tints what has the focus. */
function withoutTint(config: ExpoConfig) {
  return withMainActivity(config, (mod) => {
    change(mod.modResults, onCreate, onCreate + leaveUntinted)
    addImports(mod.modResults, 'android.view.View')
    return mod
  })
}

/**
 * Android closes apps in the background, and brings one back with the link that had once started it. A new
 * link, for which it comes back, follows before Expo listens, and then is what has started it.
 */
function withReturns(config: ExpoConfig) {
  return withMainActivity(config, (mod) => {
    change(mod.modResults, onCreate, forgetOldLink + onCreate)
    change(mod.modResults, /(?<= ReactActivity\(\) \{\n)/, hearNewLink)
    addImports(mod.modResults, 'android.content.Intent', 'expo.modules.ExpoModulesPackage')
    return mod
  })
}

const onCreate = '    super.onCreate(null)\n'

function addImports(file: { contents: string }, ...names: string[]) {
  file.contents = AndroidConfig.CodeMod.addImports(file.contents, names, false)
}

/** Throws when an update of Expo has changed the place. */
function change(file: { contents: string }, place: string | RegExp, text: string) {
  const changed = file.contents.replace(place, () => text)
  if (changed === file.contents) throw new Error(`The project for phones has no ${place}.`)
  file.contents = changed
}

const forgetOldLink = `
    val isFromHistory = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent = Intent(Intent.ACTION_MAIN)
`

const leaveUntinted = `
    window.decorView.viewTreeObserver.addOnGlobalFocusChangeListener { _, view ->
      val isOverall = (view?.parent as? View)?.id == android.R.id.content
      if (isOverall && Build.VERSION.SDK_INT >= 26) view?.defaultFocusHighlightEnabled = false
    }
`

const hearNewLink = `  override fun onNewIntent(intent: Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
    if (reactDelegate != null) return
    ExpoModulesPackage.packageList
      .flatMap { it.createReactActivityLifecycleListeners(this) }
      .forEach { it.onCreate(this, null) }
  }

`
