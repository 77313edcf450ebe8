/*
 * Drives the share sheet through a widget on an opened page, by the texts that a person would
 * press or read. The tests set up their spies on the platform first and then call `openSheet`.
 * They cover the messages after sharing and saving, a poster that fails to load, a phone without
 * apps, and what closes the sheet or keeps it from opening.
 */
import {screen} from '@testing-library/react-native'
import * as clipboard from '@/platform/clipboard'
import {PlatformError} from '@/platform/error'
import {files} from '@/platform/files'
import {social} from '@/platform/social'
import {NavigationService} from '@/services/navigation'
import {pass, press, pressBack, settle} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'

const POSTER = '*/dis-shop-share/generate'

beforeEach(() => {
  // Restoring has to come first, since it would also undo the spy on the channels.
  jest.restoreAllMocks()
  jest.spyOn(social, 'getShareChannels').mockResolvedValue([{channel: 'wechat'}])
})

async function openSheet(options?: Options) {
  // The sharing test expects this title in the content that the app receives.
  const page = await openWidget('activity-share', {isShowShare: 'show', sharePageTitle: '换季'}, options)
  await press('分享')
  return page
}
/**
 * The cancel button belongs to the frame and not to the content, so its text tells whether the
 * sheet is open.
 */
const isOpen = () => screen.queryByText('取消') !== null

// The two rows with the same message take different ways through `send`: a `success` of false
// arrives as a result, while the plain error is caught and counts as "failed".
test.each([
  {why: 'succeeds', share: async () => ({success: true}), says: '分享成功'},
  {why: 'is refused', share: async () => ({success: false}), says: '分享失败'},
  {why: 'fails', share: () => Promise.reject(new Error()), says: '分享失败'},
  {why: 'finds no such app', share: () => Promise.reject(new PlatformError('unavailable')), says: '微信未安装'},
])('sharing a poster says "$says" if it $why', async ({share, says}) => {
  const send = jest.spyOn(social, 'share').mockImplementation(share)
  await openSheet()
  await press('微信好友')
  expect(send).toHaveBeenCalledWith(
    expect.objectContaining({channel: 'wechat', title: '换季', image: expect.stringContaining('/share-poster/')}),
  )
  expect(screen.getByText(says)).toBeOnTheScreen()
  // This holds for failures too, because the sheet closes before the content is sent.
  expect(isOpen()).toBe(false)
})

// The two messages differ because the sheet itself stops the sharing, while `useSave` stops the
// saving. Both do so because the poster's address is empty.
test('a poster that failed to load can’t be shared or saved until a retry has loaded it', async () => {
  const send = jest.spyOn(social, 'share')
  const save = jest.spyOn(files, 'saveToAlbum').mockResolvedValue()
  const {sandbox} = await openSheet({before: (sandbox) => sandbox.trouble(POSTER, {does: 'fail'})})
  await press('微信好友')
  expect(screen.getByText('图片正在加载，请稍后再试')).toBeOnTheScreen()
  await press('保存图片')
  expect(screen.getByText('图片正在生成中，请稍后...')).toBeOnTheScreen()
  expect([send, save].map(({mock}) => mock.calls.length)).toEqual([0, 0])

  // The trouble must end before the retry, or the second request would fail as well.
  await sandbox.endTrouble()
  await press('重试')
  await press('保存图片')
  expect(save).toHaveBeenCalledWith(expect.stringContaining('/share-poster/'))
  expect(screen.getByText('已下载到相册')).toBeOnTheScreen()
})

test('on a phone without apps to share with, the poster can be saved and the link copied', async () => {
  // Replaces the list from `beforeEach`, so that the entries given as `withoutApps` appear.
  jest.spyOn(social, 'getShareChannels').mockResolvedValue([])
  const save = jest.spyOn(files, 'saveToAlbum').mockResolvedValue()
  const copy = jest.spyOn(clipboard, 'copyText').mockResolvedValue()
  await openSheet()
  await press('保存到本地')
  expect(save).toHaveBeenCalledWith(expect.stringContaining('/share-poster/'))
  await press('复制链接')
  expect(copy).toHaveBeenCalledWith(expect.stringContaining('/activity?path=%2Ftrial&sc=scope'))
})

test.each([
  {error: new PlatformError('denied'), says: '无法获取相册访问权限'},
  {error: new PlatformError('failed'), says: '保存失败'},
])('a poster that can’t be saved gives the message "$says"', async ({error, says}) => {
  jest.spyOn(files, 'saveToAlbum').mockRejectedValue(error)
  await openSheet()
  await press('保存图片')
  expect(screen.getByText(says)).toBeOnTheScreen()
})

test('the back key closes the sheet first, and then the page', async () => {
  const {stack} = await openSheet()
  const before = stack()
  await pressBack()
  // The unchanged stack shows that the first press was used up by the sheet.
  expect([isOpen(), stack()]).toEqual([false, before])
  await pressBack()
  expect(stack()).toEqual(['Main'])
})

test('the sheet doesn’t open if the person has left the page while the code was loading', async () => {
  await openSheet({before: (sandbox) => sandbox.trouble('*/sun-code', {does: 'slow', ms: 2000})})
  NavigationService.goBack()
  // The code takes 2000 ms, so after 2500 ms a sheet that opened late would be visible.
  await pass(2500)
  expect(isOpen()).toBe(false)
})

test('the sheet closes when another page opens', async () => {
  await openSheet()
  NavigationService.navigate('Login')
  await settle()
  expect(isOpen()).toBe(false)
})
