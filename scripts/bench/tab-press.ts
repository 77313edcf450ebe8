import {chromium} from '@playwright/test'
import {knownVisitor} from '../../e2e/support/visitor'
import {getBrowser} from '../browser'

// Runs in the page: from the finger leaving the tab to the first picture in which the tab is the chosen one.
function watch(tab: Element) {
  const answer = new Promise<number>((resolve) => {
    let released = 0
    tab.addEventListener('pointerup', ({timeStamp}) => (released = timeStamp))
    new MutationObserver(() => {
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - released)))
    }).observe(tab, {attributeFilter: ['aria-selected']})
  })
  return {answer}
}

/** Presses the second tab of an app that has just started, and answers in how many milliseconds that shows. */
export async function measureTabPress(address: string, slowdown: number) {
  const browser = await chromium.launch(getBrowser())
  try {
    const page = await browser.newPage({viewport: {width: 390, height: 844}, storageState: knownVisitor(address)})
    await page.goto(address, {waitUntil: 'networkidle'})
    const tab = page.getByRole('tab').nth(1)
    const watched = await tab.evaluateHandle(watch)
    const devTools = await page.context().newCDPSession(page)
    await devTools.send('Emulation.setCPUThrottlingRate', {rate: slowdown})
    await tab.click({delay: 80})
    return await watched.evaluate(({answer}) => answer)
  } finally {
    await browser.close()
  }
}
