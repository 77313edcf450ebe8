/*
 * Tests the page of nearby stores together with the page that switches its place. The tests read
 * the bodies of the search requests to see which place, labels and page were asked for, and the
 * positions of the rows to see the order of the stores. Phones that answer late, requests that
 * fail and unusable stored places are set up before or during a test.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {sortBy} from 'es-toolkit'
import {StyleSheet} from 'react-native'
import type {ViewStyle} from 'react-native'
import type {ReactTestInstance} from 'react-test-renderer'
import {storage} from '@/platform/storage'
import {getCommonData, refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, fill, openPage, pass, press, scrollToEnd} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {androidPhone, phoneIn} from '@/testing/phone'

jest.mock('@/platform/geocoding', () => jest.requireActual('@/platform/geocoding/index.web'))

const SEARCH = '*/search/shop'
/**
 * The page for switching the place is included by default, because several tests go there and
 * back.
 */
const open = (params = {}, options: Options = {}) =>
  openPage('NearbyStore', params, {also: ['SwitchLocation'], ...options})

/** The recycled list moves its rows without changing their order in the tree, so only the positions tell the order. */
const placeOf = ({props, parent}: ReactTestInstance): number => {
  // Climbs from a text to the nearest ancestor with an absolute position, which is the row, and
  // takes its `top`. The text has to be inside such a row, since the climb has no other end.
  const {position, top} = StyleSheet.flatten<ViewStyle>(props.style) ?? {}
  return position === 'absolute' ? Number(top) : placeOf(parent!)
}
/**
 * Cuts off the six characters of the chain's name with its opening bracket, and the closing
 * bracket: 松果湾药房（东岸店） becomes 东岸店.
 */
const names = () =>
  sortBy(screen.getAllByText(/^松果湾药房/), [placeOf]).map(({children}) => String(children[0]).slice(6, -1))

beforeEach(() => void phoneIn('上海市'))

test('stores are filtered by the first label, other labels and a name', async () => {
  const {sent} = await open({shopLabel: 'PHARMACIST'})
  const place = {location: {lat: 31.195861, lon: 121.479216}, cityId: '310100', type: 'O2O'}
  expect(sent(SEARCH).map(({body}) => body)).toEqual([
    {...place, platformId: '1', pageNo: 1, pageSize: 10, shopLabel: ['PHARMACIST']},
  ])
  // This text is only in the filter bar. The cards have a button for it.
  expect(screen.getByText('执业药师')).toBeOnTheScreen()

  await press('筛选')
  await press('慢病管理')
  await press('确定')
  expect(names()).toEqual(['滨江路店', '望江台店', '东岸店'])
  fireEvent(screen.getByPlaceholderText('请输入店铺名称'), 'submitEditing', {nativeEvent: {text: ' 东岸 '}})
  // An empty change gives the answer time to arrive and render.
  await change(() => {})
  expect(names()).toEqual(['东岸店'])
})

test('the stores come page by page, and a page that failed is not skipped', async () => {
  const {sandbox, sent} = await open()
  await sandbox.trouble(SEARCH, {does: 'fail', times: 1})
  await scrollToEnd()
  await press(/重试/)
  // Page 2 is asked for twice, because a failure doesn't advance the page number. The first page
  // holds up to 10 stores, and the second brings the total to 16.
  expect(sent(SEARCH)).toMatchObject([1, 2, 2].map((pageNo) => ({body: {pageNo}})))
  expect(names()).toHaveLength(16)
  expect(screen.getByText('没有更多啦！')).toBeOnTheScreen()
})

test('another place counts only for this page, until it closes', async () => {
  const {sent} = await open()
  await press('切换定位')
  await fill('请输入地址', '槐荫')
  await pass(500)
  await press(/槐荫小区/)
  expect(names()).toEqual(['银杏里店', '槐荫店', '晴川店'])
  expect(sent(SEARCH).at(-1)?.body).toMatchObject({cityId: '110100', location: {lat: expect.closeTo(39.9997, 4)}})
  // The common data keep the app's own place, although the list already shows stores in another
  // city.
  expect(getCommonData().changedPosition.poi?.name).toBe('梧桐里小区')

  await change(NavigationService.goBack)
  // The switched place is stored only as long as the page is open, so the next visit starts
  // without it.
  expect(await storage.get('switchLocation')).toBeNull()
})

test('until the phone is located, stores of the home town show, and 切换定位 follows the phone', async () => {
  // The phone needs 20 seconds. After 2 of them the page already shows stores of the home town,
  // and the other 18 pass on the page for switching the place.
  phoneIn('北京市', 20_000)
  const {sent} = await open()
  await pass(2000)
  expect(names()).toContain('滨江路店')
  await press('筛选')
  await press('慢病管理')
  await press('确定')

  await press('切换定位')
  expect(screen.getByText('上海市黄浦区')).toBeOnTheScreen()
  await pass(18_000)
  expect(screen.getByText('银杏大厦')).toBeOnTheScreen()
  expect(screen.getByText('晴川公寓')).toBeOnTheScreen()

  await change(NavigationService.goBack)
  expect(screen.getByText('银杏大厦')).toBeOnTheScreen()
  // The new place replaces the city but keeps the label that was chosen before.
  expect(sent(SEARCH).at(-1)?.body).toMatchObject({cityId: '110100', shopLabel: ['CHRONIC_CARE']})
})

test('the stores stay on the screen when the person allows only now that the phone is located', async () => {
  androidPhone()
  phoneIn('北京市', 20_000)
  await open({}, {before: () => refresh('showLocationPrompt', false)}) // This is so after a start by a link.
  await press('同意')
  expect(names()).toContain('滨江路店')
  await pass(20_000)
  expect(names()).toContain('银杏里店')
})

test('a phone that is located again shows the name of the place, although it finds only the coordinates', async () => {
  // Locating now gives coordinates without a name, so the name on the screen has to be looked up
  // from them.
  phoneIn('上海市').mockResolvedValue({latitude: 31.195861, longitude: 121.479216})
  await open()
  await press('切换定位')
  await press('重新定位')
  expect(screen.getByText('附近门店')).toBeOnTheScreen()
  expect(screen.getByText('梧桐里小区')).toBeOnTheScreen()
})

// The rows stand for a coordinate that isn't a number, a latitude beyond 90 degrees, JSON of the
// wrong shape, and a text that can't be parsed. In each case the search uses the city of the
// phone.
test.each(['{"latitude":"north"}', '{"latitude":999,"longitude":121}', '[1]', 'no JSON'])(
  'the stored place %s is ignored',
  async (text) => {
    const {sent} = await open({}, {stored: {switchLocation: text}})
    expect(sent(SEARCH)).toMatchObject([{body: {cityId: '310100'}}])
  },
)

test('a stored place is used without its name and code if these aren’t texts', async () => {
  // The coordinates are usable, so the place counts. Its code is a number, not a text, and is
  // dropped, which leaves `cityId` empty.
  const {sent} = await open({}, {stored: {switchLocation: '{"latitude":40,"longitude":116,"name":{},"adcode":5}'}})
  expect(sent(SEARCH)).toMatchObject([{body: {location: {lat: 40, lon: 116}, cityId: ''}}])
})

test('labels that failed to load can be loaded again', async () => {
  // The labels fail only once, so the retry in the drawer gets them.
  await open({}, {before: (sandbox) => sandbox.trouble('*/shop-label', {does: 'fail', times: 1})})
  await press('筛选')
  await press('重试')
  expect(screen.getByRole('checkbox', {name: '慢病管理'})).toBeOnTheScreen()
})

test('a store that is pressed on the map comes first in the list, also when more come', async () => {
  await open()
  await press('地图模式')
  await press(screen.getByLabelText('松果湾药房（东岸店）'))
  // The pressed store moves to the front, and those after it keep their order.
  expect(names().slice(0, 3)).toEqual(['东岸店', '滨江路店', '梧桐里店'])
  await scrollToEnd()
  // There are still 16 names, so the store at the front isn't repeated when its own place in the
  // list comes up.
  expect(names()).toHaveLength(16)
  expect(names()[0]).toBe('东岸店')
})
