/*
 * Opens the home page in a sandbox whose design is empty, so that the pop-ups are what is left to
 * look at, and runs their queue through `usePopUps` and `PopUps`. The tests move the clock by hand
 * with `pass`, because asking, the gap between two pop-ups and opening a link all wait for timers.
 * They judge by the picture that is drawn, by the page that is shown and by the count requests
 * sent.
 */
import {screen} from '@testing-library/react-native'
import {Dimensions, StyleSheet} from 'react-native'
import * as safeArea from 'react-native-safe-area-context'
import {leaveAndReturn, mobiles, openPage, pass, press} from '@/testing/open-page'
import {phoneIn} from '@/testing/phone'
import type {PopUp} from '../../../../sandbox/records/marketing'

const popUp = (id: number, url?: string, more?: Partial<PopUp>): PopUp => ({
  id,
  site: 'HOME_PAGE',
  popTimes: 'ONCE',
  photoInfoPOS: [{image: `//pictures.example/${id}.png`, url}],
  ...more,
})

async function openWith(popUps: PopUp[], {route = 'Home' as 'Home' | 'AliasHome', isGuest = false} = {}) {
  phoneIn('上海市')
  const page = await openPage(
    route,
    {},
    {
      as: isGuest ? undefined : mobiles.shopper,
      before: (sandbox) => sandbox.setData({popUps, designPages: {home: {widgets: []}}}),
    },
  )
  // `usePopUps` asks from a timer even without a delay, so nothing is asked until the clock moves.
  await pass(1)
  return {...page, counted: () => page.sent('*/play-up/count').map(({query}) => Number(query.id))}
}

/**
 * Gives `undefined` when no pop-up is open, but throws if an open one has no picture with an
 * address.
 */
const shownPicture = () =>
  screen.queryByLabelText('查看活动')?.findAll(({props}) => props.source?.uri)[0].props.source.uri as string | undefined

test.each(['Home', 'AliasHome'] as const)(
  'on %s the pop-ups follow each other, and one without pictures is skipped',
  async (route) => {
    const popUps = [popUp(1), popUp(2, '', {photoInfoPOS: []}), popUp(3, '', {popTimes: 'EVERY_TIMES'}), popUp(4)]
    const {counted, sent} = await openWith(popUps, {route})
    for (const id of [1, 3, 4]) {
      expect(shownPicture()).toBe(`//pictures.example/${id}.png`)
      await press('关闭')
      // The gap has to last longer than 100 ms and end within 200 ms.
      await pass(100)
      expect(shownPicture()).toBeUndefined()
      await pass(100)
    }
    expect(shownPicture()).toBeUndefined()
    // Pop-up 2 was never drawn, and 3 may show every time, so neither is counted.
    expect(counted()).toEqual([1, 4])
    expect(sent('*/play-up/get')).toMatchObject([{query: {channel: 'NORMAL', site: 'HOME_PAGE', merchantId: ''}}])
  },
)

test('a pop-up whose picture has no address can be closed', async () => {
  await openWith([popUp(1, '', {photoInfoPOS: [{image: null}]}), popUp(2)])
  await press('关闭')
  await pass(200)
  expect(shownPicture()).toBe('//pictures.example/2.png')
})

test('a guest sees no pop-ups', async () => {
  const {sent} = await openWith([popUp(1)], {isGuest: true})
  expect(sent('*/play-up/get')).toEqual([])
})

test('an open pop-up shows again on the return to its page; leaving between two pop-ups ends the queue', async () => {
  const {counted} = await openWith([popUp(1), popUp(2)])
  await leaveAndReturn()
  // The return mounts the pop-up anew, which counts it a second time.
  expect(counted()).toEqual([1, 1])

  await press('关闭')
  // The gap runs out while another page is shown, so `close` leaves the queue stopped.
  await leaveAndReturn(() => pass(200))
  await pass(200)
  expect(shownPicture()).toBeUndefined()
})

test.each([
  {url: '/items/12/345?x=1', name: 'ItemDetail', params: {shopId: 12, shopItemId: 345}},
  {url: ' /variety?varietyId=88 ', name: 'ItemDetail', params: {varietyId: '88', merchantId: 31, shareMerchantId: 31}},
  {url: '/season', name: 'Activity', params: {path: '/season'}},
  {url: undefined, name: 'Home'},
])('a picture with the link $url opens $name, and no other pop-up follows', async ({url, ...target}) => {
  const {shown, counted} = await openWith([popUp(1, url), popUp(2)])
  await press('查看活动')
  await pass(500)
  expect(shown()).toMatchObject(target)
  expect(counted()).toEqual([1])
})

test('in a low window, the picture leaves room for the close button above the phone’s own buttons', async () => {
  const [height, ownButtons, dotsAndClose] = [420, 48, 89]
  jest.spyOn(safeArea, 'useSafeAreaInsets').mockReturnValue({top: 24, right: 0, bottom: ownButtons, left: 0})
  jest.spyOn(Dimensions, 'get').mockReturnValue({width: 375, height, scale: 2, fontScale: 1})
  await openWith([popUp(1)])
  const picture = screen.getByLabelText('查看活动').findAll(({props}) => props.source?.uri)[0]!
  // The column is centred, so it ends at half of the window plus half of its own height. Here the
  // end may be at most 420 - 48 = 372, which allows a picture of up to 2 × 372 - 420 - 89 = 235.
  const end = (height + StyleSheet.flatten(picture.props.style).height + dotsAndClose) / 2
  expect(end).toBeLessThanOrEqual(height - ownButtons)
})
