/*
 * These tests work form controls with input as fine as a real hand's: drags in steps, touches with
 * timestamps, slow presses and composed letters. Most of them open a demo through `showState` and
 * then act inside the row it returns. Where Playwright has no fitting action, they talk to the
 * browser through a DevTools session, which exists only in Chromium.
 */
import type {Locator, Page} from '@playwright/test'
import {expect, test} from './support'
import {demo, show} from './support/gallery'

async function showState(page: Page, component: string, state: string) {
  await show(page, component)
  return demo(page, state)
}

/**
 * Gives the centre in viewport coordinates, as the mouse and touch events need it. The box can't
 * be null here, because `hover` has already waited for a visible element.
 */
async function middleOf(element: Locator) {
  await element.hover() // `hover` waits until the element stands still.
  const {x, y, width, height} = (await element.boundingBox())!
  return {x: x + width / 2, y: y + height / 2}
}

test('the wheels of a date picker follow a mouse and a finger', async ({page}) => {
  const row = await showState(page, 'date-picker', '生日')
  await row.getByRole('button').click()
  const [years, months, days] = [0, 1, 2].map((index) => page.getByRole('slider').nth(index))

  const dragged = await middleOf(years!)
  // The second drag begins while the wheel still glides to its row.
  for (let drag = 0; drag < 2; drag++) {
    await page.mouse.move(dragged.x, dragged.y)
    await page.mouse.down()
    // Five steps send moves between start and end, so the wheel sees a drag and not one jump.
    await page.mouse.move(dragged.x, dragged.y - 50, {steps: 5})
    await page.mouse.up()
  }
  await expect(years!).toHaveAttribute('aria-valuetext', '1994年')

  await months!.getByText('6月').click()

  const swiped = await middleOf(days!)
  const browser = await page.context().newCDPSession(page)
  // The events carry their own times in seconds, so a speed worked out from them doesn't depend on
  // how busy the machine is.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', way: number, timestamp: number) =>
    browser.send('Input.dispatchTouchEvent', {type, timestamp, touchPoints: [{x: swiped.x, y: swiped.y + way}]})
  const now = Date.now() / 1000
  await touch('touchStart', 0, now)
  // Ten moves of 10 pixels, 0.1 s apart, take the finger 100 pixels down in one second. Its end is
  // stamped at 2 s, a full second after the last move.
  for (let step = 1; step <= 10; step++) await touch('touchMove', step * 10, now + step / 10)
  // The finger rests before it leaves the screen, so the wheel doesn't keep turning.
  await touch('touchEnd', 100, now + 2)
  await expect(days!).toHaveAttribute('aria-valuetext', '18日')

  await page.getByRole('button', {name: '确定'}).click()
  await expect(row).toContainText('1994-06-18')
})

test('in a search field, a click moves the cursor and a double click selects text', async ({page}) => {
  const field = (await showState(page, 'search-bar', '已填写')).getByRole('textbox')
  // Two equal numbers mean a cursor without a selection; different ones enclose the selected text.
  const selected = () => field.evaluate((one: HTMLInputElement) => [one.selectionStart, one.selectionEnd])
  const {width, height} = (await field.boundingBox())!
  // Only at its ends does a text have places that are the same in every font.
  const start = {x: 1, y: height / 2}
  await field.click({position: {...start, x: width / 2}})
  // The middle of the field lies behind the text, so the cursor lands after its last character, at
  // offset 3.
  expect(await selected()).toEqual([3, 3])
  await field.click({position: start})
  expect(await selected()).toEqual([0, 0])
  await field.dblclick({position: start})
  expect(await selected()).not.toEqual([0, 0])
})

test('the cancel button of a search bar also takes a slow press', async ({page}) => {
  const bar = await showState(page, 'search-bar', '取消按钮')
  await bar.getByRole('textbox').fill('头痛')
  // The delay lies between press and release. A button that vanished as soon as the field lost its
  // focus would miss the release.
  await bar.getByRole('button', {name: '取消'}).click({delay: 300})
  await expect(bar).toContainText('已取消')
})

test('an identity number can end in an X that a Chinese input method composes', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/certification/create')
  const field = page.getByLabel('身份证号码')
  // These are 17 characters, one short of a whole number. `fill` also leaves the focus in the
  // field, where the composed letter has to arrive.
  await field.fill('31010119880305123')
  const browser = await page.context().newCDPSession(page)
  await browser.send('Input.imeSetComposition', {text: 'x', selectionStart: 1, selectionEnd: 1})
  // This commits the composition begun above. A field that rewrites its value while composing
  // could lose the letter or take it twice, hence the exact comparison below.
  await browser.send('Input.insertText', {text: 'x'})
  await expect(field).toHaveValue('31010119880305123x')
})
