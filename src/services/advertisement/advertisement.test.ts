import {findAdvertisement, prepareAdvertisement, takeAdvertisement} from '.'
import {getApiBasicMobileAppStartup} from '@/api/basic/app'
import {files} from '@/platform/files'
import {storage} from '@/platform/storage'

jest.mock('@/api/basic/app', () => ({getApiBasicMobileAppStartup: jest.fn()}))

const download = jest.fn(async (_url: string) => 200)
globalThis.fetch = (async (url: string) => {
  const status = await download(url)
  return {status, ok: status < 300, headers: new Headers(), arrayBuffer: async () => new ArrayBuffer(10)}
}) as never

/** One start of the app, at which the backend names this picture. */
async function start(image?: string) {
  jest.mocked(getApiBasicMobileAppStartup).mockResolvedValueOnce({image, url: `/about/${image}`})
  await prepareAdvertisement()
}

const seen = async () => (await findAdvertisement())?.startUpImage

test('each start shows the last picture that was downloaded, and one that was taken down only once more', async () => {
  expect(await seen()).toBeUndefined()
  await start('//mall.example/spring')
  expect(await seen()).toBe('https://mall.example/spring')

  download.mockResolvedValueOnce(404)
  await start('https://mall.example/summer')
  expect(await seen()).toBe('https://mall.example/spring')

  // This start shows the old picture while the new one is downloaded. A later start deletes the old one, and downloads
  // nothing twice.
  const showing = await findAdvertisement()
  await start('https://mall.example/summer')
  expect(await files.getUri(showing!.picture.replace('file://', ''))).not.toBeNull()
  download.mockClear()
  await start('https://mall.example/summer')
  expect(await seen()).toBe('https://mall.example/summer')
  expect(download).not.toHaveBeenCalled()
  expect(await files.getSize()).toBe(10)

  // An advertisement that the operator has taken down is shown once more.
  await start()
  expect(await takeAdvertisement()).toMatchObject({startUpURL: '/about/https://mall.example/summer'})
  await start()
  expect(await takeAdvertisement()).toBeNull()
})

test('without its file, or with a broken record, no advertisement is shown', async () => {
  await start('https://mall.example/spring')
  jest.spyOn(files, 'getUri').mockRejectedValueOnce(new Error('No access'))
  expect(await findAdvertisement()).toBeNull()
  await files.clear()
  expect(await findAdvertisement()).toBeNull()
  await storage.set('advertisement', '{"startUp')
  expect(await findAdvertisement()).toBeNull()
})
