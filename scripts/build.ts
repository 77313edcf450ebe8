// Builds the app into dist/, for the browser or, with `--platform android`, for phones.
//   --gallery                      includes the gallery of components, which releases leave out
//   --app scripts/bench/yardstick  builds the `App` of that file in place of the app
//   --readable                     keeps the phone's code readable (see phone/build.ts)
//   --output dist/web
import {spawnSync} from 'node:child_process'
import {readdirSync, readFileSync, writeFileSync} from 'node:fs'
import path from 'node:path'
import {parseArgs} from 'node:util'
import {partition} from 'es-toolkit/array/partition'
import {mainRoutes} from '../src/constants/routes'

const {values} = parseArgs({
  options: {
    platform: {type: 'string', default: 'web'},
    gallery: {type: 'boolean', default: false},
    app: {type: 'string', default: ''},
    readable: {type: 'boolean', default: false},
    output: {type: 'string'},
  },
})
const {platform, output = `dist/${platform}`} = values

const form = values.readable ? ['--no-minify', '--no-bytecode'] : []
const {status} = spawnSync(
  process.execPath,
  [require.resolve('expo/bin/cli'), 'export', '--platform', platform, '--output-dir', output, ...form],
  {
    stdio: 'inherit',
    env: {
      ...process.env,
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
      APP: values.app,
      ...(values.gallery && {GALLERY: '1'}),
    },
  },
)
if (status) process.exit(status)

// Each module ends with its number and the numbers of the modules that it needs: __d(function(…){…},12,[3,4]);
const MODULE_END = /,(\d+),(\[[\d,]*\]|\{[^{}]*(?:\{[^{}]*\})?\})\);$/gm

// Expo's page would run the script that lazy pages share before the app starts. That script is most of the app, and the
// start doesn't need it. So the page only names it in a `meta` tag, and src/platform/shared-script loads it.
if (platform === 'web') {
  const page = path.join(output, 'index.html')
  const html = readFileSync(page, 'utf8').replace(
    /<script src="(\S+\/__common-\S+)" defer><\/script>(.*)/,
    (_, shared, rest) => rest + nameShared(shared),
  )
  // A benchmark's component has hardly any code of its own, so a second file would only slow it.
  writeFileSync(page, values.app ? html : html.replace(/<script src="(\S+\/index-\S+)" defer><\/script>/, splitStart))
}

/**
 * Moves the app's own modules into a file of their own. Browsers compile a function when it is first called, which
 * delays the start. This file asks to be compiled as a whole, in the background, while the file with the libraries is
 * read. For the app's own modules this pays, because the start calls most of their functions.
 */
function splitStart(tag: string, start: string) {
  const own = start.replace('/index-', '/own-')
  const parts = readFileSync(path.join(output, start), 'utf8').split(/^(?=__[dr]\()/m)
  // metro.config.js gives odd numbers to the app's own modules.
  const isOwn = (part: string) => Number([...part.matchAll(MODULE_END)].at(-1)?.[1]) % 2 === 1
  const [ours, others] = partition(parts, isOwn)
  if (!ours.length) throw new Error(`${start} is written in another way than this step knows`)
  writeFileSync(path.join(output, own), `//# allFunctionsCalledOnLoad\n${ours.join('')}`)
  writeFileSync(path.join(output, start), others.join(''))
  return tag.replace(start, own) + tag
}

function nameShared(shared: string) {
  // Files that need nothing of the shared script, such as a language, don't wait for it.
  const alone = findAlone(path.join(output, shared)).map((file) => path.posix.join(path.posix.dirname(shared), file))
  return `
    <meta name="shared-script" content="${shared}" data-alone="${alone.join(' ')}" />
    <script>
      // A link to another page than Home needs the script soon, so it loads beside the start. On Home it would delay the
      // first screen, because on a slow line the backend's answers would wait behind it.
      if (!['/', '/${mainRoutes.Home}'].includes(location.pathname)) {
        document.head.append(Object.assign(document.createElement('link'), {rel: 'preload', as: 'script', href: '${shared}'}))
      }
    </script>`
}

function findAlone(shared: string) {
  const modules = (file: string) =>
    Array.from(readFileSync(file, 'utf8').matchAll(MODULE_END), ([, id, needs]) => ({
      id,
      needs: needs!.match(/\d+(?=[,\]}])/g) ?? [],
    }))
  const there = new Set(modules(shared).map(({id}) => id))
  if (!there.size) throw new Error(`${shared} is written in another way than this step knows`)
  const folder = path.dirname(shared)
  return readdirSync(folder).filter((file) => {
    const own = modules(path.join(folder, file))
    return own.length && !own.some(({needs}) => needs.some((id) => there.has(id)))
  })
}
