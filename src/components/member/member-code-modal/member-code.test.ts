/*
 * Follows the member code from the home page's tab through loading, failure, a missing card and a
 * card opened or replaced elsewhere. The phone's city decides which merchant serves the shopper,
 * and the sandbox plays the backend, whose answers can be slowed, refused or lost. Several tests
 * first let the page learn the card and then change the backend, because a known card and an
 * unknown one take different paths in `useAutoMemberCard`.
 */
import {screen} from '@testing-library/react-native'
import {finishLogin} from '@/services/login'
import {receiveCard, replaceMainCard} from '@/services/member-card'
import {NavigationService} from '@/services/navigation'
import {change, leaveAndReturn, mobiles, openPage, pass, press, visitOtherApp} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {phoneIn} from '@/testing/phone'
import type {Sandbox} from '../../../../sandbox/control-client'

const CARD = '310000900011'
const TAB = '会员码'

type City = '北京市' | '上海市'

/** In Shanghai the shopper has a card. In Beijing they have one that isn't linked to the account yet. */
function openHome(city: City, options: Options = {}) {
  phoneIn(city)
  // Runs the test's own `before` last, so it can build on the empty home page or replace it.
  const before: Options['before'] = async (sandbox) => {
    await sandbox.setData({designPages: {home: {widgets: []}}})
    await options.before?.(sandbox)
  }
  // `before` follows the spread of `options`, or else a test's own one would replace the wrapper
  // above.
  const stored = {MemberCardStatus: '{"32": {"isOpen": true}}'}
  return openPage('Home', {}, {as: mobiles.shopper, stored, ...options, before})
}

const isShown = (text: string) => screen.queryAllByText(text).length > 0

/**
 * The card that the Beijing tests receive, at merchant 32.
 */
const oldCard = {merchantId: 32, shopId: 303, sellerName: '旗舰店', posCode: 'POS303', cardNo: 'SG20210708'}

test('the tab opens the member code over the page, and the dialog closes when another page opens', async () => {
  const {shown} = await openHome('上海市')
  await press(TAB)
  expect(isShown(CARD)).toBe(true)
  expect(isShown('松果湾药房（上海）')).toBe(true)
  expect(shown().name).toBe('Home')
  await press('关闭')
  expect(isShown(CARD)).toBe(false)

  await press(TAB)
  await press('医保支付')
  expect(shown()).toMatchObject({name: 'IntegrateThirdHome', params: {thirdId: 2, from: 'UserCenter'}})
  // The dialog must have been closed by the button itself, or it would lie open here on the
  // return.
  await change(NavigationService.goBack)
  expect(isShown(CARD)).toBe(false)
})

test('a shopper without a card can open one, and then the tab shows it', async () => {
  const {shown} = await openHome('北京市')
  await press(TAB)
  await press('领取会员卡')
  expect(shown().name).toBe('MemberChooseRegisterStore')
  await change(() => receiveCard(oldCard))
  await change(NavigationService.goBack)
  await press(TAB)
  expect(isShown(oldCard.cardNo)).toBe(true)
})

test('a new card is shown even if the answer to its opening was lost', async () => {
  const {sandbox} = await openHome('北京市')
  await press(TAB)
  await press('关闭')
  // The backend opens the card, but the app doesn't hear of it. The code has to find it by asking
  // again when it opens.
  await sandbox.trouble('*/receive/card', {does: 'lose-answer', times: 1})
  await change(() => receiveCard(oldCard))
  await press(TAB)
  expect(isShown(oldCard.cardNo)).toBe(true)
})

test('a new main card is shown at once', async () => {
  await openHome('上海市')
  await press(TAB)
  await press('关闭')
  // `oldCardNo` names the card that the new one takes the place of.
  const next = {merchantId: 31, cardNo: 'SG20190412', posCode: 'POS302', oldCardNo: CARD}
  await change(() => replaceMainCard(next))
  await press(TAB)
  expect([isShown(CARD), isShown(next.cardNo)]).toEqual([false, true])
})

/** A store can give people a card without the app. */
const giveCard = ({setData}: Sandbox, cardNo: string, merchantId = 31) =>
  setData({users: {90001: {cards: [{cardNo, merchantId, shopId: merchantId === 31 ? 302 : 303, openedAt: 0}]}}})

/**
 * Milliseconds after which the home page has asked for the card and keeps it as known.
 */
const KNOWN_BY_HOME = 500

test('the newest card shows when the code opens and on a return to the app, and the last one until then', async () => {
  const {sandbox} = await openHome('上海市')
  await pass(KNOWN_BY_HOME)
  await giveCard(sandbox, 'SG0002')
  // Slows one answer, to leave time to see that the old card stays up while the new one is on its
  // way.
  await sandbox.trouble('*/bind/cardInfo', {does: 'slow', ms: 1500, times: 1})
  await press(TAB)
  expect(isShown(CARD)).toBe(true)
  await pass(1500)
  expect(isShown('SG0002')).toBe(true)
  await giveCard(sandbox, 'SG0003')
  await visitOtherApp()
  expect(isShown('SG0003')).toBe(true)
})

test.each<{why: string; begin: (sandbox: Sandbox) => Promise<unknown>}>([
  {why: 'the store has no network', begin: ({trouble}) => trouble('*', {does: 'offline'})},
  {why: 'the login has expired', begin: ({endLogin}) => endLogin()},
  {
    why: 'the merchant has no cards in this area',
    begin: ({trouble}) => trouble('*/hasCardInfo', {does: 'answer', data: {hasCardInfo: false, enableMerchant: false}}),
  },
])('a known card still shows if $why', async ({begin}) => {
  // The trouble begins after the card is known. From then on an error must neither hide the card
  // nor lead to the login page.
  const {sandbox, shown} = await openHome('上海市')
  await pass(KNOWN_BY_HOME)
  await begin(sandbox)
  await press(TAB)
  await visitOtherApp()
  expect([isShown(CARD), shown().name]).toEqual([true, 'Home'])
})

test('whoever has no card can open one although the backend refuses to tell which they have', async () => {
  const {shown} = await openHome('北京市', {
    // This counts as a refusal and not as a failed load, so `useAutoMemberCard` reports that there
    // is no card but that one can be opened.
    before: ({trouble}) => trouble('*/bind/cardInfo', {does: 'fail', status: 400, message: '无会员卡'}),
  })
  await pass(KNOWN_BY_HOME)
  await press(TAB)
  await press('领取会员卡')
  expect(shown().name).toBe('MemberChooseRegisterStore')
})

test('whoever gets their first card from a store sees it, and signs in for that only after a press', async () => {
  const {sandbox, shown} = await openHome('北京市', {also: ['Login']})
  await press(TAB)
  expect(isShown('您还没有会员卡')).toBe(true)
  await giveCard(sandbox, 'SG0001', 32)
  // With the login gone, the next question fails. The earlier answer that there is no card may be
  // outdated, so it must not show again.
  await sandbox.endLogin()
  await press('关闭')
  await press(TAB)
  expect([isShown('您还没有会员卡'), shown().name]).toEqual([false, 'Home'])
  // The retry forgets the known cards first, which allows the question to open the login page.
  await press('重试')
  expect(shown().name).toBe('Login')
  await sandbox.signIn(mobiles.shopper)
  await change(finishLogin)
  expect(isShown('SG0001')).toBe(true)
})

// `MissingCard` retries the search for the merchant and the question for the card in different
// ways. Both have to end at the codes.
test.each(['*/hasCardInfo', '*/bind/cardInfo', '*/matchByGeoLocation'])(
  'the shopper can load the card again after %s has failed',
  async (path) => {
    const {sandbox} = await openHome('上海市', {before: (one) => one.trouble(path, {does: 'fail'})})
    await press(TAB)
    expect(isShown('加载失败')).toBe(true)
    expect(isShown('服务开小差了，请稍后再试')).toBe(true)
    await sandbox.endTrouble()
    await press('重试')
    expect(isShown(CARD)).toBe(true)
  },
)

test('a shopper who has to sign in again and goes back sees no dialog, nor does the next one', async () => {
  const {shown, sandbox} = await openHome('上海市', {before: (one) => one.trouble('*/hasCardInfo', {does: 'fail'})})
  await press(TAB)
  // The first failure has to end before the login does, so that the retry meets the expired login
  // and nothing else.
  await sandbox.endTrouble()
  await sandbox.endLogin()
  await press('重试')
  expect(shown().name).toBe('Login')
  await change(NavigationService.goBack)
  expect(shown().name).toBe('Home')
  expect(screen.queryByLabelText('关闭')).toBeNull()
  // Another user signs in, who must not find the dialog that the first one opened.
  await sandbox.signIn(mobiles.buyer)
  await change(finishLogin)
  expect(screen.queryByLabelText('关闭')).toBeNull()
})

test('pages share one request for the card, and an answer from before the card was opened is ignored', async () => {
  const {sent} = await openHome('北京市', {
    before: (sandbox) => sandbox.trouble('*/hasCardInfo', {does: 'slow', ms: 3000, times: 1}),
  })
  await pass(500) // Home asks for the card too.
  await press(TAB)
  expect(sent('*/hasCardInfo')).toHaveLength(1)
  // The slow answer is still on its way: it takes 3000 ms, and about 500 have passed. It describes
  // the time before this card, so its arrival during the next wait must not wipe the card out.
  await change(() => receiveCard(oldCard))
  await pass(3000)
  await press('关闭')
  await leaveAndReturn()
  await press(TAB)
  expect(isShown(oldCard.cardNo)).toBe(true)
})
