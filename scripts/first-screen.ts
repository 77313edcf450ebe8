import {chromium} from '@playwright/test'
import {knownVisitor} from '../e2e/support/visitor'
import {getBrowser} from './browser'

interface Watched {
  scripts: string[]
  firstWords?: number
}

declare global {
  interface Window {
    watched: Watched
  }
}

// Runs in the page, before everything else.
function watch() {
  const watched: Watched = (window.watched = {scripts: []})
  const observer = new MutationObserver((changes) => {
    for (const {addedNodes} of changes) {
      for (const node of addedNodes) if (node instanceof HTMLScriptElement && node.src) watched.scripts.push(node.src)
    }
    if (!document.getElementById('root')?.textContent) return
    observer.disconnect()
    requestAnimationFrame(() => setTimeout(() => (watched.firstWords = performance.now())))
  })
  observer.observe(document, {childList: true, subtree: true, characterData: true})
}

/**
 * Opens the app in a fresh browser, on a processor so many times slower, and answers what went before its first words:
 * the time in milliseconds, and the scripts that ran with their size in bytes as they travel.
 */
export async function openFirstScreen(address: string, slowdown = 1) {
  const browser = await chromium.launch(getBrowser())
  try {
    const page = await browser.newPage({
      viewport: {width: 390, height: 844},
      storageState: knownVisitor(new URL(address).origin),
    })
    const devTools = await page.context().newCDPSession(page)
    await devTools.send('Emulation.setCPUThrottlingRate', {rate: slowdown})
    await page.addInitScript(watch)
    await page.goto(address)
    await page.waitForFunction(() => window.watched.firstWords)
    return await page.evaluate(() => {
      const {scripts, firstWords} = window.watched
      const loads = scripts.flatMap((url) => performance.getEntriesByName(url)) as PerformanceResourceTiming[]
      return {time: firstWords!, scripts, size: loads.reduce((sum, {encodedBodySize}) => sum + encodedBodySize, 0)}
    })
  } finally {
    await browser.close()
  }
}
