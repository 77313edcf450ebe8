// Runs the checks that it is given, or all of them, side by side, and counts their tests together. A check without
// tests to count, such as the types, counts as one.
import {spawn} from 'node:child_process'
import {text} from 'node:stream/consumers'

const total = {passed: 0, failed: 0}

/** Runs a script of package.json. */
async function check(script: string) {
  const since = Date.now()
  const env = {...process.env, FORCE_COLOR: '0'} // colours would stand between the words that are sought below
  const child = spawn(`npm run --silent ${script} 2>&1`, {env, shell: true, stdio: ['ignore', 'pipe', 'inherit']})
  const code = new Promise((resolve) => child.on('close', resolve))
  const output = (await text(child.stdout)).trim()
  const isFine = (await code) === 0

  // The last lines of the test runners: "Tests: 1 failed, 2 passed, 3 total" and "  2 passed (3.4s)".
  const count = (word: string) => Number(output.match(new RegExp(`^(?:Tests:.*?| +)(\\d+) ${word}`, 'm'))?.[1] ?? 0)
  total.passed += count('passed') || Number(isFine)
  total.failed += count('failed') || Number(!isFine)

  if (!isFine) console.log(`\n${output}\n`)
  const seconds = ((Date.now() - since) / 1000).toFixed(1)
  console.log(`${isFine ? '✓' : '✗'} ${script.padEnd(16)} ${seconds.padStart(5)} s`)
  if (isFine && script === 'size') console.log(`  ${output}`)
  return isFine
}

/** Builds beside unit tests; then the browsers and the phone, one after another: side by side they would take longer. */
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
  await check('phone') // last, as it is held against what the browser has shown
}

async function main() {
  const wanted = process.argv.slice(2)
  await (wanted.length ? Promise.all(wanted.map(check)) : checkAll())
  console.log(`\n${total.passed} passed, ${total.failed} failed`)
  process.exit(total.failed ? 1 : 0)
}

void main()
