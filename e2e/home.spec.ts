/*
 * Home and the Market are followed here from the first start to coupons, carts and pop-ups. Many
 * tests use the `entrance` text as their sign that Home is drawn, and `scrollUntil` to reach parts
 * that appear late. Backend state is arranged through the sandbox before the page opens, and some
 * results are read from there or from network answers instead of the screen. Listeners for answers
 * are set up before the action that causes them.
 */
import type {Page} from '@playwright/test'
import {waterfall} from '../scripts/bench/waterfall'
import {expect, refuseCard, test} from './support'

const entrance = (page: Page) => page.getByText('感冒发热', {exact: true})

/** Parts of the page that are far below are drawn only when they come near. */
async function scrollUntil(page: Page, step: () => Promise<unknown>) {
  // The wheel acts on what lies under the pointer, so the pointer is first put over the page's
  // content.
  await page.mouse.move(200, 700)
  // Each round turns the wheel by another 400 pixels and tries `step` again, until it no longer
  // throws.
  await expect(async () => {
    await page.mouse.wheel(0, 400)
    await step()
  }).toPass({intervals: [100]})
}

/**
 * For checks inside `scrollUntil`: with a longer timeout each failed round would stand still for
 * that long before it scrolls on.
 */
const AT_ONCE = {timeout: 200}

test.describe('a first start', () => {
  // Empty storage makes the app ask its first questions again.
  test.use({storageState: {cookies: [], origins: []}})

  test('shows the whole Home page for the phone’s position', async ({page}) => {
    await page.goto('/')
    await page.getByRole('button', {name: '同意'}).click()
    // Without `exact`, a longer label that contains 同意 would match as well.
    await page.getByRole('dialog', {name: '温馨提示'}).getByRole('button', {name: '同意', exact: true}).click()
    await page.getByRole('button', {name: '允许'}).click()
    await refuseCard(page)

    await expect(page.getByRole('button', {name: '梧桐里小区'})).toBeVisible()
    await expect(page.getByRole('button', {name: '搜索 维生素C'})).toBeVisible()
    await expect(entrance(page)).toBeInViewport()
    for (const text of ['限时秒杀', '附近门店', '药师直播间', '大家都在买']) {
      await scrollUntil(page, () => expect(page.getByText(text).first()).toBeVisible(AT_ONCE))
    }
  })

  test('shows Home without a position, and asks for it only once', async ({page}) => {
    await page.goto('/')
    await page.getByRole('button', {name: '同意'}).click()
    await page.getByRole('dialog', {name: '温馨提示'}).getByRole('button', {name: '同意', exact: true}).click()
    await page.getByRole('button', {name: '拒绝'}).click()
    await refuseCard(page)
    await page.getByRole('tab', {name: '送药上门'}).click()
    await expect(page.getByText('退烧止痛')).toBeVisible()

    await page.goto('/index')
    await expect(page.getByRole('button', {name: '点击获取定位'})).toBeVisible()
    await expect(entrance(page)).toBeVisible()
    // This comes after the entrance is visible, since the absence of a dialog proves nothing while
    // the page is still blank.
    await expect(page.getByRole('dialog')).toBeHidden()
  })
})

test('a banner opens its page, and Back returns to the same place on Home', async ({page}) => {
  // Not awaited yet: the wait must be running before the navigation, or a quick answer would be
  // missed. The grid is measured after this part has come, so that its loading can't shift the
  // result.
  const lastPart = page.waitForResponse(/design-data\?.*picks/)
  await page.goto('/')
  await lastPart
  const topOfGrid = async () => (await entrance(page).boundingBox())?.y
  const unscrolled = (await topOfGrid())!
  await page.mouse.move(100, 400)
  await page.mouse.wheel(0, 60)
  // Scrolling down by 60 moves the grid up by 60: a top of 500 would become 440. Returning later
  // has to give this same number.
  await expect.poll(topOfGrid).toBe(unscrolled - 60)

  // The banners change by themselves, and `click` would first scroll to the banner.
  const banner = page.getByRole('link', {name: '换季安心购'})
  await banner.dispatchEvent('click')
  await expect(page).toHaveURL(/season/)
  await expect(page.getByRole('heading', {name: '换季安心购'})).toBeVisible()

  const asked: string[] = []
  // Recording begins just before Back, so requests of the first visit don't count. `void` drops
  // the number that `push` returns.
  page.on('request', (request) => void asked.push(request.url()))
  await page.getByRole('button', {name: '返回'}).click()
  await expect(entrance(page)).toBeVisible()
  expect(await topOfGrid()).toBe(unscrolled - 60)
  // Home has to come back without asking for its design again.
  expect(asked.join()).not.toContain('/api/design/')
})

test('an entrance on Home opens its category, which loads its goods page by page', async ({page}) => {
  await page.goto('/')
  await entrance(page).click()
  await expect(page.getByRole('tab', {name: '退烧药', selected: true})).toBeVisible()
  await expect(page.getByRole('link', {name: /布洛芬/}).first()).toBeVisible()

  const secondPage = page.waitForResponse((answer) => {
    const asked = answer.request().postDataJSON()
    // Requests without a body give null, hence the `?.`. The category id tells this list from
    // others that also load by page.
    return !!asked?.frontCategoryId && asked.pageNo === 2
  })
  await scrollUntil(page, () => expect(page.getByText('没有更多啦！')).toBeInViewport(AT_ONCE))
  const {data} = await (await secondPage).json()
  // The end of the list could also be reached with an empty second page, so its content is checked
  // too.
  expect(data.data.length).toBeGreaterThan(0)
})

test('Home’s long list doesn’t jump when somebody scrolls faster than its rows are drawn', async ({page}) => {
  await waterfall.reach(page)
  // A handle keeps hold of the live element for the later steps. The loop climbs from the title to
  // its nearest ancestor that scrolls, and throws if there is none.
  const list = await page.getByText('大家都在买').evaluateHandle((title) => {
    let view: Element = title
    while (getComputedStyle(view).overflowY !== 'auto') view = view.parentElement!
    return view
  })
  // Scrolls to the end of the list, and again to the new end as soon as the next products are added.
  const flungTo = await list.evaluate(async (view) => {
    for (let flings = 0; flings < 3; flings++) {
      const height = view.scrollHeight
      view.scrollTop = height
      // Products count as added when the list has grown by a screen: from 5000 with a window 800
      // high, it waits for 5800. Each change of an attribute wakes the check.
      while (view.scrollHeight < height + innerHeight) {
        await new Promise((go) => new MutationObserver(go).observe(view, {subtree: true, attributes: true}))
      }
    }
    // The page is kept busy, as on a slow phone: the list hears of the scrolling before it has drawn any of the new
    // rows.
    for (const until = Date.now() + 100; Date.now() < until;);
    view.scrollTop = view.scrollHeight
    // The browser would report the scrolling with its next frame; this event reaches the list at
    // once, before anything is drawn.
    view.dispatchEvent(new Event('scroll'))
    // The browser limits `scrollTop` to the largest possible offset, so the real position is read
    // back.
    return view.scrollTop
  })
  // More than 2000 pixels below the view mean that new rows have been added; only then is it
  // telling that the position hasn't moved.
  await expect.poll(() => list.evaluate((view) => view.scrollHeight - view.scrollTop)).toBeGreaterThan(2000)
  expect(await list.evaluate((view) => view.scrollTop)).toBe(flungTo)
})

test('a coupon can be received on the Market, and then isn’t offered again', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/')
  await page.getByRole('tab', {name: '送药上门'}).click()
  const coupon = page.getByRole('button', {name: /满59元可用/})
  await coupon.click()
  await expect(page.getByText('领取成功')).toBeVisible()
  await expect(coupon).toBeHidden()

  await page.reload()
  // Another coupon in view shows that the offers have loaded. Without it, the next check would
  // also pass on an empty page.
  await expect(page.getByRole('button', {name: /满99元可用/})).toBeVisible()
  await expect(coupon).toBeHidden()
})

test('a product can be added to the cart from its card', async ({page, sandbox}) => {
  await sandbox.signIn()
  await sandbox.setData({users: {90001: {cart: []}}})
  await page.goto('/')
  await expect(entrance(page)).toBeVisible()
  const add = page.getByRole('button', {name: /^加入购物车：维生素C咀嚼片/}).first()
  await scrollUntil(page, () => expect(add).toBeVisible(AT_ONCE))
  await add.click()
  await expect(page.getByText('加入购物车成功')).toBeVisible()

  const {users, shopSkus} = await sandbox.getData()
  // A cart line names the shop's own entry, which leads to the product's `skuId`. As the cart was
  // emptied first, the comparison covers all of it: one line, quantity 1.
  expect(users[90001].cart.map(({shopSkuId, skuQty}) => [shopSkus[shopSkuId].skuId, skuQty])).toEqual([[5011, 1]])
})

test('Home loads when it is opened again after a failure', async ({page, sandbox}) => {
  await sandbox.trouble('/api/design/*', {does: 'fail', status: 502})
  await page.goto('/')
  await expect(page.getByRole('button', {name: '重试'})).toBeVisible()
  await sandbox.endTrouble()
  // The retry button is left alone on purpose: going to another tab and back must be enough to
  // load Home.
  await page.getByRole('tab', {name: '送药上门'}).click()
  await expect(page.getByText('退烧止痛')).toBeVisible()
  await page.getByRole('tab', {name: '首页'}).click()
  await expect(entrance(page)).toBeVisible()
})

test.describe('a pop-up', () => {
  test.use({hasPopUps: true})

  test('opens its page, and doesn’t appear again that day', async ({page, sandbox}) => {
    await sandbox.signIn()
    await page.goto('/')
    await page.getByRole('dialog').getByRole('link', {name: '查看活动'}).first().click()
    await expect(page).toHaveURL(/season/)

    const [answer] = await Promise.all([page.waitForResponse('**/play-up/get*'), page.goto('/index')])
    // An empty list leaves nothing to show, whereas a pop-up missing from the screen might just be
    // late.
    expect((await answer.json()).data).toEqual([])
  })

  test('closes by a double tap, which doesn’t reach what lies below', async ({page, sandbox}) => {
    await sandbox.signIn()
    await page.clock.install()
    await page.goto('/')
    const cross = page.getByRole('dialog').getByRole('button', {name: '关闭'})
    await expect(cross).toBeVisible()
    // The clock is stopped, so that the time between the taps is the same on a busy machine.
    await page.clock.pauseAt(Date.now() + 60_000)
    // Read while the cross exists, because the later clicks aim at the same point after it has
    // gone.
    const {x, y} = (await cross.boundingBox())!
    await page.mouse.click(x + 20, y + 20)
    await expect(cross).toBeHidden()
    await page.clock.runFor(150)
    await page.mouse.click(x + 20, y + 20)
    await page.clock.runFor(1000)
    await expect(page).toHaveURL(/index/)
    // The same point for the third time, now long after the double tap. This click must get
    // through and leave the page, which proves that something clickable lay under the cross all
    // along.
    await page.mouse.click(x + 20, y + 20)
    await page.clock.resume()
    await expect(page).not.toHaveURL(/index/)
  })
})
