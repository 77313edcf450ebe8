/*
 * Tests downloads and the album against a replaced `fetch`, while the files go through the phone's
 * `disk`. Each test sets the server's answer, starts a download and then looks at the result and
 * the folder's size. A size of 0 shows that a failure has left nothing behind.
 */
import {File} from 'expo-file-system'
import {permissions} from '../permissions'
import {disk} from './disk'
import {files, newName} from '.'

/**
 * Replaces `fetch` until the next call. The empty map stands for headers without a content type,
 * so names take their extension from the address. The usual content, "picture", is 7 bytes long.
 */
const answer = (status: number, arrayBuffer = async () => new TextEncoder().encode('picture').buffer) => {
  globalThis.fetch = jest.fn(async () => ({ok: status < 300, status, headers: new Map(), arrayBuffer})) as never
}

// The sizes below are exact, so no file of an earlier test may remain.
beforeEach(() => files.clear())

test('an address becomes a file until it is removed, and plain http becomes https', async () => {
  answer(200)
  const {status, path} = await files.download('http://mall.example/a.png')
  expect(fetch).toHaveBeenCalledWith('https://mall.example/a.png', expect.anything())
  expect(status).toBe(200)
  expect(path).toMatch(/^\/.*\.png$/)
  expect(await files.getUri(path!)).toBe(`file://${path}`)
  expect(await files.getSize()).toBe(7)
  await files.remove(path!)
  expect(await files.getUri(path!)).toBeNull()
  expect(await files.getSize()).toBe(0)
})

test('a refused or broken download leaves no file', async () => {
  answer(200)
  // The server would answer 200 here, so the 403 can only come from the check before `fetch`.
  expect(await files.download('/api/basic/patient/delete/1')).toEqual({status: 403})
  answer(404)
  expect(await files.download('https://mall.example/a.png')).toEqual({status: 404})
  answer(200, () => Promise.reject(new Error('connection lost')))
  await expect(files.download('https://mall.example/a.png')).rejects.toMatchObject({reason: 'failed'})
  expect(await files.getSize()).toBe(0)
})

test('a download that stops is given up, and leaves no file if the rest comes later', async () => {
  jest.useFakeTimers()
  let end = (_: ArrayBuffer) => {}
  // Keeps the content pending and hands out `end`, with which the test delivers it later.
  answer(200, () => new Promise((resolve) => (end = resolve)))
  // The handler is attached at once, because the download rejects while the clock is moved on,
  // before the test awaits it. The error becomes the promise's value.
  const download = files.download('https://mall.example/a.png').catch((error: unknown) => error)
  // Exactly the time after which `download` gives up.
  await jest.advanceTimersByTimeAsync(60_000)
  jest.useRealTimers()
  expect(await download).toMatchObject({reason: 'failed'})
  end(new ArrayBuffer(7))
  // Lets the promise steps that `end` has set off run before the size is read.
  await new Promise(process.nextTick)
  expect(await files.getSize()).toBe(0)
})

test('a full disk leaves no half file', async () => {
  // Writes four bytes and then fails, so there is a half file that `disk.write` must delete.
  jest.spyOn(File.prototype, 'write').mockImplementationOnce(async function (this: File) {
    this.writeSync('pict')
    throw new Error('disk full')
  })
  answer(200)
  await expect(files.download('https://mall.example/a.png')).rejects.toMatchObject({reason: 'failed'})
  expect(await files.getSize()).toBe(0)
})

// An image type wins over the address, so "qr.php" becomes ".jpeg". Types that aren't images, or
// begin with "x-", leave the choice to the end of the path. A dot in the host or in a folder such
// as "v1.2" doesn't count.
test.each([
  ['https://mall.example/a.png?x-oss-process=image/resize,w_750', '', '.png'],
  ['https://mall.example/poster', '', ''],
  ['/pictures/a.webp', 'application/octet-stream', '.webp'],
  ['https://mall.com', '', ''],
  ['https://mall.example/v1.2/poster', '', ''],
  ['https://mall.example/a.tar.gz#top', '', '.gz'],
  ['https://mall.example/poster', 'image/png', '.png'],
  ['https://mall.example/qr.php', 'image/jpeg; charset=utf-8', '.jpeg'],
  ['https://mall.example/a.svg', 'image/svg+xml', '.svg'],
  ['https://mall.example/a.bmp', 'image/x-ms-bmp', '.bmp'],
])('%s of the type "%s" is saved with the extension "%s"', (url, type, extension) => {
  expect(newName(url, type)).toMatch(new RegExp(`^[a-z0-9]+${extension.replace('.', '\\.')}$`))
})

test('the album gets the picture, and the caches folder does not keep it', async () => {
  const url = 'https://mall.example/a.jpg'
  const ask = jest.spyOn(permissions, 'request').mockResolvedValue(true)
  const add = jest.spyOn(disk, 'addToAlbum').mockResolvedValue()
  answer(200)
  await files.saveToAlbum(url)
  expect(add).toHaveBeenCalledWith(expect.stringMatching(/\.jpg$/))

  // Even when the album fails, the downloaded file must go.
  add.mockRejectedValueOnce(new Error('disk full'))
  await expect(files.saveToAlbum(url)).rejects.toMatchObject({reason: 'failed'})
  expect(await files.getSize()).toBe(0)

  answer(404)
  await expect(files.saveToAlbum(url)).rejects.toMatchObject({reason: 'failed'})

  ask.mockResolvedValue(false)
  await expect(files.saveToAlbum(url)).rejects.toMatchObject({reason: 'denied'})
  // Only the first two attempts reached the album. The 404 and the refused permission ended before
  // it.
  expect(add).toHaveBeenCalledTimes(2)
})
