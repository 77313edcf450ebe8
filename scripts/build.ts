// Builds the app into dist/: for the browser, or with `--platform android` the phone's code.
//   --gallery  with the gallery of the kit, which releases leave out
//   --app scripts/bench/yardstick  the `App` of that file in the app's place
//   --readable  the phone's code as it was written, not for its engine (see phone/build.ts)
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

// Each module ends with its number and those that it needs: __d(function(…){…},12,[3,4]);
const MODULE_END = /,(\d+),(\[[\d,]*\]|\{[^{}]*(?:\{[^{}]*\})?\})\);$/gm

// The export lets the page run all that lazy pages share before the app starts. With many pages that is most of the
// app, and the start needs none of it: so the page only names it, for src/platform/shared-script.
if (platform === 'web') {
  const page = path.join(output, 'index.html')
  const html = readFileSync(page, 'utf8').replace(
    /<script src="(\S+\/__common-\S+)" defer><\/script>(.*)/,
    (_, shared, rest) => rest + nameShared(shared),
  )
  // What stands in the app's place has hardly any code of its own: another file would only slow it.
  writeFileSync(page, values.app ? html : html.replace(/<script src="(\S+\/index-\S+)" defer><\/script>/, splitStart))
}

/**
 * A browser compiles a function when it is first called, and the shopper waits meanwhile. Of the app's own modules the
 * start calls most, so they get a file that asks to be compiled whole, in the background, while the libraries' is read.
 */
function splitStart(tag: string, start: string) {
  const own = start.replace('/index-', '/own-')
  const parts = readFileSync(path.join(output, start), 'utf8').split(/^(?=__[dr]\()/m)
  const [ours, others] = partition(parts, (part) => Number([...part.matchAll(MODULE_END)].at(-1)?.[1]) % 2 === 1)
  if (!ours.length) throw new Error(`${start} is written in another way than this step knows`)
  writeFileSync(path.join(output, own), `//# allFunctionsCalledOnLoad\n${ours.join('')}`)
  writeFileSync(path.join(output, start), others.join(''))
  return tag.replace(start, own) + tag
}

function nameShared(shared: string) {
  // What is loaded later but shares nothing, such as a language, doesn't wait for it.
  const alone = findAlone(path.join(output, shared)).map((file) => path.posix.join(path.posix.dirname(shared), file))
  return `
    <meta name="shared-script" content="${shared}" data-alone="${alone.join(' ')}" />
    <script>
      // A link into another page than Home will need it: it travels beside the start.
      if (!['/', '/${mainRoutes.Home}'].includes(location.pathname)) {
        document.head.append(Object.assign(document.createElement('link'), {rel: 'preload', as: 'script', href: '${shared}'}))
      }
    </script>`
}

/** The files beside `shared` that need no module of it. */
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
