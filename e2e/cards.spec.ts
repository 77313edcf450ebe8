/*
 * Measures product cards that stand three in a row in a window 320 pixels wide, and compares the
 * edges of marks, bands and labels.
 */
import type {Locator} from '@playwright/test'
import {expect, test} from './support'

test.use({viewport: {width: 320, height: 900}})

const PRESCRIPTION = 10801
const FOR_MEMBERS = 10505

/**
 * Gives the element's edges in pixels of the window, so that two elements can be compared. A
 * hidden element has no box, and the test then fails here.
 */
async function edgesOf(element: Locator) {
  const {x, y, width, height} = (await element.boundingBox())!
  return {top: y, bottom: y + height, left: x, right: x + width}
}

test('on the smallest product card no text is cut off or hidden by a mark', async ({page, sandbox}) => {
  // The margins take 24 of the 320 pixels, which leaves 296 for three cards and their gaps.
  const __styles = {marginLeft: '12px', marginRight: '12px'}
  const config = {SHOP: `${PRESCRIPTION},${FOR_MEMBERS}`, itemInLine: '3', __styles}
  await sandbox.setData({
    designPages: {trial: {path: '/trial', title: '试排', widgets: [{key: 'sections-popular', config}]}},
  })
  await page.goto('/activity?path=/trial')

  const mark = await edgesOf(page.getByRole('img', {name: '处方药'}))
  const band = await edgesOf(page.getByText('处方药依法规不展示包装').locator('..'))
  expect.soft(band.top).toBeGreaterThanOrEqual(mark.bottom)

  // The label needs room for at least three characters. If there is less, it moves to the next line.
  const label = await edgesOf(page.getByText('非会员价格'))
  expect.soft(label.right - label.left).toBeGreaterThanOrEqual(36)
  await expect.soft(page.getByText('非会员价格')).not.toHaveCSS('text-overflow', 'ellipsis')
})
