/*
 * Finds the Android SDK with its adb, Java and Xcode on this machine, and talks to connected
 * Android phones through adb. The two finders throw an error that says what to install when
 * something is absent. The one for Android returns the adb path that lending ports and asking for
 * running phones take as their first argument, and the variables that hold the folders it found.
 */
import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { homedir } from 'node:os'
import { join } from 'node:path'
import { start } from './lib.mjs'

// What builds the app for a phone and reaches it there. What is missing is told before anything starts.

const answerOf = (command, args) => spawnSync(command, args, { encoding: 'utf8' }).stdout ?? ''

const sdkFolders = { darwin: 'Library/Android/sdk', linux: 'Android/Sdk', win32: 'AppData/Local/Android/Sdk' }
const javaOfAndroidStudio = [
  '/Applications/Android Studio.app/Contents/jbr/Contents/Home',
  '/opt/android-studio/jbr',
  '/snap/android-studio/current/jbr',
  join(homedir(), 'android-studio', 'jbr'),
  'C:\\Program Files\\Android\\Android Studio\\jbr',
]

/**
 * adb writes a serial, a tab and a state for each phone. Only the state "device" counts, so a
 * phone that is offline or has not allowed debugging is left out.
 */
const connectedPhones = adb =>
  [...answerOf(adb, ['devices']).matchAll(/^(\S+)\tdevice\r?$/gm)].map(([, serial]) => serial)

export function findAndroidStudio() {
  const sdk =
    process.env.ANDROID_HOME ||
    process.env.ANDROID_SDK_ROOT ||
    join(homedir(), sdkFolders[process.platform] ?? '')
  const adb = join(sdk, 'platform-tools', 'adb')
  if (!answerOf(adb, ['version']))
    throw new Error(`Android Studio is missing: install it, or name its SDK in ANDROID_HOME (not in ${sdk}).`)

  const java = process.env.JAVA_HOME || javaOfAndroidStudio.find(existsSync)
  // A Java on the PATH will do too. If it can't be started, the status is null, which is not 0
  // either.
  if (!java && spawnSync('java', ['-version']).status !== 0)
    throw new Error(
      'Java is missing: it comes with Android Studio, or JAVA_HOME can name a version 17 or newer.',
    )

  // The emulator is asked for its list only when no phone is connected.
  if (!connectedPhones(adb).length && !answerOf(join(sdk, 'emulator', 'emulator'), ['-list-avds']).trim())
    throw new Error(
      'No phone found: connect one that allows USB debugging, or make an emulator in the Device Manager of Android Studio.',
    )
  // JAVA_HOME is left out when Java was found only on the PATH.
  return { adb, env: { ANDROID_HOME: sdk, ...(java && { JAVA_HOME: java }) } }
}

export function findXcode() {
  if (process.platform !== 'darwin') throw new Error('Only a Mac with Xcode can build the app for iOS.')
  const [, major, minor] = /^Xcode (\d+)\.(\d+)/.exec(answerOf('xcodebuild', ['-version'])) ?? []
  if (!major) throw new Error('Xcode is missing: install it from the App Store and open it once.')
  // 26.1 is refused and 26.2 passes. 27.0 passes too, as the minor number counts only beside 26.
  if (Number(major) < 26 || (major === '26' && Number(minor) < 2))
    throw new Error(`The app needs Xcode 26.2 or newer. This is ${major}.${minor}.`)
}

/** Lets Android phones find this machine's ports at their own 127.0.0.1, each time that one is connected. */
export function lendPorts(adb, ports) {
  // adb writes here at every change of the devices. The text itself is ignored: it only prompts a
  // fresh list, and each phone on that gets all ports again.
  const changes = start(adb, ['track-devices'], {}, ['ignore', 'pipe', 'ignore'])
  changes.stdout.on('data', () => {
    for (const phone of connectedPhones(adb))
      for (const port of ports) spawnSync(adb, ['-s', phone, 'reverse', `tcp:${port}`, `tcp:${port}`])
  })
}

/** The names of the connected Android phones on which the app runs. */
export const phonesThatRun = (adb, app) =>
  connectedPhones(adb)
    .filter(phone => answerOf(adb, ['-s', phone, 'shell', 'pidof', app]).trim())
    .map(phone => answerOf(adb, ['-s', phone, 'shell', 'getprop', 'ro.product.model']).trim())
