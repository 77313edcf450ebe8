/*
 * Takes an article from a draft with pictures through publishing to comments and a reply, and
 * checks that a long article loads its pictures bit by bit. The article's text is read inside an
 * iframe, while the sandbox supplies its id, lets time pass and provides the long article.
 */
import {expect, test} from './support'

test('an article can be kept as a draft, published and commented on', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/ugc-center?tab=drafts')
  await page.getByRole('button', {name: '我要发布'}).click()
  await page.getByRole('button', {name: '添加图片'}).click()
  // The wait for the file chooser must start before the press that opens it. Choosing the same
  // file twice must still give two pictures.
  const album = page.waitForEvent('filechooser')
  await page.getByRole('button', {name: '相册'}).click()
  await (await album).setFiles(['src/images/order/paid.png', 'src/images/order/paid.png'])
  // The album's sheet must close before anything can be typed below it.
  await expect(page.getByRole('dialog')).toBeHidden()
  await page.getByPlaceholder('有标题可以获得更多赞哦').fill('雨天也要散步')
  // The tags are typed as text, and the published article must show them as typed instead of
  // making the words bold.
  await page.getByPlaceholder('展开说说，你写的文字我们都很喜欢').fill('带一把长柄伞\n<b>慢慢走</b>')
  await expect(page.getByRole('button', {name: '查看图片'})).toHaveCount(2) // The pictures have been uploaded.
  await page.getByRole('button', {name: '存为草稿'}).click()

  await expect(page.getByRole('tab', {name: '草稿箱(1)'})).toBeVisible()
  await page.getByText('雨天也要散步').click()
  await page.getByRole('button', {name: '提交'}).click()
  await expect(page.getByRole('tab', {name: '已发布(4)'})).toBeVisible()
  await page.getByText('雨天也要散步').click()
  await expect(page.frameLocator('iframe').getByText('<b>慢慢走</b>')).toBeVisible()

  const {id} = (await sandbox.getData()).articles.find(({title}) => title === '雨天也要散步')!
  await sandbox.passTime(30)
  await page.goto(`/article-comment/${id}?ownerId=90001`)
  // After half a minute a reader has found the article and commented on it.
  await expect(page.getByRole('heading', {name: '评论(1)'})).toBeVisible()
  await page.getByText('说点什么吧……').click()
  await page.getByPlaceholder('说点什么吧… …').fill('欢迎一起走')
  await page.getByRole('dialog').getByRole('button', {name: '发送'}).click()
  await expect(page.getByRole('heading', {name: '评论(2)'})).toBeVisible()
  await page.getByText('欢迎一起走').click()
  await page.getByPlaceholder('回复：小满').fill('周六上午')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('heading', {name: '评论(3)'})).toBeVisible()
  await expect(page.getByText('周六上午')).toBeVisible()
})

test('an article’s pictures load as the reader comes near', async ({page, sandbox}) => {
  const content = '<img src="/sandbox/pictures/product/box-101.svg">'.repeat(30)
  await sandbox.setData({articles: [{id: 900, title: '图集', createdAt: 1, content}]})
  await page.goto('/article/900')
  const text = page.frameLocator('iframe')
  // A picture that hasn't been asked for yet has no `src`. The role finds all 30, this locator
  // only those that are loading or loaded.
  const asked = text.locator('img[src]')
  await expect(text.getByRole('img')).toHaveCount(30)
  await expect(asked).not.toHaveCount(0)
  expect(await asked.count()).toBeLessThan(15)

  // The wheel scrolls what is under the pointer, so the pointer must be over the article first.
  await page.mouse.move(200, 400)
  // Each round scrolls further and looks again for half a second, because one turn of the wheel
  // may not bring every picture near.
  await expect(async () => {
    await page.mouse.wheel(0, 2000)
    await expect(asked).toHaveCount(30, {timeout: 500})
  }).toPass()
})
