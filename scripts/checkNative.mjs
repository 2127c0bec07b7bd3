// Makes the projects for Xcode and Android Studio from nothing, away from a developer's own, and reads what came out.
import assert from 'node:assert/strict'
import { copyFileSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { DEFAULT_KEY, DEFAULT_PROJECT } from '../backend/defaultProject.ts'
import { schemeColors } from '../src/theme/schemeColors.ts'
import { root } from './lib.mjs'
import { makeNativeProjects } from './native.mjs'

const folder = mkdtempSync(join(tmpdir(), 'tovrin-native-'))
// Runs on a failed assertion too, so no folder stays behind. An exit handler can't wait for
// anything asynchronous, hence rmSync, which removes the links below but not what they point to.
process.on('exit', () => rmSync(folder, { recursive: true, force: true }))
for (const name of ['app.json', 'app.config.js', 'package.json'])
  copyFileSync(join(root, name), join(folder, name))
// Linked, since copying node_modules would take long. The type 'junction' matters on Windows
// alone, where such a link to a folder needs no special rights.
for (const name of ['node_modules', 'assets', 'phones'])
  symlinkSync(join(root, name), join(folder, name), 'junction')
await makeNativeProjects('all', folder, { EXPO_PUBLIC_FIREBASE_PROJECT_ID: '' })

const read = path => readFileSync(join(folder, path), 'utf8')
/**
 * Gives the groups of each match without the whole match: a pattern with two groups yields pairs
 * that Object.fromEntries can take.
 */
const findAll = (text, pattern) => [...text.matchAll(pattern)].map(([, ...found]) => found)
const has = (path, text) => assert.ok(read(path).includes(text), `${path} lacks ${text}`)

const resources = 'android/app/src/main/res'
const manifest = read('android/app/src/main/AndroidManifest.xml')
const plist = read('ios/Tovrin/Info.plist')

// Names
has(`${resources}/values/strings.xml`, '<string name="app_name">Tovrin</string>')
has('android/app/build.gradle', "applicationId 'app.tovrin'")
assert.match(plist, /<key>CFBundleDisplayName<\/key>\s*<string>Tovrin</)
has('ios/Tovrin.xcodeproj/project.pbxproj', 'PRODUCT_BUNDLE_IDENTIFIER = "app.tovrin";')

// Permissions: those of the app and of every package that it brings along. A new one needs its reason here.
const reasons = {
  INTERNET: 'the database',
  ACCESS_NETWORK_STATE: 'says when there is no signal',
  ACCESS_WIFI_STATE: 'says when there is no signal',
  WAKE_LOCK: 'finishes a sign-in',
  VIBRATE: 'the end of a rest',
  POST_NOTIFICATIONS: 'the end of a rest',
  SCHEDULE_EXACT_ALARM: 'the end of a rest, on the second',
  USE_EXACT_ALARM: 'the end of a rest, on the second',
  RECEIVE_BOOT_COMPLETED: 'the end of a rest, when the phone has restarted',
  CAMERA: 'profile picture, barcodes of foods',
  RECORD_AUDIO: 'saying what was eaten',
  READ_EXTERNAL_STORAGE: 'profile picture, before Android 13',
  WRITE_EXTERNAL_STORAGE: 'profile picture, before Android 13',
}
/**
 * npm's own lock file lists the installed packages by path, nested ones too, such as
 * node_modules/a/node_modules/b. Those with an Android manifest in the usual place are kept.
 */
const manifests = Object.keys(JSON.parse(read('node_modules/.package-lock.json')).packages)
  .map(path => join(path, 'android/src/main/AndroidManifest.xml'))
  .filter(path => existsSync(join(root, path)))
/**
 * Takes the word after ".permission.", so android.permission.CAMERA gives CAMERA. An entry without
 * one keeps its whole attribute text and so shows up in the comparison below instead of vanishing.
 */
const permissionsOf = text =>
  findAll(text, /<uses-permission\s([^>]*)>/g).map(([attributes]) => ({
    name: /\.permission\.(\w+)/.exec(attributes)?.[1] ?? attributes,
    isRemoved: attributes.includes('tools:node="remove"'),
  }))
const own = permissionsOf(manifest)
/**
 * The app's manifest can name a permission only to strike it out with tools:node="remove".
 */
const removed = own.filter(({ isRemoved }) => isRemoved).map(({ name }) => name)
const asked = [...own, ...manifests.flatMap(path => permissionsOf(read(path)))]
/**
 * A removal in the app's manifest wins over any package that asks for the same permission, as it
 * does when Gradle merges the manifests. The set drops what several packages ask for.
 */
const granted = new Set(asked.map(({ name }) => name).filter(name => !removed.includes(name)))
// Sorted on both sides, so order doesn't count. It fails both ways: for a permission without a
// reason, and for a reason whose permission nobody asks for any longer.
assert.deepEqual([...granted].sort(), Object.keys(reasons).sort(), 'permissions on Android')
// Compared in the order of the manifest, unlike the list above.
assert.deepEqual(removed, ['SYSTEM_ALERT_WINDOW', 'AD_ID'])
// Compares the whole object, so a usage text that a package adds fails here just as a missing or
// changed one does.
assert.deepEqual(
  Object.fromEntries(findAll(plist, /<key>(NS\w+UsageDescription)<\/key>\s*<string>(.*?)</g)),
  {
    NSCameraUsageDescription:
      'Tovrin uses the camera for your profile picture and to read the barcodes of foods.',
    NSMicrophoneUsageDescription: 'Tovrin listens when you say what you ate.',
    NSSpeechRecognitionUsageDescription: 'Tovrin turns what you say into foods for your log.',
    NSPhotoLibraryUsageDescription: 'Tovrin uses your photos when you choose a profile picture.',
    NSLocalNetworkUsageDescription: 'Tovrin keeps your training on the computer that runs it.',
  },
)

// Only debug builds may talk unencrypted, to this machine.
assert.ok(!/usesCleartextTraffic|networkSecurityConfig/.test(manifest), 'release builds may talk unencrypted')
// Gradle merges the manifest under src/debug into debug builds alone, so the flag has to stand
// there and be absent from the main one.
has('android/app/src/debug/AndroidManifest.xml', 'android:usesCleartextTraffic="true"')
assert.match(plist, /<key>NSAllowsArbitraryLoads<\/key>\s*<false\/>/)

// Firebase: phones and browsers are the same lifters to the local back end only with its own key.
const [client] = JSON.parse(read('android/app/google-services.json')).client
assert.equal(client.api_key[0].current_key, DEFAULT_KEY)
assert.equal(client.client_info.android_client_info.package_name, 'app.tovrin')
has('android/app/google-services.json', `"project_id": "${DEFAULT_PROJECT}"`)
has('android/app/build.gradle', "apply plugin: 'com.google.gms.google-services'")
// Looks for the values alone, whichever keys they stand under.
for (const value of [DEFAULT_KEY, DEFAULT_PROJECT, 'app.tovrin'])
  has('ios/Tovrin/GoogleService-Info.plist', `<string>${value}</string>`)
has('ios/Tovrin/AppDelegate.swift', 'FirebaseApp.configure()')
has('ios/Podfile.properties.json', '"ios.useFrameworks": "dynamic"')
/**
 * Read from the repository itself, as firebase.json is not among the files copied to the folder.
 */
const { 'react-native': firebase } = JSON.parse(readFileSync(join(root, 'firebase.json'), 'utf8'))
assert.equal(firebase.android_bypass_emulator_url_remap, true, 'phones would look for the back end elsewhere')
assert.equal(firebase.analytics_auto_collection_enabled, false, 'the local back end has no Analytics')
has('ios/Podfile', '$RNFirebaseAnalyticsWithoutAdIdSupport = true')

// Looks: our icons, alerts that follow the system to dark, and one ground from the launch picture to the first page.
has(`${resources}/mipmap-anydpi-v26/ic_launcher.xml`, '@mipmap/ic_launcher_monochrome')
has(`${resources}/values/colors.xml`, '<color name="iconBackground">#ff3b30</color>')
assert.match(manifest, /default_notification_icon" android:resource="@drawable\/notification_icon"/)
assert.ok(existsSync(join(folder, resources, 'drawable-xxxhdpi/notification_icon.png')))
const icon = readFileSync(
  join(folder, 'ios/Tovrin/Images.xcassets/AppIcon.appiconset/App-Icon-1024x1024@1x.png'),
)
// In a PNG the width is the big-endian number at byte 16 and the colour type is byte 25. Type 2 is
// RGB without an alpha channel; an icon with one would have 6.
assert.deepEqual(
  [icon.readUInt32BE(16), icon[25]],
  [1024, 2],
  'the icon for iOS must be 1024 wide and opaque',
)
has(
  `${resources}/values/strings.xml`,
  'name="expo_system_ui_user_interface_style" translatable="false">automatic<',
)
assert.match(plist, /<key>UIUserInterfaceStyle<\/key>\s*<string>Automatic</)

/**
 * The expected colours come from the app's theme, so a new surface colour there fails here until
 * the native settings follow it.
 */
const grounds = { Light: schemeColors('Light').surface, Dark: schemeColors('Dark').surface }
const launchGround = name => `<color name="splashscreen_background">${name}</color>`
has(`${resources}/values/colors.xml`, launchGround(grounds.Light))
has(`${resources}/values-night/colors.xml`, launchGround(grounds.Dark))
has(`${resources}/values/styles.xml`, '"android:windowBackground">@color/splashscreen_background<')
const launchColors = JSON.parse(
  read('ios/Tovrin/Images.xcassets/SplashScreenBackground.colorset/Contents.json'),
)
// The colour set holds each part as a share of one, so it is turned back to hex: 0.0392 × 255
// rounds to 10, which is "a" and is padded to "0a". Without the padding the text would be too
// short. The light entry has to come before the dark one.
assert.deepEqual(
  launchColors.colors.map(({ color: { components } }) =>
    ['red', 'green', 'blue'].reduce(
      (text, part) =>
        text +
        Math.round(components[part] * 255)
          .toString(16)
          .padStart(2, '0'),
      '#',
    ),
  ),
  [grounds.Light, grounds.Dark],
)
