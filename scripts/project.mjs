import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { parseEnv } from 'node:util'
import { root } from './lib.mjs'

/** The Firebase project that `.env` names, with its settings loaded. Stops unless everything is meant for that project. */
export function readProject(target) {
  const file = join(root, '.env')
  const settings = existsSync(file) ? parseEnv(readFileSync(file, 'utf8')) : {}
  const project = settings.EXPO_PUBLIC_FIREBASE_PROJECT_ID
  if (!project || !settings.EXPO_PUBLIC_FIREBASE_API_KEY)
    throw new Error('Fill in the project and its key in .env first: it says where Tovrin is put online.')
  const other = [target, process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID].find(name => name && name !== project)
  if (other)
    throw new Error(`Nothing was sent: .env names the project ${project}, but this would go to ${other}.`)
  Object.assign(process.env, settings) // the shell may still have another project's key
  return project
}
