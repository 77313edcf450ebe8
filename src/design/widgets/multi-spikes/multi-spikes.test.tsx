import {screen} from '@testing-library/react-native'
import {refresh} from '@/services/common-data'
import {change, pass, press, visitOtherApp} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'

const CAMPAIGNS = '*/pagingPromotionCampaign'
const GOODS = '*/withpmo'
const leads = ['801', '803', '802']
const [running, coming] = [/碘伏消毒棉棒/, /防水创可贴/]

test('shows the open sessions with their goods at the sale’s price', async () => {
  const {sent, shown} = await openWidget('multi-spikes', {leads})
  expect(screen.getAllByRole('tab')).toHaveLength(2)
  expect(screen.getByRole('tab', {selected: true})).toHaveTextContent(/^\d\d:\d\d进行中$/)
  expect(screen.getAllByRole('link')[0]).toHaveTextContent(/^碘伏消毒棉棒 20支库存仅剩\d+件¥5.94¥9.90立即抢购$/)
  expect(sent(GOODS)[0].body).toMatchObject({channelCode: 'SERVLET'})

  await press('即将开始')
  expect(screen.getAllByRole('link')[0]).toHaveTextContent(/¥7.68¥12.80活动未开始$/)
  await press(coming)
  expect(shown()).toMatchObject({name: 'ItemDetail', params: {shopItemId: 11102, shopId: 301}})
})

test('the operator can hide all but the button', async () => {
  const hidden = {showItemName: false, showItemPrice: false, showItemOriginalPrice: false, showStock: false}
  await openWidget('multi-spikes', {leads, ...hidden})
  expect(screen.getAllByRole('link')[0]).toHaveTextContent('立即抢购')
})

test.each([{leads: ['803', '7']}, {leads: undefined}])('shows nothing for $leads', async (settings) => {
  const {sent} = await openWidget('multi-spikes', settings)
  expect([...screen.queryAllByRole('tab'), ...screen.queryAllByRole('progressbar'), ...sent(GOODS)]).toEqual([])
})

const soldOut = {111011: {stock: 0}, 111012: {stock: 0}, 111013: {stock: 0}}

test('sold-out goods of a running session are marked', async () => {
  await openWidget('multi-spikes', {leads}, {before: (sandbox) => sandbox.setData({shopSkus: soldOut})})
  expect(screen.getAllByRole('link')[0]).toHaveTextContent(/已售罄$/)
  expect(screen.getAllByText('立即抢购')).toHaveLength(3)
})

test('after a night, goods that have sold out are marked, and a session that was closed early has gone', async () => {
  const {sandbox} = await openWidget('multi-spikes', {leads})
  const closed = {startAt: Date.now(), endAt: Date.now(), isDaily: false}
  await sandbox.setData({campaigns: {802: closed}, shopSkus: soldOut})
  await visitOtherApp(31 * 60_000)
  expect(screen.getAllByRole('tab')).toHaveLength(1)
  expect(screen.getAllByRole('link')[0]).toHaveTextContent(/已售罄$/)
})

test('a prescription medicine shows neither its package nor its old price', async () => {
  const shopSkuTO = {shopItemId: 1, shopId: 301, skuName: '药', image: '/a.png', salePrc: 20, originalPrc: 20}
  const data = [{shopSkuTO, promotionDiscountTO: {payAmount: 12}, medicineType: '4'}]
  await openWidget('multi-spikes', {leads}, {before: ({trouble}) => trouble(GOODS, {does: 'answer', data})})
  expect(screen.getAllByText(/^¥/)).toHaveLength(1)
  expect(screen.getByText('处方药依法规不展示包装')).toBeVisible()
})

test('a session never shows the goods of another, however late they come', async () => {
  const {sandbox} = await openWidget('multi-spikes', {leads})
  await sandbox.trouble(GOODS, {does: 'slow', ms: 1000, times: 1})
  await press('即将开始')
  expect(screen.queryByText(running)).toBeNull()
  await press('进行中')
  await pass(1000)
  expect(screen.getByText(running)).toBeVisible()
  expect(screen.queryByText(coming)).toBeNull()
})

test('a session whose goods fail offers a retry', async () => {
  const {sandbox} = await openWidget('multi-spikes', {leads})
  await sandbox.trouble(GOODS, {does: 'offline', times: 1})
  await press('即将开始')
  expect(screen.queryByText(running)).toBeNull()
  await press('重试')
  expect(screen.getByText(coming)).toBeVisible()
})

test('a session starts and ends on the open page, and the chosen one stays', async () => {
  const inSeconds = (seconds: number) => Date.now() + seconds * 1000
  await openWidget(
    'multi-spikes',
    {leads},
    {
      before: (sandbox) =>
        sandbox.setData({
          campaigns: {
            801: {endAt: inSeconds(3700), isDaily: false},
            802: {startAt: inSeconds(60), endAt: inSeconds(9000), isDaily: false},
          },
        }),
    },
  )
  await press('即将开始')
  expect(screen.getAllByText('活动未开始')).not.toHaveLength(0)
  await pass(61_000)
  expect(screen.getAllByText('立即抢购')).not.toHaveLength(0)
  await pass(3_660_000)
  expect(screen.getAllByRole('tab')).toHaveLength(1)
  expect(screen.getByText(coming)).toBeVisible()
})

test.each([
  {what: 'position', move: () => refresh('autoPosition', {latitude: 31.21, longitude: 121.47})},
  {what: 'merchant', move: () => refresh('merchantInfo', {merchantId: 32})},
])('a new $what loads the sessions again, and shows the first one', async ({move}) => {
  const {sent} = await openWidget('multi-spikes', {leads})
  await press('即将开始')
  const asked = sent(CAMPAIGNS).length
  await change(move)
  expect(sent(CAMPAIGNS)).toHaveLength(asked + 1)
  expect(screen.getByText(running)).toBeVisible()
})
