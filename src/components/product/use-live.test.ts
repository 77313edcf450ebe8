/*
 * Checks what `useLive` does with a room number, with the request for the link mocked and the
 * toast and the opening of links spied on. The table covers a link that opens, one that can't be
 * opened and a missing one. The last test leaves the page while the link is awaited.
 */
import {act, renderHook} from '@testing-library/react-native'
import {postApiWechatURLScheme} from '@/api/distribute/sharing'
import {Toast} from '@/kit/toast'
import {links} from '@/platform/links'
import {refresh} from '@/services/common-data'
import {useLive} from './use-live'

jest.mock('@/api/distribute/sharing')

const ask = jest.mocked(postApiWechatURLScheme)
const say = jest.spyOn(Toast, 'info').mockImplementation()
const open = jest.spyOn(links, 'open')

const LINK = 'weixin://dl/business/?t=1'
const GO_THERE = '请前往 岚穆健康商城丨澄和药房 VQM 小程序查看'

test.each([
  {why: 'the other app opens it', answer: LINK, canOpen: true, says: undefined},
  {why: 'there is no other app', answer: LINK, canOpen: false, says: GO_THERE},
  {why: 'the backend has no link', answer: null, canOpen: true, says: GO_THERE},
])('opening a live room: $why', async ({answer, canOpen, says}) => {
  jest.clearAllMocks()
  // The value 2 makes the hook ask for `ver` 3, as expected below.
  await refresh('appConfig', {urLSchemeEnv: 2})
  ask.mockResolvedValue(answer)
  open.mockImplementation(async () => {
    if (!canOpen) throw new Error('unavailable')
  })
  const {result} = renderHook(useLive)
  await act(() => result.current.toWxLiveRoom('36'))
  expect(ask).toHaveBeenCalledWith({path: 'package/pages/live-list/index', query: 'roomId=36', ver: 3}, {quiet: true})
  expect(say.mock.calls).toEqual(says ? [[says]] : [])
  // Without a room number there is only a toast, so the count of requests stays at 1.
  await act(() => result.current.toWxLiveRoom(''))
  expect(say).toHaveBeenLastCalledWith('暂无直播房间号')
  expect(ask).toHaveBeenCalledTimes(1)
})

test('a live room does not open if the user has left the page before the link comes', async () => {
  jest.clearAllMocks()
  ask.mockResolvedValue(LINK)
  const {result, unmount} = renderHook(useLive)
  let visit: unknown
  // `void` keeps the promise from `act`, which would otherwise wait for the visit to end before
  // the page could be left.
  act(() => void (visit = result.current.toWxLiveRoom('36')))
  unmount()
  await visit
  expect(ask).toHaveBeenCalled()
  expect(open).not.toHaveBeenCalled()
})
