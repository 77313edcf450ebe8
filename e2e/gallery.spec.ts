/*
 * Components are tried out in the gallery, mostly one state at a time: a test opens a component
 * with `show`, finds a state with `demo` and presses its button with `press`. The assertions then
 * look at the whole page, since dialogs, toasts and masks aren't sought inside the demo that
 * opened them. Tests that depend on time between taps or on an animation install a fake clock
 * before the page loads and stop it later.
 */
import type {FrameLocator, Page} from '@playwright/test'
import {expect, test} from './support'
import {demo, show} from './support/gallery'

/**
 * Takes a frame too, because the gallery's own page shows the component inside an iframe. The demo
 * must contain exactly one button, or the click fails as ambiguous.
 */
const press = (page: Page | FrameLocator, state: string) => demo(page, state).getByRole('button').click()

test('the gallery finds a component and shows it in both languages', async ({page}) => {
  await page.goto('/gallery')
  await page.getByLabel('搜索组件').fill('mod')
  await page.getByRole('link', {name: 'modal', exact: true}).click()
  const screen = page.frameLocator('iframe[title="modal, 375"]')
  await press(screen, '提示')
  await expect(screen.getByRole('dialog')).toContainText('删除地址')
  await page.getByText('English').click()
  await press(screen, '提示')
  await screen.getByRole('button', {name: 'OK'}).click()
  await expect(screen.getByRole('dialog')).toBeHidden()
  // The iframe is a document of its own, so the language has to reach its `html` element as well.
  await expect(screen.locator('html')).toHaveAttribute('lang', 'en-US')
})

test('the gallery lists the operator’s widgets too', async ({page}) => {
  await page.goto('/gallery')
  await expect(page.getByRole('link', {name: 'widgets/flash-sale'})).toBeVisible()
})

test('a prompt returns the typed text', async ({page}) => {
  await show(page, 'modal')
  await press(page, '输入')
  await page.getByPlaceholder('请输入备注').fill('放在门口')
  await page.getByRole('button', {name: '确定'}).click()
  await expect(page.getByRole('status')).toContainText('放在门口')
})

test('the first of two dialogs returns when the second is closed', async ({page}) => {
  await show(page, 'modal')
  await press(page, '两个提示')
  // The second dialog lies on top and goes first. As the locator must match a single element, this
  // also demands that just one dialog is exposed at a time.
  for (const title of ['第二个', '第一个']) {
    await expect(page.getByRole('dialog')).toContainText(title)
    await page.getByRole('button', {name: '确定'}).click()
  }
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('a toast doesn’t block the page behind it', async ({page}) => {
  await show(page, 'toast')
  await press(page, '文字')
  await expect(page.getByText('请选择收货地址')).toBeVisible()
  // Playwright clicks when the button itself would receive the event, so a toast that caught it
  // would hold up this press.
  await press(page, '成功')
  await expect(page.getByText('加入购物车成功')).toBeVisible()
})

test('a toast shows over a loading layer', async ({page}) => {
  await show(page, 'loading')
  await press(page, '浮层上的提示')
  await expect(page.getByText('图片已压缩')).toBeVisible()
  // The layer must still be there after the toast has been seen; otherwise the two might have
  // shown one after the other.
  await expect(page.getByText('上传中')).toBeVisible()
  await expect(page.getByText('上传中')).toBeHidden()
})

test('a stepper counts each of several quick presses, and disables its button at the limit', async ({page}) => {
  await show(page, 'stepper')
  const stepper = demo(page, '报告的值')
  await expect(stepper.getByRole('button', {name: '减少'})).toBeDisabled()
  // Twelve presses come without a wait for redrawing. The value starts at 1, so it must reach 13;
  // a stepper that added to an outdated value would end lower.
  await stepper.getByRole('button', {name: '增加'}).click({clickCount: 12})
  await expect(stepper).toContainText('数字 13')
  await expect(stepper.getByRole('button', {name: '减少'})).toBeEnabled()
})

test('a tab that is chosen from the panel scrolls into view', async ({page}) => {
  await show(page, 'tabs')
  const tabs = demo(page, '十一个')
  await tabs.getByRole('button', {name: '全部'}).click()
  // Without this check the last one could pass although nothing had scrolled.
  await expect(tabs.getByRole('tab', {name: '推荐'})).not.toBeInViewport()
  await tabs.getByRole('checkbox', {name: '推荐'}).click()
  await expect(tabs.getByRole('tab', {name: '推荐', selected: true})).toBeInViewport()
})

test('a video that failed to load plays after a retry', async ({page}) => {
  await page.route('**/sample.mp4', (route) => route.abort())
  await show(page, 'video')
  const video = demo(page, '视频')
  await expect(video.getByRole('alert')).toHaveText('视频加载失败')
  // Lifts the block on the file, so that the retry can succeed.
  await page.unrouteAll()
  await video.getByRole('button', {name: '重试'}).click()
  // `currentTime` rises above 0 when the video really plays, which a vanished error message alone
  // wouldn't prove.
  await expect
    .poll(() => video.locator('video').evaluate((view: HTMLVideoElement) => view.currentTime))
    .toBeGreaterThan(0)
})

test('the mask covers the whole screen after the window has grown', async ({page}) => {
  await page.setViewportSize({width: 320, height: 568})
  await show(page, 'modal')
  await press(page, '提示')
  // The window grows while the dialog is open. A mask measured once on opening would stay at 320
  // by 568.
  await page.setViewportSize({width: 430, height: 932})
  await expect.poll(() => page.getByTestId('overlay-mask').boundingBox()).toEqual({x: 0, y: 0, width: 430, height: 932})
})

test('the second tap of a double tap doesn’t close the sheet that the first has opened, but a later tap does', async ({
  page,
}) => {
  // Installed before the page loads, so that the page's timers use this clock from the start.
  // `pauseAt` can't go back in time, which is why its target lies a minute ahead.
  await page.clock.install()
  await show(page, 'common/bottom-sheet')
  const button = demo(page, '没有页眉').getByRole('button')
  // Taps at raw coordinates don't scroll, so the button must be in view before its place is read.
  await button.scrollIntoViewIfNeeded()
  const {x, y} = (await button.boundingBox())!
  // The clock is stopped, so that the time between the taps is the same on a busy machine.
  await page.clock.pauseAt(Date.now() + 60_000)
  await page.touchscreen.tap(x + 8, y + 8)
  // Attached, not visible: with the clock stopped, the sheet may not have begun to slide in.
  await expect(page.getByRole('dialog')).toBeAttached()
  await page.clock.runFor(150)
  await page.touchscreen.tap(x + 8, y + 8)
  // If the second tap had started to close the sheet, this second would let it finish, so a dialog
  // that is still visible means that the tap was ignored.
  await page.clock.runFor(1000)
  await expect(page.getByRole('dialog')).toBeVisible()
  await page.clock.resume()
  // A tap aims at the middle by default, where the sheet itself may lie; the corner avoids it.
  await page.getByRole('button', {name: '收起弹层'}).tap({position: {x: 8, y: 8}})
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('a sheet slides in evenly although a field in it gets the focus', async ({page}) => {
  await page.clock.install()
  await show(page, 'common/bottom-sheet')
  await expect(demo(page, '提交或取消')).toBeVisible()
  await page.clock.pauseAt(Date.now() + 60_000)
  await press(page, '提交或取消')
  const submit = page.getByRole('button', {name: '提交'})
  // Browsers scroll a focused element into view. While time stands still, that is the one thing
  // that could bring the button onto the screen early, and the next check rules it out.
  await submit.focus()
  await expect(submit).not.toBeInViewport()
  await page.clock.resume()
  await expect(submit).toBeInViewport()
})

test('the marks of an insured prescription medicine fit a small picture', async ({page}) => {
  await show(page, 'common/marked-product-image')
  const state = demo(page, '医保处方药')
  const mark = await state.getByRole('img', {name: '医保'}).last().boundingBox()
  const band = await state.getByText('不展示包装').last().locator('..').boundingBox() // The band is as wide as the picture.
  // A mark too wide for the picture would stick out on the left and have a smaller x than the
  // band.
  expect(mark!.x).toBeGreaterThanOrEqual(band!.x)
})
