// Opens every page on a simulated phone, and presses what the page offers. README.md tells more.
//   Order Cart            only routes whose names contain one of these words
//   --way guest           only as a guest; or signed-in, or failing, which is with a broken backend
//   --width 320  --language en-US
//   --ios                 on an iPhone
//   --odd-texts           with odd names, notes and comments: see e2e/every-route/odd-texts.ts
//   --nulls               sets each field of each answer to null once, without presses: takes ten minutes
//   --odd-links           opens links with odd parameters, without presses: takes five minutes
//   --build               only builds the app
import {spawnSync} from 'node:child_process'
import {parseArgs} from 'node:util'
import {build} from './build'

const {values, positionals: words} = parseArgs({
  allowPositionals: true,
  options: {
    way: {type: 'string', default: ''},
    width: {type: 'string', default: '375'},
    language: {type: 'string', default: 'zh-CN'},
    ios: {type: 'boolean', default: false},
    'odd-texts': {type: 'boolean', default: false},
    nulls: {type: 'boolean', default: false},
    'odd-links': {type: 'boolean', default: false},
    build: {type: 'boolean', default: false},
  },
})
const {way, width, language} = values
if (values['odd-texts']) process.env.ODD_TEXTS = '1'
const system = values.ios ? 'ios' : 'android'

build(system)
if (values.build) process.exit()

// Without words, the tests of the first start, of the checks and of the phone itself run too.
const others = words.length ? '' : '|(first-start|faults|hermes|views).spec'
const name = `[\\w-]*(${words.join('|')})[\\w-]*`
const wanted = values.nulls
  ? `each field of ${name}`
  : values['odd-links']
    ? `odd values in the address of ${name}`
    : `${name}, ${way}${others}`
const command = [require.resolve('@playwright/test/cli'), 'test', '--config', 'phone', '--grep', wanted]
const env = {
  ...process.env,
  PHONE_SYSTEM: system,
  SCREEN_WIDTH: width,
  SCREEN_LANGUAGE: language,
  // The sizes are in megabytes. Each phone leaves much memory to clean up. With Node's own sizes this takes longer, and
  // a worker fills 4 GB.
  NODE_OPTIONS: '--max-old-space-size=1500 --max-semi-space-size=64',
}
process.exit(spawnSync(process.execPath, command, {env, stdio: 'inherit'}).status ?? 1)
