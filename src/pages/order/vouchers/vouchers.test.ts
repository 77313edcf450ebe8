/*
 * Runs the voucher page against the sandbox backend: adding a bought gift card to the account,
 * numbering across order lines, and an order without codes.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, press} from '@/testing/open-page'
import {formatDate} from '@/utils/date'

test('a purchased gift card can be added to the buyer’s account, and nobody gives its code away then', async () => {
  const {sandbox} = await openPage('Vouchers', {orderId: 701600}, {as: mobiles.shopper, also: ['ShoppingCard']})
  expect(screen.getByText('券码2')).toBeVisible()
  // Only gift cards that came from an order line have an `orderLineId`, so other cards are left
  // out.
  const cards = Object.values((await sandbox.getData()).giftCards).filter(({orderLineId}) => orderLineId)
  expect(cards).toHaveLength(2)
  expect(screen.getByText(cards[1]!.code)).toBeVisible()
  // Both cards show the same expiry date, hence two matches.
  expect(screen.getAllByText(formatDate(cards[1]!.endAt))).toHaveLength(2)

  // Index 1 is the second card, the one whose number is expected below.
  await press(screen.getAllByText('绑定到我的账户')[1]!)
  await press('绑定')
  await press('确定')
  expect(screen.getByText(`卡号 ${cards[1]!.number}`)).toBeVisible()
  await change(NavigationService.goBack)
  expect(screen.getAllByText('绑定到我的账户')).toHaveLength(1)
  // Both copy buttons belong to the one card that is still unused: one for its code, one for its
  // secret. Used vouchers have none.
  expect(screen.getAllByLabelText(/^复制/)).toHaveLength(2)
  expect(screen.getByText('已使用券码')).toBeVisible()
})

test('the codes of several order lines are numbered in one list, and only gift cards can be added', async () => {
  await openPage(
    'Vouchers',
    {orderId: 701600},
    {
      as: mobiles.shopper,
      async before(sandbox) {
        // The second line is a copy of the first with its own id and another product, so its
        // vouchers must continue the numbering at 3.
        const [line] = (await sandbox.getData()).orders[701600]!.lines
        await sandbox.setData({orders: {701600: {lines: [line, {...line, id: 5, shopSkuId: 115011}]}}})
      },
    },
  )
  expect(screen.getByText('券码3')).toBeVisible()
  expect(screen.getAllByText('到店血糖血脂检测 单次')).toHaveLength(2)
  expect(screen.getByText('7100000500')).toBeVisible()
  // These two belong to the gift cards of the first line. The service codes of the second add
  // none.
  expect(screen.getAllByText('绑定到我的账户')).toHaveLength(2)
})

test('an order without codes says so', async () => {
  await openPage('Vouchers', {orderId: 701000}, {as: mobiles.shopper})
  expect(screen.getByText('没有可使用的券码...')).toBeVisible()
})
