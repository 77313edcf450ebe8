/*
 * Plays the opening of a member card from the store choice to its result, with the sandbox as the
 * server. The tests follow the steps that can come between: asking for gender and birthday,
 * binding an old card, joining a gift and logging in. Many of them make a request slow or let it
 * fail, to prove that nothing is sent twice and no input is lost. Each test starts with the phone
 * located in the same city, as the stores on offer depend on the position.
 */
import {screen} from '@testing-library/react-native'
import {mapValues} from 'es-toolkit'
import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {openForCustomer} from '@/testing/buying'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {phoneIn} from '@/testing/phone'

const RECEIVE = '*/receive/card'
/**
 * The options come last, so a test can replace the default user. Even an explicit undefined does
 * so, which makes the user a guest.
 */
const open = (params: RouteParams['MemberChooseRegisterStore'] = {}, options?: Options) =>
  openPage('MemberChooseRegisterStore', params, {as: mobiles.shopper, ...options})

/**
 * Matches a part of the radio's name, and fails unless exactly one store fits.
 */
const store = (name: string) => screen.getByRole('radio', {name: new RegExp(name)})

beforeEach(() => phoneIn('上海市'))

test('a new member enters her birthday, gets a card, and finds its code in the tab bar', async () => {
  const {sandbox, sent, shown} = await open({from: 'modal'}, {as: '19911112222', also: ['VipCode']})
  await press('确认开通')
  expect(screen.getByText('请先选择开卡门店')).toBeTruthy()
  // Without a store, the press must stop at the hint, before anything is asked about the user.
  expect(sent('*/sexAndBirthday')).toEqual([])

  await press(store('梧桐里店'))
  await fill('请填写(选填)', ' A17 ')
  await press('确认开通')
  await press('出生日期')
  await press('确定')
  expect(screen.getByRole('button', {name: '确认'})).toBeDisabled() // Nobody has chosen a gender yet.
  await press('男')
  // Saving the birthday fails once. The first press of the button must therefore not lead to a
  // card, and the second one repeats the saving and goes on.
  await sandbox.trouble('*/sexAndBirthday', {does: 'fail', times: 1})
  await press('确认')
  expect(sent(RECEIVE)).toEqual([])
  await press('确认')
  // The date is the one the picker offered, since it was confirmed without a change.
  expect(getCommonData().user.userDetail).toEqual({gender: 1, birthday: '1970-01-01'})

  await press('已开通')
  expect(sent(RECEIVE).map(({body}) => body)).toMatchObject([{merchantId: 31, shopId: 302, recommendNo: 'A17'}])
  await pass(3000)
  // The getBack parameter stems from the arrival with "modal", which OpenCard turns into
  // "UserCenter".
  expect(shown()).toMatchObject({name: 'MemberCenter', params: {selectedMerchant: 31, getBack: 'UserCenter'}})

  const {users} = await sandbox.getData()
  const {cardNo} = Object.values(users).find(({profile}) => profile.mobile === '19911112222')!.cards[0]!
  // The number is read from the sandbox, so the page must show the card that was really created,
  // without a restart of the app.
  await change(() => NavigationService.navigate('VipCode'))
  expect(screen.getAllByText(cardNo)).toBeTruthy()
})

test('a member whose gender is known still has to choose her birthday', async () => {
  await open(
    {},
    {before: (sandbox) => sandbox.setData({users: {90001: {cards: [], profile: {userDetail: {birthday: ''}}}}})},
  )
  await press(store('梧桐里店'))
  await press('确认开通')
  // The known gender is filled in already, but the button stays disabled until the birthday is
  // chosen too.
  expect(screen.getByRole('radio', {name: '女'})).toBeChecked()
  expect(screen.getByRole('button', {name: '确认'})).toBeDisabled()
  await press('请选择')
  await press('确定')
  expect(screen.getByText('1970-01-01')).toBeTruthy()
  expect(screen.getByRole('button', {name: '确认'})).toBeEnabled()
})

test('somebody born in 1938 keeps their birthday', async () => {
  const profile = {alertFlag: true, sex: '0', birthdayStr: '1938-05-20'}
  await open({}, {before: ({trouble}) => trouble('*/sexAndBirthday', {does: 'answer', data: profile})})
  await press(store('梧桐里店'))
  await press('确认开通')
  // Opening the picker and confirming it untouched must give the same date back, even for a year
  // this far in the past.
  await press('1938-05-20')
  await press('确定')
  expect(screen.getByText('1938-05-20')).toBeTruthy()
})

test('a birthday that is still being saved isn’t asked for again', async () => {
  const {sandbox} = await open({from: 'modal'}, {as: '19911112222', also: ['UserInfo']})
  await press(store('梧桐里店'))
  await change(() => NavigationService.navigate('UserInfo'))
  // The saving takes 2 seconds, so the user is back and confirms the store while it still runs.
  // The opening has to wait for it instead of showing the form for personal data.
  await sandbox.trouble('*/user-info', {does: 'slow', ms: 2000})
  await press('生日')
  await press('确定')
  await change(NavigationService.goBack)
  await press('确认开通')
  await pass(2000)
  expect(screen.queryByText('完善个人信息')).toBeNull()
  expect(screen.getByText('已开通')).toBeOnTheScreen()
})

test('a user with an old card at the merchant binds it to her account, and only once', async () => {
  const {sandbox, sent, shown} = await open()
  await press(store('听涛店'))
  await press('确认开通')
  expect(screen.getByText('SG20210708')).toBeVisible()
  // Closing the offer of the old card binds nothing, and the next press brings the offer again.
  await press('关闭')
  await sandbox.trouble('*/bind/cards', {does: 'slow', ms: 1000})
  await press('确认开通')
  await press(store('梧桐里店')) // This comes too late: the old cards that are on their way belong to the first store.
  await pass(1000)

  // The slow answer keeps the first press pending while the second one comes.
  await sandbox.trouble(RECEIVE, {does: 'slow', ms: 1000})
  await press('绑定')
  await press('绑定')
  await pass(1000)
  // Two presses give one request, and it names merchant 32 and shop 320, the store that was chosen
  // when the old cards were asked for.
  expect(sent(RECEIVE).map(({body}) => body)).toMatchObject([
    {merchantId: 32, shopId: 320, cardNo: 'SG20210708', posCode: 'POS303'},
  ])

  // If the user has opened another page in the meantime, that page stays.
  await press(screen.getAllByText('查看更多开卡门店')[0]!)
  // This is the time after which the first test finds itself in MemberCenter. Here the move must
  // not happen, as another page is on top.
  await pass(3000)
  expect(shown()).toMatchObject({name: 'MemberChooseRegisterShop', params: {merchantId: 31}})
})

describe('with a gift of the checkout', () => {
  const JOIN = '*/memberCardGift/information'
  const begin = async () => {
    const params = {from: 'PreOrder', ApplyCardOfGiftCampaignId: 825, merchantIdByCard: 31}
    // The checkout lies below this page with a messageId of its own, which has to survive the way
    // back.
    const page = await open(params, {
      over: [['PreOrder', {from: 'cart', messageId: '7'}]],
      // With neither cards nor old cards, the user gets a new card directly, without the offer to
      // bind one.
      before: (sandbox) => sandbox.setData({users: {90001: {cards: [], oldCards: []}}}),
    })
    await press(store('梧桐里店'))
    return page
  }

  test('the result of joining the gift is shown, and leads back to the checkout', async () => {
    const {sent, shown} = await begin()
    expect(screen.queryByText('松果湾健康')).toBeNull()
    await press('确认开通')
    expect(sent(JOIN).map(({body}) => body)).toMatchObject([{merchantId: 31, shopId: 302, campaignId: 825}])
    expect(screen.getByText('已获得2张优惠券')).toBeTruthy()
    await press('确认')
    // Only "from" has changed: it now names the page the user returns from, while messageId is
    // still 7.
    expect(shown()).toMatchObject({name: 'PreOrder', params: {from: 'MemberChooseRegisterStore', messageId: '7'}})
  })

  test('the coupons come although joining has failed once, and the opened card is never opened twice', async () => {
    const {sandbox, sent} = await begin()
    await sandbox.trouble(RECEIVE, {does: 'fail', times: 1})
    await sandbox.trouble(JOIN, {does: 'offline', times: 1})
    await press('确认开通')
    await press('确认开通')
    await press('确认开通')
    // The first press fails at opening the card. The second opens it but fails at joining, and the
    // third repeats the joining alone. That makes two requests of each kind.
    expect([sent(RECEIVE), sent(JOIN)].map(({length}) => length)).toEqual([2, 2])
    expect(screen.getByText('已获得2张优惠券')).toBeTruthy()
  })
})

// The ids 32 and 320 leave one store. Shop 303 isn't among the stores of merchant 32 that were
// found, so none is left and the message about the distance appears. With 0 for both ids,
// onlyStore filters nothing and all 8 stay.
test.each([
  {why: 'a store of the town', params: {shopMerchantId: 32, shopId: 320}, stores: 1},
  {why: 'one that is out of reach', params: {shopMerchantId: 32, shopId: 303}, stores: 0},
  {why: 'no store', params: {shopMerchantId: 0, shopId: 0}, stores: 8},
])('a user who comes from $why can choose among $stores stores', async ({params, stores}) => {
  await open(params)
  expect(screen.queryAllByRole('radio')).toHaveLength(stores)
  expect(screen.queryAllByText('该店铺距离较远，暂不支持办卡')).toHaveLength(stores ? 0 : 1)
})

/**
 * Closes all shops, but lets the position still match merchant 31, because NoStores checks for a
 * card only if a merchant is known. User 90002 gets 90001 as a customer for the case with staff.
 */
const withoutStores: Options = {
  async before(sandbox) {
    const {shops} = await sandbox.getData()
    const closed = mapValues(shops, () => ({status: 'CLOSE' as const}))
    await sandbox.setData({areaMerchants: [], shops: closed, users: {90002: {customerIds: [90001]}}})
    await sandbox.trouble('*/matchByGeoLocation', {does: 'answer', data: {merchantId: 31}})
  },
  also: ['CustomerMarket'],
}

test.each([
  {who: 'a user', page: 'Home', begin: () => open({from: 'modal'}, withoutStores)},
  {
    who: 'a customer of staff',
    page: 'CustomerMarket',
    begin: () => openForCustomer('MemberChooseRegisterStore', {from: 'modal'}, withoutStores),
  },
])('without any store, $who who has a card returns to $page', async ({page, begin}) => {
  const {shown} = await begin()
  expect(screen.getByText('当前定位暂无可开卡门店')).toBeVisible()
  expect(screen.getByText('已有会员卡')).toBeTruthy()
  // As long as NoStores waits before it leaves the page.
  await pass(2000)
  expect(shown().name).toBe(page)
})

test('the store that a guest has chosen is still chosen after the login page', async () => {
  const {shown} = await open({}, {as: undefined, also: ['Login']})
  await press(store('梧桐里店'))
  await press('确认开通')
  expect(shown().name).toBe('Login')
  await change(NavigationService.goBack)
  // The choice is state of the page, so it lasts while the login page lies on top.
  expect(store('梧桐里店')).toBeChecked()
})
