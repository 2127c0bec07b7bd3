import { createHash } from 'node:crypto'
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { root, runQuietly } from './lib.mjs'

const TEMPLATE = 'expo-template-bare-minimum@56.0.37' // the one that comes with Expo is for another version

const firebaseSettings = {
  ios: { name: 'GoogleService-Info.plist', project: /<key>PROJECT_ID<\/key>\s*<string>(.*?)</ },
  android: { name: 'google-services.json', project: /"project_id"\s*:\s*"(.*?)"/ },
}

/** Makes the projects for Xcode and Android Studio from app.json; `platform` is "ios", "android" or "all". */
export async function makeNativeProjects(platform, folder, env = {}) {
  const args = ['prebuild', folder, '--platform', platform, '--template', TEMPLATE, '--no-install']
  const { passed, output } = await runQuietly('expo', args, { ...env, CI: '1' })
  if (!passed) throw new Error(`${output.trim()}\n\nThe native project could not be made.`)
}

/** Stops unless the phone would land in the same Firebase project as the browser. */
function checkProject({ name, project }) {
  const file = join(root, name)
  if (!existsSync(file))
    throw new Error(
      `.env names a Firebase project: put its ${name} beside it (the project's console has it).`,
    )
  const wanted = process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID
  const found = project.exec(readFileSync(file, 'utf8'))?.[1] ?? 'none'
  if (found !== wanted)
    throw new Error(`.env names the Firebase project ${wanted}, but the project of ${name} is ${found}.`)
}

/** Makes /ios or /android anew when it is missing or was made from anything else than what holds now. */
export async function refreshNativeProject(platform, isLocal) {
  const settings = firebaseSettings[platform]
  if (!isLocal) checkProject(settings)

  const sources = [
    'app.json',
    'app.config.js',
    'assets/icon.png',
    'assets/adaptive-icon.png',
    'assets/splash-icon.png',
    'assets/notification-icon.png',
    join(isLocal ? 'phones' : '.', settings.name),
  ]
  const hash = createHash('sha256').update(TEMPLATE)
  for (const name of sources) hash.update(readFileSync(join(root, name)))
  const madeFrom = hash.digest('hex')

  const folder = join(root, platform)
  const stamp = join(folder, '.made-from')
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === madeFrom) return
  rmSync(folder, { recursive: true, force: true })
  await makeNativeProjects(platform, root)
  writeFileSync(stamp, madeFrom)
}
