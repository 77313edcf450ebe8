import {gzipSync} from 'node:zlib'
import {inFreshBrowser, seeAfter, slowDown, watchFor} from './watch'
import type {Sight} from './watch'

/**
 * The largest sizes in kB, compressed: `start` for the script that runs before Home's content, and `shared` for
 * `__common`, which all other pages wait for.
 */
export const BUDGET = {startAim: 450, start: 500, shared: 350}

export const openFirstScreen = (address: string, content: Sight, slowdown = 1) =>
  inFreshBrowser(address, async (page) => {
    await slowDown(page, slowdown)
    await page.addInitScript(watchFor, content)
    return seeAfter(page, () => page.goto(address))
  })

const read = async (url: string | URL) => (await fetch(url)).text()

async function weigh(scripts: (string | URL)[]) {
  const texts = await Promise.all(scripts.map(read))
  return {code: texts.join('\n'), kB: texts.reduce((sum, text) => sum + gzipSync(text).length, 0) / 1000}
}

export const weighStart = async (address: string, content: Sight) =>
  weigh((await openFirstScreen(address, content)).scripts)

export async function weighShared(address: string) {
  const file = (await read(address)).match(/\/[^"]+\/__common-\w+\.js/) ?? []
  return weigh(file.map((path) => new URL(path, address)))
}
