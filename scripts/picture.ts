// Draws docs/app.jpg for the README, which shows a purchase page by page. It opens the app that `npm run build:test`
// has built.
import {chromium} from '@playwright/test'
import type {Page} from '@playwright/test'
import {sandboxOf} from '../sandbox/control-client'
import {getBrowser, inChina} from './browser'
import {serveBuild} from './serve'
import {knownVisitor} from './visitor'

const phone = {width: 375, height: 750}

/**
 * The steps run in this order on one page: the click needs the cart that the step before it
 * opened.
 */
const steps: ((page: Page) => Promise<unknown>)[] = [
  (page) => page.goto('/'),
  (page) => page.goto('/items/301/10201'),
  (page) => page.goto('/buyer/cart'),
  (page) => page.getByRole('button', {name: /^去?结算/}).click(),
  (page) => page.goto('/buyer/order/detail/700600'),
]

/** Without a Chinese font, browsers draw the same empty box for each character. */
const hasChineseFont = (page: Page) =>
  page.evaluate(() => {
    // Each character gets a canvas of its own, so equal images mean equal glyphs. The baseline at
    // 20 keeps the glyph below the canvas's upper edge.
    const [one, other] = Array.from('药房', (character) => {
      const canvas = document.createElement('canvas')
      canvas.getContext('2d')!.fillText(character, 0, 20)
      return canvas.toDataURL()
    })
    return one !== other
  })

async function main() {
  const address = await serveBuild('dist/test')
  const browser = await chromium.launch(getBrowser())
  const options = {baseURL: address, viewport: phone, storageState: knownVisitor(address)}
  const context = await browser.newContext({...inChina, ...options})
  const sandbox = sandboxOf(context.request)
  // This comes before the first page opens, so that the app already starts without pop-ups and
  // signed in. The context's requests share their cookies with its pages.
  await sandbox.setData({popUps: []})
  await sandbox.signIn()

  const page = await context.newPage()
  if (!(await hasChineseFont(page))) throw new Error('This machine needs a Chinese font, such as Noto Sans CJK.')
  const pictures: string[] = []
  for (const step of steps) {
    await step(page)
    await page.waitForLoadState('networkidle')
    // A quiet network doesn't mean that drawing is over, so what appears afterwards gets another
    // 1.5 seconds.
    await page.waitForTimeout(1500)
    pictures.push((await page.screenshot({animations: 'disabled'})).toString('base64'))
  }
  // The same page now shows the collage. At 375 pixels it would be too narrow for five pictures,
  // each 300 wide at a height of 600.
  await page.setViewportSize({width: 1600, height: 700})
  await page.setContent(`<main style="display: inline-flex; gap: 20px; padding: 20px; background: #fff">
    ${pictures.map((data) => `<img style="height: 600px; border-radius: 20px; border: 1px solid #ccc" src="data:image/png;base64,${data}">`).join('')}
  </main>`)
  await page.locator('main').screenshot({path: 'docs/app.jpg', quality: 88})
  await browser.close()
}

// The server from `serveBuild` still listens in this process and would keep it running.
void main().then(() => process.exit())
