/*
 * Plays through an employee who signs in a customer by text message code and then orders or opens
 * a card for them. The tests run the real pages against a sandbox and look at the screen, the
 * requests, the stored `customerOrder` and the common data. Their common thread is whose identity
 * counts at each moment: the customer's from the sign-in until the employee leaves, and the
 * employee's own again after that.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {proveNumber} from '@/testing/captcha'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {phoneIn} from '@/testing/phone'

const CHECK = '*/check-by-sms-code'
const STRANGER = '19900007777'

/**
 * The options are spread last, so an `also` given by a test replaces the default list. Such a test
 * must name 'CustomerMarket' again.
 */
const open = (options?: Options) =>
  openPage('ReleaseCustomerOrder', undefined, {as: mobiles.employee, also: ['CustomerMarket'], ...options})

/**
 * Expects the sign-in form to be open. The number has to be filled in before it can be proved, and
 * the login comes last.
 */
async function signIn(mobile: string) {
  await fill('手机号', mobile)
  await proveNumber()
  await press('登录')
}

beforeEach(() => void phoneIn('上海市'))

test('an employee orders for a customer, and nothing of it is left for the next one', async () => {
  const {sandbox, sent, shown, stack} = await open({
    also: ['CustomerMarket', 'ItemDetail', 'PreOrder', 'Cashier', 'Checkout', 'UserCenter'],
  })
  await signIn(mobiles.shopper)
  // Counted after the sign-in, so that the check of the headers below covers only what is sent on
  // the customer's behalf.
  const before = sent().length
  const forWhom = '正在为顾客 199****1234 下单'
  expect(screen.getByText(forWhom)).toBeVisible()
  await press(/布洛芬缓释胶囊/)
  expect(shown().name).toBe('ItemDetail')
  expect(screen.getByText(forWhom)).toBeVisible()
  await change(NavigationService.goBack)
  await press('购物车')
  expect(screen.getByText(forWhom)).toBeVisible()
  expect(screen.getByRole('checkbox', {name: /感冒灵颗粒/})).toBeVisible()
  // This item comes from another store, and two stores' goods can't be collected together.
  await press(screen.getByRole('checkbox', {name: /维生素C/}))
  await press(/^去结算/)
  await press('到店自提')
  // The form for collecting the goods is filled with the customer's number, not the employee's.
  expect(screen.getByDisplayValue(mobiles.shopper)).toBeVisible()
  expect(screen.getByText(forWhom)).toBeVisible()
  await pass(500)
  await press('提交订单')
  expect(screen.getByRole('radio', {name: '展示收款码，消费者扫码支付'})).toBeChecked()
  expect(screen.getByText(forWhom)).toBeVisible()
  await press('模拟支付')
  await pass(500)
  await press(/^确定支付/)
  await pass(3000)
  expect(screen.getByText('支付成功')).toBeVisible()
  // The order belongs to the customer, user 90001, although the employee placed it.
  expect((await sandbox.getPlaced()).contracts).toMatchObject([{userId: 90001}])
  // A single request without these headers would act for the employee, so each API call since the
  // sign-in is checked.
  for (const {path, headers} of sent().slice(before)) {
    if (path.startsWith('/api/')) expect(headers).toMatchObject({'sale-channel': 'REPLACE', 'user-id-replace': '90001'})
  }

  await press('返回首页')
  expect(stack()).toEqual(['Main'])
  expect(await storage.get('customerOrder')).toBeNull()
  // The cart count, the member and the prepared order live in memory, so clearing the storage
  // alone wouldn't be enough.
  expect(getCommonData()).toMatchObject({cartCount: 0, memberInfo: {id: 70002}, preOrderCommonData: undefined})

  // A second customer follows in the same session, and any cart or prescription request left by
  // the first would show up here.
  await change(() => NavigationService.push('ReleaseCustomerOrder'))
  await signIn(STRANGER)
  await press('跳过')
  expect(shown().name).toBe('CustomerMarket')
  await press('购物车')
  expect(screen.getByText('购物车中没有商品喔')).toBeVisible()
  await press('处方需求单')
  expect(screen.getByText('暂无数据')).toBeVisible()

  await change(NavigationService.goBack)
  expect(screen.queryByDisplayValue(STRANGER)).toBeNull()
  await press('返回')
  expect(await storage.get('customerOrder')).toBeNull()
})

test('a member card is opened for the customer, and not with the employee’s birthday', async () => {
  const {sandbox, shown, stack} = await open({also: ['CustomerMarket', 'MemberChooseRegisterStore']})
  await signIn(STRANGER)
  // Kept from before the card is opened, to compare with afterwards: the birthday and gender
  // entered below are the customer's and must not end up in the employee's details.
  const {userDetail} = getCommonData().user
  await press('领取会员卡')
  await press(screen.getByRole('radio', {name: /梧桐里店/}))
  await press('确认开通')
  await press('女')
  await press('出生日期')
  await press('确定')
  await press('确认')
  expect(getCommonData().user.userDetail).toEqual(userDetail)
  await pass(3000)
  expect(shown().name).toBe('CustomerMarket')
  // The page for choosing a store must be gone from the stack, so that going back leads to the
  // sign-in.
  expect(stack()).toEqual(['Main', 'ReleaseCustomerOrder', 'CustomerMarket'])
  const {users} = await sandbox.getData()
  // Looked up by the customer's number, which proves that the card went to them.
  expect(Object.values(users).find(({profile}) => profile.mobile === STRANGER)?.cards).toHaveLength(1)

  await change(NavigationService.goBack)
  expect(screen.queryByDisplayValue(STRANGER)).toBeNull()
})

test('the same code can be used again if the member card failed to load, but only for the same customer', async () => {
  const {sandbox, sent, shown} = await open()
  // Fails just once, so the second attempt can get through without any change to the sandbox.
  await sandbox.trouble('*/hasCardInfo', {does: 'fail', times: 1})
  await signIn(mobiles.shopper)
  expect(shown().name).toBe('ReleaseCustomerOrder')
  // Submits the form again with the code still in it; no new one is requested or typed.
  await change(() => void fireEvent(screen.getByPlaceholderText('短信验证码'), 'submitEditing')) // Enter
  expect(shown().name).toBe('CustomerMarket')
  // The second attempt must reuse the first check, so only one request for it may exist.
  expect(sent(CHECK)).toHaveLength(1)

  await change(NavigationService.goBack)
  await signIn(STRANGER) // Every code of the sandbox is the same.
  // Accepts any number except exactly 90001, the first customer. Had the earlier check been reused
  // for the new number, that id would be stored here.
  expect(await storage.get('customerOrder')).toMatch(/^(?!90001$)\d+$/)
})

test('nobody is signed in if the answer lacks the customer', async () => {
  const {sent} = await open()
  // The sandbox's own `fetch` is kept, so that only the code check gets the empty answer and other
  // requests pass through.
  const {fetch} = globalThis
  globalThis.fetch = async (url, init) =>
    String(url).endsWith('check-by-sms-code') ? Response.json({success: true, data: null}) : fetch(url, init)
  await signIn(mobiles.shopper)
  expect(screen.getByText('响应异常')).toBeOnTheScreen()
  expect(await storage.get('customerOrder')).toBeNull()
  // The sign-in must stop at the bad answer, before it asks for a member card.
  expect(sent('*/hasCardInfo')).toEqual([])
})

test('no customer is signed in after the employee has gone back', async () => {
  const {sandbox} = await open()
  // The answer takes a second, which leaves time to go back while the check is still running.
  await sandbox.trouble(CHECK, {does: 'slow', ms: 1000})
  await signIn(mobiles.shopper)
  await press('返回')
  // Lets the late answer arrive; only then does the empty storage prove anything.
  await pass(1000)
  expect(await storage.get('customerOrder')).toBeNull()
})

// Opens the mall directly, with nobody signed in. The employee must land on their own page, and no
// cart may be loaded on the way.
test('the customer’s mall leads to the user’s own page if there is no customer', async () => {
  const {sent, shown} = await openPage('CustomerMarket', {tabIndex: 2}, {as: mobiles.employee})
  expect(shown().name).toBe('UserCenter')
  expect(sent('*/cart/render')).toEqual([])
})
