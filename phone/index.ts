// Opens every page on a phone that isn't there, and presses what it offers. README.md tells more.
//   Order Cart            only the routes whose names hold one of these words
//   --way guest           only this way; or signed-in, or failing, that is with a broken backend
//   --width 320  --language en-US
//   --ios                 on an iPhone
//   --odd-texts           with odd texts in the place of what people have written: see e2e/every-route/odd-texts.ts
//   --nulls               has each field of each answer be null once, and presses nothing: takes ten minutes
//   --odd-links           gives each parameter of an address odd values, and presses nothing: takes five minutes
//   --build               builds the app for it, and no more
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

// Without words, the tests of the first start and of the checks themselves run too.
const others = words.length ? '' : '|(first-start|faults|hermes).spec'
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
  // In megabytes. Each phone leaves much to clean up: with Node's own sizes that takes longer, and a worker fills 4 GB.
  NODE_OPTIONS: '--max-old-space-size=1500 --max-semi-space-size=64',
}
process.exit(spawnSync(process.execPath, command, {env, stdio: 'inherit'}).status ?? 1)
