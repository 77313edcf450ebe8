import {readFileSync} from 'node:fs'
import {expect, test} from './support'
import {show} from './support/gallery'

const WEBP = readFileSync('src/images/not-found.webp')
const PNG = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
)

test('a form keeps its text while pictures are refused, lost on the way and sent again', async ({page, sandbox}) => {
  await show(page, 'common/picture-field')
  const form = page.getByRole('region', {name: '在表单里'})
  const text = form.getByPlaceholder('请描述遇到的问题')
  await text.fill('药盒被压坏了')
  const choose = async (name: string, buffer: Buffer) => {
    await form.getByRole('button', {name: '添加图片'}).click()
    const album = page.waitForEvent('filechooser')
    await page.getByRole('button', {name: '相册'}).click()
    await (await album).setFiles({name, mimeType: `image/${name.split('.')[1]}`, buffer})
  }
  const refusal = async (message: string) => {
    await expect(page.getByRole('dialog', {name: '提示'})).toContainText(message)
    await page.getByRole('button', {name: '确定'}).click()
  }

  await choose('很大.png', Buffer.concat([PNG, Buffer.alloc(5 * 1024 * 1024)]))
  await refusal('图片应小于5M,请重新上传')
  await choose('药盒.webp', WEBP)
  await refusal('上传图片类型错误')

  await sandbox.trouble('/api/mirb/files/upload', {does: 'offline'})
  await choose('药盒.png', PNG)
  await expect(page.getByRole('status')).toContainText('网络')
  await expect(form.getByRole('button', {name: '还有图片未上传'})).toBeDisabled()
  await sandbox.endTrouble()
  await form.getByRole('button', {name: '重新上传'}).click()

  await expect(form.getByText('已上传 1/6')).toBeVisible()
  await expect(form.getByRole('button', {name: '提交'})).toBeEnabled()
  await expect(text).toHaveValue('药盒被压坏了')
})

test('pictures are paged through in both directions, and the one on show is removed', async ({page}) => {
  await show(page, 'common/picture-field')
  const field = page.getByRole('region', {name: '已有图片'})
  await field.getByTestId('image-picker-preview-0').click()
  const viewer = page.getByRole('dialog')
  await expect(viewer.locator('img')).toHaveCount(2) // the gestures have loaded
  await viewer.getByRole('button', {name: '删除图片'}).hover() // and the layer takes touches
  const swipe = async (from: number, to: number, number: string) => {
    await page.mouse.move(from, 400)
    await page.mouse.down()
    await page.mouse.move(to, 400, {steps: 10})
    await page.mouse.up()
    await expect(viewer.getByText(number)).toBeVisible()
  }
  await swipe(340, 30, '2/2')
  await swipe(30, 340, '1/2')
  await viewer.getByRole('button', {name: '删除图片'}).click()
  await expect(field.locator('img')).toHaveAttribute('src', /jar-3/)
})
