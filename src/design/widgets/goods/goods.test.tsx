/*
 * Checks the goods widget in four respects: how many products it shows, what it asks the server
 * for, which events it reports and how it follows the search of its page. The first tests open a
 * single widget. Those of the search open one or more on a page that names Home as its route, type
 * into the real search field and count the cart buttons that are left.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {sendEvent} from '@/platform/event-sender'
import {tracker} from '@/platform/tracker'
import {getEnvAsync} from '@/services/environment'
import {press, settle} from '@/testing/open-page'
import {openWidget, openWidgets} from '@/testing/open-widget'

// Events are recorded as calls of this mock, and none is really sent.
jest.mock('@/platform/event-sender', () => ({sendEvent: jest.fn()}))
// Without this, the events and watched views of one case would still be counted in the next.
afterEach(jest.clearAllMocks)

const NAMES = ['showName']

test.each(['goods', 'shop-goods'])('%s shows the set number of products, and a press opens one', async (key) => {
  // Three ids with a number of 2 must give two products. Only the names are switched on, so no
  // price may appear.
  const {shown} = await openWidget(key, {idsStr: '10101,10102,10104', number: 2, contentShow: NAMES})
  expect(screen.getAllByLabelText(/^加入购物车/)).toHaveLength(2)
  expect(screen.queryByText(/¥|￥/)).toBeNull()
  await press(/布洛芬/)
  expect(shown()).toMatchObject({name: 'ItemDetail', params: {shopItemId: 10101, shopId: 301}})
})

test('only the request of the intelligent search contains the number of products', async () => {
  const intelligent = await openWidget('goods', {type: 'INTELLIGENT', number: 3})
  expect(intelligent.sent('*/recommend-item')[0].body).toMatchObject({pageSize: 3, inStock: true})
  const recommended = await openWidget('goods', {type: 'RECOMMEND', idsStr: '601', number: 3})
  // For this source the number isn't sent to the server, yet three links are drawn: the limit is
  // applied on the device.
  expect(recommended.sent('*/recommend-items')[0].query).not.toHaveProperty('itemSize')
  expect(screen.getAllByRole('link')).toHaveLength(3)
})

test.each([
  {type: 'PLAN', events: ['Um_Event_PageExposure', 'Um_Event_pageClick']},
  {type: 'ITEMS', events: []},
])('the source $type reports $events', async ({type, events}) => {
  const watch = jest.spyOn(tracker, 'watch')
  await openWidget(
    'goods',
    {type, SHOP: '10101', launchScheduleId: 9, contentShow: NAMES},
    {
      async before(sandbox) {
        // Tracking is switched on for both cases, so the empty list of "ITEMS" is due to the
        // source and not to tracking being off.
        Object.assign(await getEnvAsync(), {enableTrack: true})
        await sandbox.setData({launchSchedules: [{id: 9, itemList: [{objectId: 10101}]}]})
      },
    },
  )
  // The callbacks given to `watch` are called by hand, as if each view had come into sight.
  for (const [, onSeen] of watch.mock.calls) onSeen()
  await press(/布洛芬/)
  // Both cases have the schedule id 9 in their settings. The filter thus also shows that "ITEMS"
  // doesn't report an id that it has no use for.
  const reported = jest.mocked(sendEvent).mock.calls.filter(([{args}]) => args.Um_Key_launchPlanID === '9')
  expect(reported.map(([{eventId}]) => eventId)).toEqual(events)
})

describe('the search of a page that Home leads to', () => {
  const FOUND = '*/front-item'
  // The schedule names its products by the same kind of id as `SHOP`, the recommendation by the
  // same kind as `VARIETY`.
  const launchSchedules = {9: {id: 9, itemList: [{objectId: 10101}, {objectId: 10102}]}}
  const recommendations = {9: {id: 9, productIds: [101, 102]}}

  const open = (...configs: object[]) =>
    openWidgets(
      configs.map((config) => ({key: 'goods', config: {contentShow: NAMES, ...config}})),
      {before: (sandbox) => sandbox.setData({launchSchedules, recommendations})},
      '?routeName=Home',
    )

  async function search(text: string) {
    fireEvent(screen.getByPlaceholderText('请输入内容'), 'submitEditing', {nativeEvent: {text}})
    await settle()
  }

  test.each([
    {SHOP: '10101,10102'},
    {VARIETY: '101,102'},
    {type: 'PLAN', launchScheduleId: 9},
    {type: 'RECOMMEND', idsStr: '9'},
    {type: 'INTELLIGENT', number: 20},
  ])('finds among the goods of %j', async (config) => {
    await open(config)
    // The sources yield different numbers of products, so the count is taken before the search.
    // Clearing the word must bring back exactly as many.
    const all = screen.getAllByLabelText(/^加入购物车/).length
    await search('布洛芬')
    expect(screen.getAllByLabelText(/^加入购物车/)).toHaveLength(1)
    expect(screen.getByText(/布洛芬/)).toBeVisible()
    await search('没有这种药')
    expect(screen.getByText('没有找到相关内容')).toBeVisible()
    await search('')
    expect(screen.getAllByLabelText(/^加入购物车/)).toHaveLength(all)
  })

  test('says once that nothing was found, and only if no widget has found anything', async () => {
    await open({SHOP: '10101'}, {SHOP: '10102'})
    await search('没有这种药')
    // `getByText` throws if it finds two matches, so this line also proves that two empty widgets
    // give one message.
    expect(screen.getByText('没有找到相关内容')).toBeVisible()
    // Now one widget has a match and the other has none, and the message must be gone.
    await search('布洛芬')
    expect(screen.getAllByLabelText(/^加入购物车/)).toHaveLength(1)
    expect(screen.queryByText('没有找到相关内容')).toBeNull()
  })

  test.each([
    {how: 'its retry', retry: () => press(/重试/)},
    {how: 'the same word', retry: () => search('布洛芬')},
  ])('is repeated after a failure by $how', async ({retry}) => {
    const {sandbox} = await open({SHOP: '10101,10102'})
    // The trouble begins after the page has opened, so the goods are loaded and only the search
    // fails, once.
    await sandbox.trouble(FOUND, {does: 'offline', times: 1})
    await search('布洛芬')
    expect(screen.queryByText(/布洛芬/)).toBeNull()
    await retry()
    expect(screen.getByText(/布洛芬/)).toBeVisible()
  })
})
