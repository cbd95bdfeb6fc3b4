// Writes the projects for iOS and Android into a temporary folder and checks what they may do: once
// for a backend at home, once with every hosted service. Needs no network, Xcode or Android SDK.
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { availableLanguageList } from '#/localization/languages'
import { prebuild } from './prebuild/project'

const languages = availableLanguageList.map((code) => (code === 'zh' ? 'zh-Hans' : code)).sort()
const questions = [
  'NSCameraUsageDescription',
  'NSHealthShareUsageDescription',
  'NSHealthUpdateUsageDescription',
  'NSLocalNetworkUsageDescription',
  'NSMicrophoneUsageDescription',
  'NSPhotoLibraryUsageDescription',
  'NSUserTrackingUsageDescription',
]
const permissions = [
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'AD_ID',
  'INTERNET',
  'MODIFY_AUDIO_SETTINGS',
  'POST_NOTIFICATIONS',
  'RECEIVE_BOOT_COMPLETED',
  'SCHEDULE_EXACT_ALARM',
  'USE_EXACT_ALARM',
  'VIBRATE',
]
const freeEntitlements = {
  'com.apple.developer.healthkit': true,
  'com.apple.security.application-groups': ['group.app.trenvo'],
}

const files = {
  'certificate.pem': 'the certificate',
  'google-services.json': '{}',
}
const [home, hosted] = await Promise.all([
  prebuild({ EXPO_PUBLIC_API_URL: 'http://gym.lan:4000' }),
  prebuild(
    {
      EXPO_PUBLIC_API_URL: 'https://trenvo.example',
      EXPO_PUBLIC_IDENTITY_URL: '',
      EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: '42.apps.googleusercontent.com',
      EXPO_PUBLIC_PUSH_SERVICE: 'project',
      GOOGLE_SERVICES_FILE: 'google-services.json',
      UPDATES_SERVICE: 'https://updates.example',
      UPDATES_CERTIFICATE: 'certificate.pem',
    },
    files,
  ),
])

test('the app asks for what it needs and nothing else', () => {
  for (const { info, android } of [home, hosted]) {
    const asked = Object.keys(info).filter((key) => key.endsWith('UsageDescription'))
    assert.deepEqual(asked.sort(), questions)
    assert.deepEqual(android.permissions, permissions)
  }
})

test('iOS explains each of its questions in every language', () => {
  for (const question of questions) {
    const textIn = (language: string) =>
      new RegExp(`"${question}" = "(.+)";`).exec(
        home.read(`ios/Trenvo/Supporting/${language}.lproj/InfoPlist.strings`),
      )?.[1]
    const texts = new Set(languages.flatMap((language) => textIn(language) ?? []))
    assert.equal(texts.size, languages.length, `${question} is not translated everywhere`)
    assert.equal(home.info[question], textIn('en'))
  }
})

test('both systems know the languages, and leave the direction to the app', () => {
  assert.deepEqual(home.info.CFBundleLocalizations, languages)
  const locales = home.read('android/app/src/main/res/xml/locales_config.xml')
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
  const changes = home.android.activity['android:configChanges']?.split('|') ?? []
  for (const change of ['keyboard', 'navigation', 'fontScale', 'smallestScreenSize', 'density']) {
    assert.ok(changes.includes(change), change)
  }
})

test('notifications have their sound and icon', () => {
  assert.match(home.read('ios/Trenvo.xcodeproj/project.pbxproj'), /time_end_1\.mp3 in Resources/)
  const icon = home.android.settings['expo.modules.notifications.default_notification_icon']
  assert.equal(icon, '@drawable/notification_icon')
  assert.ok(home.read('android/app/src/main/res/drawable-xxhdpi/notification_icon.png'))
})

test('the lock screen and Siri reach the app', () => {
  assert.equal(home.info.NSSupportsLiveActivities, true)
  const swift = home.read('modules/shortcuts/ios/ShortcutsSubscriber.swift')
  assert.deepEqual(home.info.NSUserActivityTypes, swift.match(/(?<=ActivityType = ")[^"]+/g))
})

test('entitlements and background modes come with the services that need them', () => {
  assert.deepEqual(home.entitlements, freeEntitlements)
  assert.deepEqual(home.info.UIBackgroundModes, ['audio'])
  assert.deepEqual(hosted.entitlements, {
    ...freeEntitlements,
    'aps-environment': 'development',
    'com.apple.developer.applesignin': ['Default'],
    'com.apple.developer.associated-domains': ['applinks:trenvo.example'],
  })
  assert.deepEqual(hosted.info.UIBackgroundModes, ['audio', 'remote-notification'])
  assert.match(hosted.read('android/app/build.gradle'), /com\.google\.gms\.google-services/)
})

test('links open the app', () => {
  assert.deepEqual(home.schemes, ['app.trenvo', 'trenvo'])
  assert.deepEqual(hosted.schemes, ['app.trenvo', 'com.googleusercontent.apps.42', 'trenvo'])
  assert.deepEqual(home.android.links, ['trenvo://'])
  for (const link of ['trenvo://', 'https://trenvo.example/', 'https://trenvo.example/classic']) {
    assert.ok(hosted.android.links.includes(link), link)
  }
})

test('plain http is allowed only when the backend speaks it', () => {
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
  await assert.rejects(prebuild({ UPDATES_SERVICE: 'https://updates.example' }), /signed updates/)
})
