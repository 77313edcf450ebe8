/*
 * Checks that the `getId` of a page tells records apart, so that one record's data never appears
 * under another. Each case opens a page, navigates to the same page with other parameters and goes
 * back. The last test covers the opposite, equal ids in different types, and the push that ignores
 * ids.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {change, mobiles, openPage} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

/**
 * Looking up the mapped type by all its keys gives a union with one member for each page. So `one`
 * and `other` must both fit the parameters of the page in `name`.
 */
type Case = {
  [Name in keyof RouteParams]: {name: Name; one: RouteParams[Name]; other: RouteParams[Name]; says: RegExp}
}[keyof RouteParams]

/**
 * `says` matches text that only the first record shows. An `other` without the id stands for a
 * page without a record: for CreateAddress, `{}` gives an empty id, which differs from "502".
 */
const cases: Case[] = [
  {name: 'ApplyCoupon', one: {campaignId: 825}, other: {campaignId: 1}, says: /^健康讲座/},
  {
    name: 'ElectronicCurrency',
    one: {cardNo: '310000900011', merchantId: 31},
    other: {cardNo: '320000900011', merchantId: 32},
    says: /^剩余/,
  },
  {name: 'ShoppingCardRecord', one: {id: 8602}, other: {id: 1}, says: /^订单号/},
  {name: 'MemberChooseRegisterShop', one: {merchantId: 31}, other: {merchantId: 32}, says: /滨江路店/},
  {name: 'SFDoorToDoor', one: {reverseOrderId: 712000}, other: {reverseOrderId: 712100}, says: /^林小满/},
  {name: 'CreateAddress', one: {addressId: 502}, other: {}, says: /^上海市/},
  {name: 'CreateAddress', one: {addressId: 502}, other: {addressId: 503}, says: /^上海市/},
  {
    name: 'ItemDetail',
    one: {shopId: 301, shopItemId: 10101, skuId: 101012},
    other: {shopId: 301, shopItemId: 10101},
    says: /^0.3g×48粒 ·/,
  },
  {name: 'OrderConfirm', one: {orderId: 701100}, other: {orderId: 701200}, says: /^感冒灵/},
]

/**
 * TypeScript can't tie a name from the union to its own parameters once they are taken apart, so
 * both functions get looser types. This also lets the last test pass an id as text.
 */
const open = openPage as (name: string, params: object, options: Options) => ReturnType<typeof openPage>
const navigate = NavigationService.navigate as (name: string, params: object) => void

test.each(cases)(
  '$name with $other shows nothing of $one, and the way back leads to $one',
  async ({name, one, other, says}) => {
    const {sandbox} = await open(name, one, {as: mobiles.shopper})
    const isShown = () => screen.queryAllByText(says).length > 0
    // Without this check, a pattern that matches nothing would pass the next one too.
    expect(isShown()).toBe(true)
    // From here on no request is answered. The second page can't hide the old text by loading
    // quickly, and the text seen after going back can't come from a new answer.
    await sandbox.trouble('*', {does: 'hang'})
    await change(() => navigate(name, other))
    expect(isShown()).toBe(false)
    await change(NavigationService.goBack)
    expect(isShown()).toBe(true)
  },
)

test('the ids 502 and "502" are the same record, and only a push opens its page a second time', async () => {
  const {stack} = await openPage('CreateAddress', {addressId: 502}, {as: mobiles.shopper, over: ['About']})
  // `recordOf` joins the ids into a text, so 502 and "502" both become "502" and `navigate` stays
  // on the open page. A push runs with an empty `routeGetIdList`, so it adds a page even for an
  // equal id.
  await change(() => navigate('CreateAddress', {addressId: '502'}))
  expect(stack()).toEqual(['Main', 'About', 'CreateAddress'])
  await change(() => NavigationService.push('CreateAddress', {addressId: 502}))
  expect(stack()).toEqual(['Main', 'About', 'CreateAddress', 'CreateAddress'])
})
