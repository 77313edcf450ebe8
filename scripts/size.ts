// Fails if a built app needs too much script for Home's content, or for the first page after it.
//   npm run size                checks the release in dist/web. In a build with the gallery the figures are too high
//   npm run size -- dist/other  checks another build
import {existsSync, readdirSync, readFileSync} from 'node:fs'
import path from 'node:path'
import {BUDGET, weighShared, weighStart} from './first-screen'
import {serveBuild} from './serve'
import {HOME_CONTENT} from './watch'

const TEST_BUILD = 'dist/test'

/**
 * These libraries may load only on the pages that use them. Each is recognised by a text that only its own code
 * contains.
 */
const HEAVY = {
  'react-native-reanimated': '[Reanimated]',
  'react-native-gesture-handler': '[react-native-gesture-handler]',
  'expo-camera': 'ERR_CAMERA_NOT_READY',
  'barcode-detector': 'ZXING_WASM_VERSION',
  leaflet: 'Map container is already initialized.',
}

/**
 * Checks that these texts still exist, since an update of a library may change them. A build with the gallery contains
 * all libraries.
 */
function checkMarks(folder: string) {
  const scripts = path.join(folder, '_expo/static/js/web')
  const all = readdirSync(scripts).map((file) => readFileSync(path.join(scripts, file), 'utf8'))
  return Object.entries(HEAVY)
    .filter(([, mark]) => !all.some((code) => code.includes(mark)))
    .map(([library, mark]) => `"${mark}" is nowhere in the build: name another text of ${library} in scripts/size.ts.`)
}

function check(name: string, {kB, code}: {kB: number; code: string}, most: number) {
  const faults = Object.entries(HEAVY)
    .filter(([, mark]) => code.includes(mark))
    .map(([library]) => `${name} holds ${library}. One file alone may import it, and that is loaded with later(…).`)
  return kB > most ? [`${name} is over ${most} kB.`, ...faults] : faults
}

async function main() {
  const [folder = 'dist/web'] = process.argv.slice(2)
  const address = await serveBuild(folder)
  const start = await weighStart(address, HOME_CONTENT)
  const shared = await weighShared(address)
  console.log(
    `Before Home's content run ${Math.round(start.kB)} kB of script (aim ${BUDGET.startAim}, at most ${BUDGET.start});`,
    `__common has ${Math.round(shared.kB)} kB (at most ${BUDGET.shared}).`,
  )

  const faults = [...check('The start', start, BUDGET.start), ...check('__common', shared, BUDGET.shared)]
  if (existsSync(TEST_BUILD)) faults.push(...checkMarks(TEST_BUILD))
  for (const fault of faults) console.log(fault)
  process.exit(faults.length ? 1 : 0)
}

void main()
