/*
 * Opens the card list with sample cards and checks where a press leads, when points can be
 * exchanged and when the notice about an unavailable card service shows. The cards are stored
 * before the page opens, and the tests then press and compare the page on top or the visible
 * texts. Equal buttons are told apart by their place in the list, so the checks depend on the
 * order of the cards.
 */
import {screen} from '@testing-library/react-native'
import {refresh} from '@/services/common-data'
import {keepCard} from '@/services/member-card'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'

const cards = [
  {merchantId: 31, cardNo: '310000900011', shopId: 301, openedAt: 0},
  {merchantId: 32, cardNo: '320000000007', shopId: 303, openedAt: 0},
]
const open = (params: object) =>
  openPage('MemberCardList', params, {
    as: mobiles.shopper,
    before: (sandbox) => sandbox.setData({users: {90001: {cards}}}),
  })

test('a press on a card opens the member centre', async () => {
  const {shown} = await open({enableMerchant: true, pointTypeId: 1, ownerId: 5})
  expect(screen.queryByText(/暂不支持会员卡服务/)).toBeNull()
  await press(screen.getAllByText('积分及明细')[1]!)
  expect(shown()).toMatchObject({
    name: 'MemberCenter',
    params: {selectedMerchant: 32, pointTypeId: 1, ownerId: 5},
  })
})

test('if a merchant has two cards, the one that was pressed shows, also above the member centre of the other', async () => {
  const second = {...cards[0]!, cardNo: '310000900022'}
  await openPage(
    'MemberCardList',
    {enableMerchant: true},
    {
      as: mobiles.shopper,
      also: ['MemberCenter'],
      over: [['MemberCenter', {selectedMerchant: 31}]],
      // Both cards belong to merchant 31, so the merchant's id can't tell them apart and the press
      // has to pass on the card itself.
      before: (sandbox) => sandbox.setData({users: {90001: {cards: [cards[0]!, second]}}}),
    },
  )
  await press(screen.getAllByText('积分及明细')[1]!)
  expect(screen.getByText(second.cardNo)).toBeVisible()
  expect(screen.queryByText(cards[0]!.cardNo)).toBeNull()
})

test('points are exchanged at the card’s own merchant, if that merchant offers it', async () => {
  const {shown} = await open({from: 'healthyBeansList', pointTypeId: 1})
  const [first, second] = screen.getAllByRole('radio')
  await press(second!)
  expect(screen.queryByText('该区域暂未启用健康豆兑换规则！')).toBeTruthy()
  expect(shown().name).toBe('MemberCardList')
  await press(first!)
  // useExchange keeps the mark on screen for 100 ms before it navigates, so the new page can't be
  // expected earlier.
  await pass(100)
  expect(shown()).toMatchObject({name: 'HealthyBeansExchange', params: {cardNo: cards[0]!.cardNo, merchantId: 31}})
})

test('the page says that there are no cards only if the merchant is known to offer none', async () => {
  const isTold = () => screen.queryAllByText(/暂不支持会员卡服务/).length > 0
  await open({})
  expect(isTold()).toBe(false)
  // The page looks the offer up under the area's merchant, so merchant 31 has to be known before
  // its stored entry counts.
  await refresh('merchantInfo', {merchantId: 31})
  await change(() => keepCard(31, {hasCardInfo: true, enableMerchant: false}))
  expect(isTold()).toBe(true)
})
