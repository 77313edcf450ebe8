/*
 * Puts texts of extreme length into the sandbox and checks that what stands beside or below them
 * stays in view.
 */
import {mobiles} from '../sandbox/sample/accounts'
import {expect, test} from './support'

/**
 * 5000 letters without a space, so there is no ordinary place to break the line.
 */
const ENDLESS = 'long'.repeat(1250)

test('a very long name doesn’t push a shop’s button away', async ({page, sandbox}) => {
  await sandbox.signIn(mobiles.shopper)
  await sandbox.setData({shops: {301: {name: ENDLESS}}})
  await page.goto('/shops/301/index')
  // A ratio of 1 demands the whole button, not just an edge of it.
  await expect(page.getByRole('button', {name: '已关注'})).toBeInViewport({ratio: 1})
})

test('a very long comment is folded, so that the next one can be seen', async ({page, sandbox}) => {
  const comment = {articleId: 70001, authorId: 90001}
  await sandbox.setData({
    articleComments: [
      {...comment, id: 1, createdAt: Date.now() - 60_000, text: '很有用'},
      {...comment, id: 2, createdAt: Date.now(), text: ENDLESS},
    ],
  })
  await page.goto('/article-comment/70001')
  await expect(page.getByText('很有用')).toBeInViewport()
  await page.getByText('展开').click()
  // Shows that the long comment stands above the short one, and that only its folding had kept
  // that one in view.
  await expect(page.getByText('很有用')).not.toBeInViewport()
})
