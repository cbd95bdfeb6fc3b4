// Writes the projects for iOS and Android into a temporary folder and checks what they may do: once
// for a backend at home, once with every hosted service. Needs no network, Xcode or Android SDK.
import assert from 'node:assert/strict'
import { execFileSync } from 'node:child_process'
import { test } from 'node:test'
import { availableLanguageList } from '#/localization/languages'
import { NOTIFICATION } from '#/services/notifications/ids'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import manifest from '../app.json' with { type: 'json' }
import { prebuild } from './prebuild/project'

/** Whoever hands the app to a store puts names of their own there. */
const { bundleIdentifier } = manifest.expo.ios
/**
 * Kotlin sources lie in folders named after the package, so "com.example.app" would become
 * "com/example/app".
 */
const androidFolder = manifest.expo.android.package.replaceAll('.', '/')
/**
 * Sorted after the renaming, because the tests below compare whole lists and order counts there.
 */
const languages = availableLanguageList.map((code) => (code === 'zh' ? 'zh-Hans' : code)).sort()
/**
 * Kept in alphabetical order, since the test sorts what it finds before it compares.
 */
const questions = [
  'NSCameraUsageDescription',
  'NSHealthShareUsageDescription',
  'NSHealthUpdateUsageDescription',
  'NSLocalNetworkUsageDescription',
  'NSMicrophoneUsageDescription',
  // Without it the system ends the app when a shared picture is saved.
  'NSPhotoLibraryAddUsageDescription',
  'NSPhotoLibraryUsageDescription',
]
const trackingQuestion = 'NSUserTrackingUsageDescription'
/**
 * Short names in alphabetical order, the form in which `prebuild` returns them.
 */
const permissions = [
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'INTERNET',
  'POST_NOTIFICATIONS',
  'RECEIVE_BOOT_COMPLETED',
  'SCHEDULE_EXACT_ALARM',
  'USE_EXACT_ALARM',
  'VIBRATE',
]
const freeEntitlements = {
  'com.apple.developer.healthkit': true,
  'com.apple.security.application-groups': [`group.${bundleIdentifier}`],
}

/**
 * Written into the root of the hosted build's folder, where its settings refer to them by name.
 * The text of the certificate is compared again in the test of the updates.
 */
const files = {
  'certificate.pem': 'the certificate',
  'google-services.json': '{}',
}
/**
 * The two builds can run side by side because each has a folder of its own. The tests are
 * registered only after both are done, so a build that fails ends the run before the first test.
 * All tests share these two results and only read them.
 */
const [home, hosted] = await Promise.all([
  prebuild({ EXPO_PUBLIC_API_URL: 'http://gym.lan:4000' }),
  prebuild(
    {
      EXPO_PUBLIC_API_URL: 'https://trenvo.example',
      EXPO_PUBLIC_IDENTITY_URL: '',
      EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: '42.apps.googleusercontent.com',
      EXPO_PUBLIC_PUSH_SERVICE: 'project',
      EXPO_PUBLIC_ATTRIBUTION_SERVICE: 'service',
      GOOGLE_SERVICES_FILE: 'google-services.json',
      UPDATES_SERVICE: 'https://updates.example',
      UPDATES_CERTIFICATE: 'certificate.pem',
      BUILD_NUMBER: '7',
      APPLE_TEAM: 'TEAM',
      ANDROID_KEYSTORE: 'upload.keystore',
      ANDROID_KEYSTORE_PASSWORD: "the \\$key's",
    },
    files,
  ),
])

test('the app asks for what it needs and nothing else', () => {
  const asked = ({ info }: typeof home) =>
    Object.keys(info)
      .filter((key) => key.endsWith('UsageDescription'))
      .sort()
  assert.deepEqual(asked(home), questions)
  assert.deepEqual(home.android.permissions, permissions)
  assert.match(home.read('ios/Podfile'), /exclude: \['expo-tracking-transparency'\]/)
  // The tracking question sorts after all the others, so it can simply be appended. AD_ID belongs
  // between the ACCESS names and INTERNET, which is why the next list is sorted again.
  assert.deepEqual(asked(hosted), [...questions, trackingQuestion])
  assert.deepEqual(hosted.android.permissions, ['AD_ID', ...permissions].sort())
  assert.doesNotMatch(hosted.read('ios/Podfile'), /tracking/)
})

test('iOS explains each of its questions in every language', () => {
  for (const question of [...questions, trackingQuestion]) {
    const textIn = (language: string) =>
      new RegExp(`"${question}" = "(.+)";`).exec(
        hosted.read(`ios/Trenvo/Supporting/${language}.lproj/InfoPlist.strings`),
      )?.[1]
    // A missing text drops out, and two equal texts count once. Either makes the set smaller than
    // the list of languages, so an English text copied into another language fails too.
    const texts = new Set(languages.flatMap((language) => textIn(language) ?? []))
    assert.equal(texts.size, languages.length, `${question} is not translated everywhere`)
    // The text in Info.plist itself has to be the English one.
    assert.equal(hosted.info[question], textIn('en'))
  }
})

test('both systems know the languages, and leave the direction to the app', () => {
  assert.deepEqual(home.info.CFBundleLocalizations, languages)
  const locales = home.read('android/app/src/main/res/xml/locales_config.xml')
  // The lookbehind leaves only the values of the attributes, in the order of the file, which
  // therefore has to be sorted as well.
  assert.deepEqual(locales.match(/(?<=android:name=")[^"]+/g), languages)
  assert.equal(home.android.application['android:supportsRtl'], 'true')
  // Such a setting would undo the app's own choice at every start.
  const settings = JSON.stringify(home.info) + home.android.strings
  assert.doesNotMatch(settings, /ExpoLocalization_\w+RTL/)
})

test('both follow the dark and light of the system', () => {
  assert.equal(home.info.UIUserInterfaceStyle, 'Automatic')
  // Only then the screens may choose between a dark and a light clock.
  assert.equal(home.info.UIViewControllerBasedStatusBarAppearance, true)
  assert.match(home.android.strings, /expo_system_ui_user_interface_style[^>]*>automatic</)
})

test('a workout stays on the screen when Android changes its keyboard, texts or display', () => {
  // Android recreates an activity for a configuration change that its manifest doesn't list, and
  // what the screen held in memory goes with it. The attribute is one string with "|" between the
  // names; if it is missing, the first name already fails.
  const changes = home.android.activity['android:configChanges']?.split('|') ?? []
  for (const change of ['keyboard', 'navigation', 'fontScale', 'smallestScreenSize', 'density']) {
    assert.ok(changes.includes(change), change)
  }
})

test('Android leaves the screen untinted when a keyboard is connected', () => {
  const activity = home.read(`android/app/src/main/java/${androidFolder}/MainActivity.kt`)
  assert.match(activity, /defaultFocusHighlightEnabled = false/)
})

test('Android gets no second way to draw, which only iOS has a use for', () => {
  // Evaluated with `node -e`, where the first option takes the place of a script's path in
  // `process.argv`. The command and its flags then stand where a command line parser looks for
  // them. This asks the project itself and not one of the two builds.
  const resolve = "require('expo/bin/autolinking')"
  const options = ['expo-modules-autolinking', 'resolve', '--json', '--platform']
  const featuresOn = (platform: string) =>
    JSON.parse(execFileSync('node', ['-e', resolve, ...options, platform], { encoding: 'utf8' }))
      .coreFeatures
  assert.deepEqual(featuresOn('android'), [])
  assert.ok(featuresOn('apple').includes('swiftui'))
})

test('each file for a store has its number and its signature', () => {
  const gradle = hosted.read('android/app/build.gradle')
  // The line break belongs to the pattern, or 70 would pass for 7.
  assert.match(gradle, /versionCode 7\n/)
  // The password goes through two kinds of quoting. In the .env file the backslash keeps "$key"
  // from being read as a variable, so the value is: the $key's. Gradle's single quotes then need a
  // backslash before the apostrophe, and the dollar stays as it is.
  assert.match(gradle, /signingConfigs \{\s+release \{[^}]+storePassword 'the \$key\\'s'/)
  assert.match(gradle, /buildTypes \{[\s\S]+ release \{[^}]+signingConfig signingConfigs\.release/)
  // The warnings are what the prebuild wrote to stderr. Only the build without a keystore may
  // mention the debug key.
  assert.doesNotMatch(hosted.warnings, /debug key/)
  assert.match(home.warnings, /debug key/)

  assert.equal(hosted.info.ITSAppUsesNonExemptEncryption, false)
  // The app and its widgets each have an Info.plist, and the build number has to reach both.
  for (const program of ['Trenvo', 'ExpoWidgetsTarget']) {
    const info = hosted.read(`ios/${program}/Info.plist`)
    assert.match(info, /<key>CFBundleVersion<\/key>\s*<string>7</, program)
  }
  const xcode = hosted.read('ios/Trenvo.xcodeproj/project.pbxproj')
  // The app and its widgets, each for tests and for the store.
  assert.equal(xcode.match(/DEVELOPMENT_TEAM = TEAM;/g)?.length, 4)
  // `[^}]+` can't leave the build phase it started in, so each match is one phase that has the
  // privacy file among its resources. Two matches mean one for the app and one for the widgets.
  const reasons = /isa = PBXResourcesBuildPhase;[^}]+PrivacyInfo\.xcprivacy in Resources/g
  assert.equal(xcode.match(reasons)?.length, 2)
})

test('notifications have their sound and icon', () => {
  // The name of the sound comes from the app's own notification, so renaming the file on one side
  // only fails here. The four dots cover the size in the WAV header, and the `s` flag lets them
  // match a line break too.
  const { ios } = LocalNotifications.getNotificationForId(NOTIFICATION.REST_TIMER)
  // One of the formats that iOS plays with a notification.
  assert.match(home.read(`ios/Trenvo/${ios?.sound}`), /^RIFF....WAVE/s)
  // Lying in the folder is not enough: Xcode copies only what the project lists among its
  // resources.
  assert.ok(
    home.read('ios/Trenvo.xcodeproj/project.pbxproj').includes(`${ios?.sound} in Resources`),
  )
  const icon = home.android.settings['expo.modules.notifications.default_notification_icon']
  assert.equal(icon, '@drawable/notification_icon')
  assert.ok(home.read('android/app/src/main/res/drawable-xxhdpi/notification_icon.png'))
})

test('the lock screen and Siri reach the app', () => {
  assert.equal(home.info.NSSupportsLiveActivities, true)
  const swift = home.read('modules/shortcuts/ios/ShortcutsSubscriber.swift')
  // The types are taken from the Swift source, so the two lists can't drift apart. Their order has
  // to agree as well.
  assert.deepEqual(home.info.NSUserActivityTypes, swift.match(/(?<=ActivityType = ")[^"]+/g))
})

test('entitlements and background modes come with the services that need them', () => {
  // A build without hosted services has exactly these entitlements, and one more would fail the
  // comparison. The hosted build adds to the same list.
  assert.deepEqual(home.entitlements, freeEntitlements)
  assert.equal(home.info.UIBackgroundModes, undefined)
  assert.deepEqual(hosted.entitlements, {
    ...freeEntitlements,
    'aps-environment': 'development',
    'com.apple.developer.applesignin': ['Default'],
    'com.apple.developer.associated-domains': ['applinks:trenvo.example'],
  })
  assert.deepEqual(hosted.info.UIBackgroundModes, ['remote-notification'])
  assert.match(hosted.read('android/app/build.gradle'), /com\.google\.gms\.google-services/)
})

test('links open the app', () => {
  const schemes = [bundleIdentifier, 'trenvo']
  // `toSorted` leaves `schemes` as it is for the next line. There the client id appears with its
  // parts reversed: "42.apps.googleusercontent.com" becomes "com.googleusercontent.apps.42".
  assert.deepEqual(home.schemes, schemes.toSorted())
  assert.deepEqual(hosted.schemes, [...schemes, 'com.googleusercontent.apps.42'].sort())
  assert.deepEqual(home.android.links, ['trenvo://'])
  for (const link of ['trenvo://', 'https://trenvo.example/', 'https://trenvo.example/classic']) {
    assert.ok(hosted.android.links.includes(link), link)
  }
})

test('plain http is allowed only when the backend speaks it', () => {
  // The exception names the host of the backend's address without its port, so http stays closed
  // to other domains.
  assert.deepEqual(home.info.NSAppTransportSecurity, {
    NSAllowsLocalNetworking: true,
    NSExceptionDomains: { 'gym.lan': { NSExceptionAllowsInsecureHTTPLoads: true } },
  })
  assert.deepEqual(hosted.info.NSAppTransportSecurity, { NSAllowsLocalNetworking: true })
  assert.equal(home.android.application['android:usesCleartextTraffic'], 'true')
  assert.equal(hosted.android.application['android:usesCleartextTraffic'], 'false')
})

test('updates are off, or signed', async () => {
  assert.equal(home.updates.EXUpdatesEnabled, false)
  assert.equal(home.android.settings['expo.modules.updates.ENABLED'], 'false')
  assert.equal(hosted.updates.EXUpdatesEnabled, true)
  assert.equal(hosted.android.settings['expo.modules.updates.ENABLED'], 'true')
  assert.equal(hosted.updates.EXUpdatesCodeSigningCertificate, files['certificate.pem'])
  assert.equal(
    hosted.android.settings['expo.modules.updates.CODE_SIGNING_CERTIFICATE'],
    files['certificate.pem'],
  )
  // A third build, with a service for updates but no certificate, has to fail. The error of a
  // failed command carries its stderr, which is where the pattern finds the reason.
  await assert.rejects(prebuild({ UPDATES_SERVICE: 'https://updates.example' }), /signed updates/)
})
