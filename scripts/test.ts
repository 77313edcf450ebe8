// Runs the given checks, or all of them, side by side, and adds up their tests. A check without single tests, such as
// the types, counts as one.
import {spawn} from 'node:child_process'
import {text} from 'node:stream/consumers'

const total = {passed: 0, failed: 0}

async function check(script: string) {
  const since = Date.now()
  // Codes for colours would stand between the words that are searched for below.
  const env = {...process.env, FORCE_COLOR: '0'}
  const child = spawn(`npm run --silent ${script} 2>&1`, {env, shell: true, stdio: ['ignore', 'pipe', 'inherit']})
  const code = new Promise((resolve) => child.on('close', resolve))
  const output = (await text(child.stdout)).trim()
  const isFine = (await code) === 0

  // The test runners end with "Tests: 1 failed, 2 passed, 3 total" or "  2 passed (3.4s)".
  const count = (word: string) => Number(output.match(new RegExp(`^(?:Tests:.*?| +)(\\d+) ${word}`, 'm'))?.[1] ?? 0)
  total.passed += count('passed') || Number(isFine)
  total.failed += count('failed') || Number(!isFine)

  if (!isFine) console.log(`\n${output}\n`)
  const seconds = ((Date.now() - since) / 1000).toFixed(1)
  console.log(`${isFine ? '✓' : '✗'} ${script.padEnd(16)} ${seconds.padStart(5)} s`)
  if (isFine && script === 'size') console.log(`  ${output}`)
  return isFine
}

/**
 * The builds run beside the unit tests. Browsers and phone follow one after another, because side by side they would
 * take longer.
 */
async function checkAll() {
  const build = async () => {
    const isThere = await check('build:test')
    if (await check('build')) await check('size')
    await check('phone -- --build')
    return isThere
  }
  const [isBuilt] = await Promise.all([build(), ...['unit', 'types', 'lint', 'format:check'].map(check)])
  if (!isBuilt) return
  await check('journeys')
  await check('routes')
  await check('phone') // The phone comes last, because its pages are compared with those in the browser.
}

async function main() {
  const wanted = process.argv.slice(2)
  await (wanted.length ? Promise.all(wanted.map(check)) : checkAll())
  console.log(`\n${total.passed} passed, ${total.failed} failed`)
  process.exit(total.failed ? 1 : 0)
}

void main()
