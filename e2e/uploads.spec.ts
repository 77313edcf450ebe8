/*
 * Gives files to the picture field and the scanner through the browser's file chooser, and checks
 * what the page shows and the backend stores. Large or turned photos are made in memory, and
 * `upload` fetches the stored file again so that a test can decode it. The tests listen for the
 * chooser before the press that opens it, since they could miss it otherwise.
 */
import {randomBytes} from 'node:crypto'
import type {Page} from '@playwright/test'
import {decode, encode} from 'jpeg-js'
import {expect, test} from './support'
import {demo, show} from './support/gallery'

const PNG = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
)
const GIF = Buffer.from('R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7', 'base64')

test('a form keeps its text while uploads are refused, fail and are repeated', async ({page, sandbox}) => {
  await show(page, 'common/picture-field')
  const form = page.getByRole('region', {name: '在表单里'})
  const text = form.getByPlaceholder('请描述遇到的问题')
  await text.fill('药盒被压坏了')
  // The type comes from the name's ending, so `很大.gif` is sent as `image/gif`.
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

  // The zeros alone make 5 MiB, so with the GIF before them the file is just above the limit and
  // still begins like a picture.
  await choose('很大.gif', Buffer.concat([GIF, Buffer.alloc(5 * 1024 * 1024)]))
  await refusal('图片应小于5M,请重新上传')
  // Name and type claim a WebP picture, and only the content shows that it is none.
  await choose('没有图片.webp', Buffer.from('no picture'))
  await refusal('上传图片类型错误')

  // Uploads fail from here until `endTrouble`. The chosen picture stays in the field, so it can be
  // sent again without another choice.
  await sandbox.trouble('/api/mirb/files/upload', {does: 'offline'})
  await choose('药盒.png', PNG)
  await expect(page.getByRole('status')).toContainText('网络')
  const submit = form.getByRole('button', {name: '提交'})
  await submit.click()
  await expect(page.getByText('还有图片未上传')).toBeVisible()
  await sandbox.endTrouble()
  await form.getByRole('button', {name: '重新上传'}).click()

  // The form refuses to be sent while a picture is missing, so the upload must be finished before
  // the next press.
  await expect(form.getByText('已上传 1/6')).toBeVisible()
  await submit.click()
  await expect(page.getByText('已提交')).toBeVisible()
  await expect(text).toHaveValue('药盒被压坏了')
})

test('the album opens without loading a script first', async ({page}) => {
  await show(page, 'common/picture-field')
  await demo(page, '空').getByRole('button', {name: '添加图片'}).click()
  // Browsers open the album only for a moment after the press. On a slow line, a script that loads then comes too late.
  await page.route('**/*.js*', () => {})
  // The route above never answers, so a script requested from now on would stay pending and the
  // album would not open.
  const album = page.waitForEvent('filechooser')
  await page.getByRole('button', {name: '相册'}).click()
  await album
})

test('a closed album holds up neither the form nor the next choice, also if the browser doesn’t tell', async ({
  page,
}) => {
  await show(page, 'common/picture-field')
  const form = page.getByRole('region', {name: '在表单里'})
  // Returns the opened chooser, and the caller decides whether it ever gets files.
  const openAlbum = async () => {
    await form.getByRole('button', {name: '添加图片'}).click()
    const album = page.waitForEvent('filechooser')
    await page.getByRole('button', {name: '相册'}).click()
    return album
  }
  await openAlbum() // Without an answer the page hears nothing, as in Safari before 16.4.
  await form.getByRole('button', {name: '提交'}).click()
  await expect(page.getByText('已提交')).toBeVisible()
  // The first album is still unanswered here. The second must work all the same, and the count
  // must be 1.
  await (await openAlbum()).setFiles({name: '药盒.png', mimeType: 'image/png', buffer: PNG})
  await expect(form.getByText('已上传 1/6')).toBeVisible()
})

test('the scanner opens the album once more after it was closed', async ({page}) => {
  let albums = 0
  page.on('filechooser', () => albums++)
  await page.goto('/scan-page')
  // A page that kept waiting for its first album would stay at 1. `toPass` repeats press and check
  // together, so an album may also open a little after its press.
  await expect(async () => {
    await page.getByRole('button', {name: '从相册选择'}).click()
    expect(albums).toBeGreaterThan(1)
  }).toPass()
})

/**
 * Makes a photo that is red at the left and blue at the right. Its notes say that the phone was held upright, so it
 * must show with red at the top.
 */
function takePhoto() {
  const [width, height] = [64, 32]
  // Each pixel takes four bytes: red, green, blue and opacity. With a width of 64, pixel 70 is
  // column 6 of the second row, which is below 32 and so red.
  const pixels = Buffer.from(
    Array.from({length: width * height}, (_, at) => (at % width < 32 ? [255, 0, 0, 255] : [0, 0, 255, 255])).flat(),
  )
  const jpeg = encode({data: pixels, width, height}, 90).data
  // The notes contain their own length and positions, so a maker's name that isn't eight bytes
  // long would need other numbers as well.
  const notes = [
    'ffe1 0078 457869660000 4d4d002a00000008 0003',
    '010f 0002 00000008 00000032', // The camera's maker follows below.
    '0112 0003 00000001 00060000', // The photo must be turned by 90 degrees.
    '8825 0004 00000001 0000003a 00000000',
    Buffer.from('Camera7\0').toString('hex'),
    '0002 0001 0002 00000002 4e000000 0002 0005 00000003 00000058 00000000', // The latitude is north.
    '0000001f 00000001 0000000d 00000001 00000032 00000001', // The latitude is 31° 13′ 50″.
  ]
  // The spaces only help the reader. `Buffer.from` stops at the first character that isn't
  // hexadecimal, so they must go.
  const exif = Buffer.from(notes.join('').replaceAll(' ', ''), 'hex')
  // A JPEG file starts with a marker of two bytes, and the notes belong right behind it.
  return Buffer.concat([jpeg.subarray(0, 2), exif, jpeg.subarray(2)])
}

/** Uploads a photo in a state of the field, and returns what the backend has stored. */
async function upload(page: Page, state: string, buffer: Buffer) {
  await show(page, 'common/picture-field')
  await demo(page, state).getByRole('button', {name: '添加图片'}).click()
  const album = page.waitForEvent('filechooser')
  // This wait also starts before the file is given, or a quick answer could be missed.
  const answer = page.waitForResponse('**/api/mirb/files/upload')
  await page.getByRole('button', {name: '相册'}).click()
  await (await album).setFiles({name: 'IMG_20260614.jpg', mimeType: 'image/jpeg', buffer})
  const {file0} = await (await answer).json()
  return (await page.request.get(file0)).body()
}

test('a photo that is too large is made smaller until it fits', async ({page}) => {
  const [width, height] = [1600, 1200]
  // Noise can hardly be compressed.
  const photo = encode({data: randomBytes(width * height * 4), width, height}, 90).data
  const stored = await upload(page, '不超过1M', photo)
  // If the photo were small from the start, the next check would prove nothing.
  expect(photo.length).toBeGreaterThan(1024 ** 2)
  expect(stored.length).toBeLessThanOrEqual(1024 ** 2)
  // It must not shrink far more than needed either: of 1600 pixels in width, more than 600 must be
  // left.
  expect(decode(stored).width).toBeGreaterThan(600)
})

test('a photo is uploaded upright, and without the place and the camera that its file names', async ({page}) => {
  const stored = await upload(page, '在表单里', takePhoto())
  // `latin1` turns each byte into one character, so a pattern can search the binary file.
  expect(stored.toString('latin1')).not.toMatch(/Exif|Camera7/)
  const {width, height, data} = decode(stored)
  // The photo was 64 × 32. The pixels themselves must be turned, because no notes are left to tell
  // a viewer to do it.
  expect({width, height}).toEqual({width: 32, height: 64})
  // This is the red part of the top left pixel. JPEG alters colours a little, so it needn't be
  // exactly 255.
  expect(data[0]).toBeGreaterThan(200)
})

test('one can swipe through pictures in both directions, and delete the one that is shown', async ({page}) => {
  await show(page, 'common/picture-field')
  const field = page.getByRole('region', {name: '已有图片'})
  await field.getByTestId('image-picker-preview-0').click()
  const viewer = page.getByRole('dialog')
  await expect(viewer.locator('img')).toHaveCount(2) // The viewer has two pictures once its gestures have loaded.
  await viewer.getByRole('button', {name: '删除图片'}).hover() // `hover` waits until the viewer takes touches.
  // The ten steps give the gesture a path to follow instead of a single jump.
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
  // The first picture is gone and the second remains. The check also fails if both are left, since
  // the locator must match a single picture.
  await expect(field.locator('img')).toHaveAttribute('src', /jar-3/)
})
