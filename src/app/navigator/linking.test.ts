/*
 * Checks what a link does while the app is already running: which page it opens, what the stack
 * then holds and which sales channel the requests carry. Links are sent by calling the listeners
 * that the app has registered with React Native's Linking. Most expectations are about the whole
 * stack, so a page that is opened twice or lost is noticed.
 */
import {screen} from '@testing-library/react-native'
import {Linking} from 'react-native'
import {WECHAT_APP_ID} from '@/constants/environments'
import {files} from '@/platform/files'
import {storage} from '@/platform/storage'
import {NavigationService} from '@/services/navigation'
import {beginCustomerOrder, enterInternalMall, enterPointsMall, getShoppingMode} from '@/services/shopping-mode'
import {buying} from '@/testing/buying'
import {change, mobiles, openPage, press} from '@/testing/open-page'
import {androidPhone} from '@/testing/phone'

/**
 * The spy records the calls and still passes them on, so the app's own listeners can be read from
 * it.
 */
const listen = jest.spyOn(Linking, 'addEventListener')
/**
 * Each recorded listener gets the link, whatever event it was registered for, as if the system had
 * sent it.
 */
const follow = (url: string) => change(() => listen.mock.calls.forEach(([, onLink]) => onLink({url})))

// Without this, a link would also reach listeners that earlier tests have left behind.
beforeEach(() => listen.mockClear())

test('a return from another app only brings the app to the front, and all other links open their page', async () => {
  const {shown, stack} = await openPage('About', undefined, {as: mobiles.shopper})
  const fromAlipay = ['pkzr://', 'pkzr://safepay/?%7B%22memo%22%3A%7B%7D%7D']
  const fromWechat = `https://mall.example.com/${WECHAT_APP_ID}/pay?ret=0`
  // All these links run one after another on the same open page, so a single one that navigates
  // would spoil the stack for the rest.
  for (const url of [...fromAlipay, fromWechat, 'https://mall.example.com/qq_conn/100000000?code=1']) {
    await follow(url)
    expect(stack()).toEqual(['Main', 'About'])
  }
  // Here /qq_conn/ stands in the query and not in the path, so the link must not count as a
  // return. The page gets the query as one encoded string, in which "=" is %3D, "&" is %26 and "/"
  // is %2F.
  await follow('pkzr://open/Balance?tradeId=5&from=/qq_conn/')
  expect(shown()).toMatchObject({name: 'Balance', params: {schemeQuery: 'tradeId%3D5%26from%3D%2Fqq_conn%2F'}})
})

test('the insurer’s link back leads to the result that is open already, and not to a second one', async () => {
  const order = {tradeId: 'P7', contractId: 7, tradeOrderIdList: '5'}
  const {stack} = await openPage('Balance', order, {as: mobiles.shopper})
  // The trade, the contract and the order list equal those of the open page. The added statuscode
  // doesn't make it another result, and the stack keeps one Balance.
  await follow('pkzr://open/Balance?tradeId=P7&contractId=7&tradeOrderIdList=5&statuscode=0')
  expect(stack()).toEqual(['Main', 'Balance'])
  // With P8 in place of P7 it is another result, which does get a page of its own.
  await follow('pkzr://open/Balance?tradeId=P8&contractId=8&tradeOrderIdList=6&statuscode=0')
  expect(stack()).toEqual(['Main', 'Balance', 'Balance'])
})

test('a link whose query a page doesn’t read takes nothing from the page that is open', async () => {
  const {stack, shown} = await openPage('ItemDetail', {shopId: 301, shopItemId: 10701}, {as: mobiles.shopper})
  await follow('pkzr://open/ItemDetail?shopId=301&shopItemId=10701')
  // The link names the same item, and yet a second page opens above the first.
  expect(stack()).toEqual(['Main', 'ItemDetail', 'ItemDetail'])
  await change(NavigationService.goBack)
  // The first page still has its shopItemId as the number it was opened with, so the link hasn't
  // replaced its params.
  expect(shown().params).toMatchObject({shopItemId: 10701})
})

/**
 * The field asks is the pattern of the request whose headers the test reads.
 */
const ITEM = {link: 'pkzr://items/301/10701', asks: '*/shopItem/static'}

// A channel of undefined means that the request must carry no sale-channel header at all. The
// order for a customer keeps REPLACE, and the link into the staff's mall keeps INTERNAL, while an
// item opened from either mall is asked for without a channel.
test.each([
  {...ITEM, from: 'the points mall', enter: enterPointsMall, channel: undefined},
  {...ITEM, from: 'the staff’s mall', enter: enterInternalMall, channel: undefined},
  {...ITEM, from: 'an order for a customer', enter: () => beginCustomerOrder(90001), channel: 'REPLACE'},
  {
    link: 'pkzr://internal-purchase?tabIndex=2',
    asks: '*/cart/render',
    from: 'the staff’s mall',
    enter: enterInternalMall,
    channel: 'INTERNAL',
  },
])('in $from, the link $link opens its page for the channel $channel, and Back returns', async (row) => {
  const {sent} = await openPage('About', undefined, {
    as: mobiles.employee,
    also: ['ItemDetail', 'InternalPurchase'],
    before: ({setData}) => setData({users: {90002: {customerIds: [90001]}}}),
  })
  await change(row.enter)
  // The mode is read before the link comes, to be compared with the mode after going back.
  const mode = await getShoppingMode()
  await follow(row.link)
  // Only the last matching request counts, since earlier ones may belong to the page before the
  // link.
  const {headers} = sent(row.asks).at(-1)!
  expect([headers['sale-channel'], headers['touch-point']]).toEqual([row.channel, undefined])
  await change(NavigationService.goBack)
  expect(await getShoppingMode()).toEqual(mode)
})

test('staff who follow a link from their own mall’s checkout buy its item for the normal price', async () => {
  // The stored value puts the employee in the staff's mall from the start.
  const options = buying([101011], {}, {as: mobiles.employee, stored: {internal: 'INTERNAL'}, also: ['ItemDetail']})
  const {sent, stack} = await openPage('PreOrder', {from: 'itemDetail'}, options)
  // This is a function because a new render request is sent later, and each call must look at the
  // latest one.
  const channel = () => sent('/api/trade/order/render').at(-1)!.headers['sale-channel']
  // This first check proves that the checkout did begin with the staff's channel, so its absence
  // at the end is due to the link.
  expect(channel()).toBe('INTERNAL')
  await follow(ITEM.link)
  await press('立即购买')
  await press('立即购买')
  expect(channel()).toBeUndefined()
  // PreOrder stands in the stack once, above the item that the link opened.
  expect(stack()).toEqual(['Main', 'About', 'ItemDetail', 'PreOrder'])
})

test('on Android, a link during the advertisement opens its page above the tabs, and the page loads', async () => {
  androidPhone()
  jest.spyOn(files, 'getUri').mockResolvedValue('file:///spring.png')
  const {stack} = await openPage('Advertisement', undefined, {
    as: mobiles.shopper,
    also: ['Home', 'ItemDetail'],
    // Both stored entries name the same picture address, and the mocked getUri gives its file, so
    // the advertisement has a picture without a download.
    before: () =>
      storage.setMultiple([
        ['FILE_MANAGER_STORAGE_KEY', '{"https://mall.example/spring.png":{"hash":"","path":"spring.png"}}'],
        ['advertisement', '{"startUpImage":"https://mall.example/spring.png"}'],
      ]),
  })
  await follow('pkzr://items/301/10701')
  // The button belongs to the loaded item, so this fails if the page opens but stays empty.
  expect(screen.getByText('加入购物车')).toBeVisible()
  // The advertisement is gone from the stack, and going back from the item leads to the tabs.
  expect(stack()).toEqual(['Main', 'ItemDetail'])
})
