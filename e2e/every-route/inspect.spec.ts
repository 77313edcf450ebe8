/*
 * Feeds small hand-written pages to `inspect`: each broken one must yield exactly its own fault,
 * and a page full of lookalikes none. Playwright itself answers their addresses, with `FRAME` plus
 * the page's own HTML. Further tests check that `addressOf` refuses a sample without the needed
 * ids, and that nothing one page stores is found by the next.
 */
import type {Page} from '@playwright/test'
import {expect, test} from '../support'
import {inspect} from './inspect'
import {addressOf} from './routes'

/**
 * The title ends above the 56 pixels that `readScreen` takes for a header, and a tab list doesn't
 * count as content, so this frame alone is blank. Its body fills the screen, so its `overflow:
 * hidden` doesn't excuse what sticks out.
 */
const FRAME = `<!doctype html><meta charset="utf-8"><body style="margin: 0; height: 100vh; overflow: hidden">
  <h1 style="margin: 0; height: 44px; font-size: 17px">标题</h1>
  <div role="tablist" style="position: fixed; bottom: 0">首页</div>`
const TEXT = '<p>维生素C</p>'
const WIDE = '<div style="width: 500px; background: #fff">很宽</div>'

const pages: [fault: string, html: string][] = [
  ['an uncaught error', `${TEXT}<script>Promise.reject(new Error('lost'))</script>`],
  ['the error boundary', '<p data-testid="error-boundary">页面出错了</p>'],
  ['the sandbox refuses', `${TEXT}<script>fetch('/api/mirb/app/config').then(() => fetch('/api/nothing'))</script>`],
  ['blank', `<p role="status">服务开小差了</p><div hidden>${TEXT}</div>`],
  ['blank', '<div data-testid="bottom-bar" style="margin-top: 600px">新建地址</div>'],
  ['loads without end', `${TEXT}<div role="progressbar" style="height: 20px"></div>`],
  ['no value', '<p>¥NaN</p>'],
  ['no value', `${TEXT}<input value="undefined">`],
  ["a message's id", '<p>请common.loadFailed.retry</p>'],
  ['a broken picture', `${TEXT}<img src="/no-picture.png" onerror="this.remove()">`],
  ['a broken picture', `${TEXT}<script>new Image().src = 'data:image/svg+xml,<svg'</script>`],
  ['wider than the phone', TEXT + WIDE],
  ['wider than the phone', `<p style="white-space: nowrap">${'long '.repeat(40)}</p>`],
]

/**
 * The busy element stays for 600 ms, so `inspect` must wait for it to go. `mall.example.com` has
 * the shape of a message's id but is no key of `messages`. The last text is hidden, and hidden
 * elements aren't read.
 */
const SOUND = `
  <div id="late" aria-busy="true" style="height: 20px"></div><script>setTimeout(() => late.remove(), 600)</script>
  <div role="progressbar" aria-valuenow="30" style="height: 4px"></div>
  <div style="overflow-x: auto">${WIDE}</div>
  <p style="overflow: hidden; white-space: nowrap">${'long '.repeat(40)}</p>
  <div style="position: absolute; right: -40px; width: 80px; height: 80px; background: #eee"></div>
  <div role="button" style="margin: -12px; padding: 12px">加</div>
  <p>mall.example.com</p><p hidden>undefined</p>`

for (const [index, [fault, html]] of pages.entries()) {
  test(`broken page ${index + 1}: ${fault}`, async ({page}) => {
    await page.route('/broken', (route) => route.fulfill({contentType: 'text/html', body: FRAME + html}))
    // A blank or loading page never becomes calm, so `inspect` would use up its 20 seconds. Half a
    // second is enough here.
    const patience = /blank|without end/.test(fault) ? 500 : undefined
    expect(await inspect(page, '/broken', patience)).toEqual([expect.stringContaining(fault)])
  })
}

test('pages that only look faulty are not reported', async ({page}) => {
  await page.route('/sound', (route) => route.fulfill({contentType: 'text/html', body: FRAME + SOUND}))
  expect(await inspect(page, '/sound')).toEqual([])
})

test('a route whose address needs ids fails if its sample has none', () => {
  expect(() => addressOf('ItemDetail', {params: {shopId: 303}})).toThrow('ItemDetail needs a row with shopItemId')
})

test.describe('a browser that is used again', () => {
  // The second test means something only after the first, in the same browser. Serial mode runs
  // both in order in one worker.
  test.describe.configure({mode: 'serial'})

  const findLeft = async () => ({
    stored: [...Object.keys(localStorage), ...Object.keys(sessionStorage), document.cookie, document.title].filter(
      (one) => one.includes('left'),
    ),
    files: await caches.keys(),
    databases: (await indexedDB.databases()).map(({name}) => name),
    answer: await (await fetch('/api/mirb/app/config')).text().then((text) => text === 'left'),
  })
  const open = async (page: Page) => {
    await inspect(page, '/sandbox/web/health-guide')
    return page.evaluate(findLeft)
  }

  test('a first page stores something everywhere', async ({page}) => {
    await page.route('/api/mirb/app/config', (route) => route.fulfill({body: 'left'}))
    await page.addInitScript(() => addEventListener('load', () => (document.title = 'left')))
    await open(page)
    await page.evaluate(async () => {
      localStorage.left = sessionStorage.left = document.cookie = 'left=1'
      await caches.open('left')
      await new Promise((resolve) => (indexedDB.open('left').onsuccess = resolve))
    })
    // The order is that of `findLeft`: local key, session key, cookie, title. This shows that
    // `findLeft` can see each trace, without which the empty result of the next test would prove
    // nothing.
    const all = {stored: ['left', 'left', 'left=1', 'left'], files: ['left'], databases: ['left'], answer: true}
    expect(await page.evaluate(findLeft)).toEqual(all)
  })

  test('the next page finds none of that', async ({page}) => {
    expect(await open(page)).toEqual({stored: [], files: [], databases: [], answer: false})
  })
})
