/*
 * Checks the member centre from opening to leaving: which card and balances show, how a switch or
 * a new main card changes them, and where the back arrow leads. The open helper gives the shopper
 * one card at each of two merchants, then lets a test adjust the sandbox before the page loads.
 * Several tests delay or fail a request and move the time on with pass, so the order of those
 * steps decides which state is on screen when it is checked.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {openForCustomer} from '@/testing/buying'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'
import type {Options} from '@/testing/open-page'

const CARD = {merchantId: 31, cardNo: '310000900011', shopId: 301, openedAt: 0}
const OTHER = {merchantId: 32, cardNo: '320000000007', shopId: 303, openedAt: 0}

const isShown = (text: string) => screen.queryAllByText(text).length > 0

const open = (params: object, {before, ...options}: Options = {}) =>
  openPage('MemberCenter', params, {
    as: mobiles.shopper,
    ...options,
    // The test's own before runs last, so that its data can replace the two default cards.
    before: async (sandbox) => {
      await sandbox.setData({users: {90001: {cards: [CARD, OTHER]}}})
      await before?.(sandbox)
    },
  })

test('shows a card with its balances, and leads to where they come from', async () => {
  // The page doesn't read a cardNo from the route. The main card of merchant 31 shows, and the
  // points page has to receive that card's number, not this one.
  const fromLink = {cardNo: OTHER.cardNo}
  const {shown} = await open({selectedMerchant: 31, pointTypeId: 1, ...fromLink})
  expect([CARD.cardNo, '积分规则'].map(isShown)).toEqual([true, true])
  expect(screen.getByRole('link', {name: /^积分/})).toHaveTextContent('积分1280')
  expect(textsOnScreen()).toContain('积分 | 1280 | 消费金额 | ¥1,814.80 | 消费次数 | 13 | 电子币 | 11')
  await press('积分')
  expect(shown()).toMatchObject({
    name: 'PointsRecordPage',
    params: {cardNo: CARD.cardNo, merchantId: 31, pointTypeId: 1},
  })
})

test('a new member has 0 points', async () => {
  await open({selectedMerchant: 32})
  expect(screen.getByRole('link', {name: /^积分/})).toHaveTextContent('积分0')
})

test('the card shows as soon as the area’s merchant is known', async () => {
  await openPage('UserCenter', undefined, {
    as: mobiles.shopper,
    also: ['MemberCenter'],
    before: async ({setData, trouble}) => {
      await setData({users: {90001: {cards: [CARD]}}})
      // Without selectedMerchant the centre has to wait for the area's merchant. For these 2000 ms
      // it is loading, and must not ask the user to choose a card.
      await trouble('*/matchByGeoLocation', {does: 'slow', ms: 2000})
    },
  })
  await press('银卡会员')
  expect(isShown('请选择要查看的会员卡')).toBe(false)
  await pass(2000)
  expect(isShown(CARD.cardNo)).toBe(true)
})

test('if the area’s merchant can’t be found, the person can try again', async () => {
  // Only the first lookup fails, so the retry, which repeats the area lookup here, succeeds.
  await open({}, {before: ({trouble}) => trouble('*/matchByGeoLocation', {does: 'offline', times: 1})})
  await press('重试')
  expect(isShown(CARD.cardNo)).toBe(true)
})

test('where no merchant serves the area, a card shows only after it is chosen', async () => {
  const {sent} = await open({}, {before: ({setData}) => setData({areaMerchants: []})})
  // With no merchant from the route, the area or a chosen card, useShownCard has nothing to ask
  // for and sends no request.
  expect(sent('*/bind/cardInfo')).toHaveLength(0)
  await press('切换权益')
  await press(screen.getAllByText('切换权益').at(-2)!) // The first of the two cards.
  expect([CARD.cardNo, '1280'].map(isShown)).toEqual([true, true])
})

test('a chosen card shows before its balances have loaded, and the rules stay', async () => {
  const {sandbox, sent} = await open({selectedMerchant: 31})
  await press('切换权益')
  expect(isShown('当前权益')).toBe(true)
  // getBalances waits for points and coins together, so one slow coin request holds back both
  // balances. The number comes from the chosen card itself and shows after 1000 ms, while the
  // balances need the full 2000.
  await sandbox.trouble('*/coin/query', {does: 'slow', ms: 2000, times: 1})
  await press('切换权益')
  await pass(1000)
  expect([CARD.cardNo, OTHER.cardNo].map(isShown)).toEqual([false, true])
  await pass(1000)
  expect([CARD.cardNo, OTHER.cardNo, '1280'].map(isShown)).toEqual([false, true, false])
  // PointsRules keeps the merchant it was first given, so the switch to merchant 32 loads no
  // second article.
  expect(sent('*/article/list')).toHaveLength(1)
})

test('the pressed card shows its newest points, until another card becomes the main one', async () => {
  const second = {...OTHER, cardNo: '320000000008'}
  const {sandbox} = await open(
    {selectedMerchant: 31},
    {also: ['ChangeMainCard'], before: ({setData}) => setData({users: {90001: {cards: [CARD, OTHER, second]}}})},
  )
  await press('切换权益')
  const points = [{id: 1, at: 0, amount: 77, reason: '购物', merchantId: 32}]
  // The sheet has already listed its cards, so the 77 points can't come from the pressed row; they
  // show because the balances are loaded anew and spread over the card last.
  await sandbox.setData({users: {90001: {points}}})
  await press(screen.getAllByText('切换权益').at(-1)!)
  expect([OTHER.cardNo, second.cardNo, '77'].map(isShown)).toEqual([false, true, true])

  // Leaving the centre resets hasChosen, which allows the new main card to replace the card chosen
  // before.
  await press('更换主卡')
  await press(screen.getAllByText('绑定').at(-1)!)
  await pass(3000)
  expect([second.cardNo, 'SG20210708'].map(isShown)).toEqual([false, true])
})

test('a card that was chosen stays when the new main card comes late', async () => {
  const second = {...OTHER, cardNo: '320000000008'}
  const {sandbox} = await open(
    {selectedMerchant: 32},
    {also: ['ChangeMainCard'], before: ({setData}) => setData({users: {90001: {cards: [CARD, OTHER, second]}}})},
  )
  await press('更换主卡')
  await press(screen.getAllByText('绑定').at(-1)!)
  // The new main card is held back for 2000 ms, so that the user can choose another card before it
  // arrives. That choice sets hasChosen, and the late answer then leaves it in place.
  await sandbox.trouble('*/bind/cardInfo', {does: 'slow', ms: 2000, times: 1})
  await pass(3000)
  await press('切换权益')
  await press(screen.getAllByText('切换权益').at(-1)!)
  await pass(2000)
  expect([second.cardNo, 'SG20210708'].map(isShown)).toEqual([true, false])
})

test('each merchant’s own rule decides whether its points can be exchanged', async () => {
  const canExchange = () => !!screen.queryByRole('button', {name: '兑换健康豆'})
  await open({selectedMerchant: 31}, {also: ['PointsRecordPage']})
  await press('积分')
  expect(canExchange()).toBe(true)
  await change(() => NavigationService.goBack())
  await press('切换权益')
  await press(screen.getAllByText('切换权益').at(-1)!)
  await press('积分')
  expect(canExchange()).toBe(false)
})

test.each([
  {getBack: 'UserCenter', page: 'UserCenter', who: 'a user who came from a dialog'},
  // This page would report all further orders as those of a partner.
  {getBack: 'OpenGateway', page: 'Home', who: 'a reader of a stranger’s link'},
])('the back arrow leads $who to $page', async ({getBack, page}) => {
  const {stack, shown} = await open({selectedMerchant: 31, getBack})
  await press('返回')
  expect(shown().name).toBe(page)
  // Main alone is left on the stack, so the centre was closed and not covered by another page.
  expect(stack()).toEqual(['Main'])
})

test('the back arrow leads staff back to the goods whose description has a link to a tab', async () => {
  const {shown} = await openForCustomer('ItemDetail', {shopId: 301, shopItemId: 10101}, {also: ['MemberCenter']})
  // The link names a tab, but the goods page lies directly below the centre, so the arrow has to
  // go back one page and keep the order for the customer.
  await change(() => NavigationService.openLink('/member-center/home?getBack=UserCenter'))
  await press('返回')
  expect(shown().name).toBe('ItemDetail')
})

test('if two cards are pressed, the last one becomes the main card', async () => {
  const {sent} = await open({selectedMerchant: 31}, {also: ['ChangeMainCard']})
  await press('更换主卡')
  await press('绑定')
  await press('绑定') // This card was the main one before.
  // The two requests mirror each other: the second binds the card that the first replaced, and
  // replaces the card that the first bound.
  const [first, second] = sent('*/replace/main').map(({body}) => body as {cardNo: string; oldCardNo: string})
  expect([second!.cardNo, second!.oldCardNo]).toEqual([first!.oldCardNo, first!.cardNo])
})

test('after a change of the main card, the centre shows the new one', async () => {
  const {sent, shown} = await open({selectedMerchant: 31}, {also: ['ChangeMainCard']})
  await press('更换主卡')
  const bind = screen.getByText('绑定')
  // Both presses happen within one change, before the page can respond to the first, and still
  // only one request may go out.
  await change(() => {
    fireEvent.press(bind)
    fireEvent.press(bind)
  })
  expect(sent('*/replace/main')).toHaveLength(1)
  expect(isShown('换绑成功')).toBe(true)
  await pass(3000)
  expect(shown().name).toBe('MemberCenter')
  expect(isShown('SG20190412')).toBe(true)
})
