// Saves a screenshot of every page, signed in, as a guest and with a failing backend, and sheets with 12 of them side
// by side.
//   Order Cart            only routes whose names contain one of these words
//   --way signed-in       only this way; or guest, or failing
//   --width 320  --language en-US
//   --odd-texts           with odd names, notes and comments: see e2e/every-route/odd-texts.ts
//   --output screenshots
// It builds the app first, unless the variable ADDRESS names one that is running.
import {spawnSync} from 'node:child_process'
import {existsSync, readdirSync, readFileSync, rmSync} from 'node:fs'
import path from 'node:path'
import {parseArgs} from 'node:util'
import {chromium} from '@playwright/test'
import {chunk} from 'es-toolkit/array/chunk'
import {getBrowser} from './browser'

const WAYS = ['signed-in', 'guest', 'failing']
const COLUMNS = 6
const ON_A_SHEET = 12

const {values, positionals: words} = parseArgs({
  allowPositionals: true,
  options: {
    way: {type: 'string', default: ''},
    width: {type: 'string', default: '375'},
    language: {type: 'string', default: 'zh-CN'},
    'odd-texts': {type: 'boolean', default: false},
    output: {type: 'string', default: 'screenshots'},
  },
})
const {way, width, language, output} = values
if (values['odd-texts']) process.env.ODD_TEXTS = '1'

function walk() {
  const wanted = `spec.ts [\\w-]*(${words.join('|')})[\\w-]*, ${way}`
  const env = {...process.env, SCREENSHOTS: output, SCREEN_WIDTH: width, SCREEN_LANGUAGE: language}
  const options = ['--config', 'e2e/every-route', '--grep', wanted, '--output', path.join(output, 'failures')]
  const command = [require.resolve('@playwright/test/cli'), 'test', ...options]
  return spawnSync(process.execPath, command, {env, stdio: 'inherit'}).status
}

function drawSheet(files: string[]) {
  const figures = files.map(
    (file) => `<figure style="margin: 0">
      <figcaption style="padding-bottom: 6px">${path.basename(file, '.png')}</figcaption>
      <img style="display: block" src="data:image/png;base64,${readFileSync(file, 'base64')}">
    </figure>`,
  )
  const columns = `repeat(${Math.min(files.length, COLUMNS)}, ${width}px)`
  return `<main style="display: inline-grid; grid-template-columns: ${columns}; gap: 16px; padding: 16px;
    background: #444; color: #fff; font: 20px sans-serif">${figures.join('')}</main>`
}

async function saveSheets() {
  const browser = await chromium.launch(getBrowser())
  const page = await browser.newPage()
  for (const folder of WAYS.map((name) => path.join(output, name)).filter(existsSync)) {
    const names = readdirSync(folder).map((name) => path.basename(name, '.png'))
    const files = names.sort().map((name) => path.join(folder, `${name}.png`))
    for (const [index, some] of chunk(files, ON_A_SHEET).entries()) {
      const sheet = `${folder}-${index + 1}.png`
      await page.setContent(drawSheet(some))
      await page.locator('main').screenshot({path: sheet})
      console.log(sheet)
    }
  }
  await browser.close()
}

/** The build lists hundreds of files, so its output shows only if it fails. */
function build() {
  console.log('Building the app …')
  const {status, stdout} = spawnSync('npm run --silent build:test 2>&1', {shell: true, encoding: 'utf8'})
  if (status !== 0) console.log(stdout)
  return status === 0
}

async function main() {
  if (!process.env.ADDRESS && !build()) return 1
  const last = existsSync(output) ? readdirSync(output) : []
  for (const name of last.filter((name) => WAYS.includes(name.replace(/-\d+\.png$/, '')))) {
    rmSync(path.join(output, name), {recursive: true})
  }
  const status = walk()
  await saveSheets() // The sheets also hold pages with faults, which are the ones to look at.
  return status ?? 1
}

void main().then(process.exit)
