// Builds the phone's app with readable code, and with the sandbox as its backend.
import {spawnSync} from 'node:child_process'
import {readdirSync, renameSync, statSync, writeFileSync} from 'node:fs'
import path from 'node:path'
import type {PhoneSystem} from './engine/types'
import {readNativeCode} from './native-code'

/** The phone reaches the sandbox at this address without a network. */
export const SANDBOX = 'http://sandbox.test'

export const system: PhoneSystem = process.env.PHONE_SYSTEM === 'ios' ? 'ios' : 'android'

export const folderOf = (system: PhoneSystem) => `dist/phone/${system}`

const SOURCES = [
  'src',
  'index.ts',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'react-native.config.js',
  'phone/native-code.ts',
]

/**
 * A missing file counts as changed at time 0. So without an app.js `isUpToDate` is false as soon
 * as one source exists, while a missing source never forces a build.
 */
const changedAt = (file: string) => statSync(file, {throwIfNoEntry: false})?.mtimeMs ?? 0

/**
 * The recursive listing holds folders as well as files, so a file deleted from `src` shows through
 * its folder's time. The comparison is strict: a source changed in the same instant as the app
 * leads to a new build.
 */
export function isUpToDate(file: string) {
  const inSrc = readdirSync('src', {recursive: true}).map((inner) => path.join('src', String(inner)))
  return [...SOURCES, ...inSrc].every((source) => changedAt(source) < changedAt(file))
}

export function build(platform: PhoneSystem) {
  const folder = folderOf(platform)
  const app = path.join(folder, 'app.js')
  if (isUpToDate(app)) return
  const command = ['--import', 'tsx', 'scripts/build.ts', '--readable', '--platform', platform, '--output', folder]
  const {status, stdout, stderr} = spawnSync(process.execPath, command, {
    encoding: 'utf8',
    env: {
      ...process.env,
      EXPO_PUBLIC_ENVIRONMENT: 'sandbox',
      EXPO_PUBLIC_SANDBOX_URL: SANDBOX,
      EXPO_PUBLIC_IMAGE_HOST: SANDBOX,
      EXPO_PUBLIC_GOOGLE_MAPS_KEY: 'any', // Without a key the app shows no maps.
    },
  })
  if (status !== 0) throw new Error(stdout + stderr)
  // This comes before the move of app.js, because `isUpToDate` looks only at app.js. If reading
  // the native code fails, the next run doesn't mistake the folder for a finished build.
  writeFileSync(path.join(folder, 'native.json'), JSON.stringify(readNativeCode(platform)))
  const scripts = path.join(folder, '_expo/static/js', platform)
  renameSync(path.join(scripts, readdirSync(scripts)[0]!), app)
}
