/*
 * Checks which buttons the header offers in each shopping mode, where the cart button leads, and
 * what the poster is given when an item is shared. The share modal is replaced by a mock, so the
 * tests read the arguments it was opened with instead of a drawn poster.
 */
import {screen} from '@testing-library/react-native'
import {useOpenShareModal} from '@/components/share'
import {mobiles, openPage, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

const openShareModal = jest.fn()
// Only the hook is replaced. The rest of the module, such as `SHARE_KIND`, stays real, because the
// code under test reads it.
jest.mock('@/components/share', () => ({...jest.requireActual('@/components/share'), useOpenShareModal: jest.fn()}))
beforeEach(() => {
  // The mock is shared by the whole file. Without this, calls from one test would count in the
  // next.
  openShareModal.mockClear()
  jest.mocked(useOpenShareModal).mockReturnValue({openShareModal, onClose: () => {}})
})

const open = (shopItemId: number, options?: Options) =>
  openPage('ItemDetail', {shopId: 301, shopItemId}, {as: mobiles.shopper, ...options})

test.each<{where: string; stored: Record<string, string>; actions: string[]}>([
  {where: 'the mall', stored: {}, actions: ['分享', '更多']},
  {where: 'the staff’s own mall', stored: {internal: 'INTERNAL'}, actions: ['更多']},
  {where: 'an order for a customer', stored: {customerOrder: '90001'}, actions: []},
])('the header in $where offers $actions', async ({stored, actions}) => {
  // The employee 90002 needs 90001 among their customers, because the last case orders for that
  // customer.
  const before: Options['before'] = ({setData}) => setData({users: {90002: {customerIds: [90001]}}})
  await open(10701, {stored, as: mobiles.employee, before})
  expect(screen.getByText('立即购买')).toBeVisible()
  // The names are filtered from a fixed list, so the result also shows which buttons are absent.
  expect(['分享', '更多'].filter((name) => screen.queryByLabelText(name))).toEqual(actions)
})

test.each<{mall: string; item: number; options: Options; cart: object}>([
  {
    mall: 'the points mall',
    item: 11001,
    options: {stored: {integralMall: 'integralMall'}},
    cart: {name: 'Cart', params: {businessType: 'O2O'}},
  },
  {
    mall: 'the staff’s own mall',
    item: 10701,
    options: {stored: {internal: 'INTERNAL'}, as: mobiles.employee},
    cart: {name: 'InternalPurchase', params: {tabIndex: 2}},
  },
])('$mall has a way to its cart in place of sharing', async ({item, options, cart}) => {
  const {shown} = await open(item, options)
  expect(screen.queryByLabelText('分享')).toBeNull()
  // Several elements may have a label that starts like this, so the first one is pressed.
  await press(screen.getAllByLabelText(/^购物车/)[0]!)
  expect(shown()).toMatchObject(cart)
})

test('sharing opens one poster with the reduced price and a code, also after a failed attempt', async () => {
  const {sandbox, sent} = await open(11101)
  // Only the first request for the code fails. That press must open nothing, and the next one must
  // work again.
  await sandbox.trouble('*/sun-code', {does: 'fail', times: 1})
  await press('分享')
  expect(openShareModal).not.toHaveBeenCalled()
  await press('分享')
  expect(sent('*/sun-code').at(-1)?.query).toMatchObject({shopItemId: '11101', shareSource: 'NORMAL_SHARE'})
  // Matching the whole list of calls also proves that the modal was opened exactly once.
  expect(openShareModal.mock.calls).toMatchObject([
    [{type: 'shop', from: 'itemDetail', shareInfo: {isSunCode: true, qrUrl: expect.stringMatching(/qr-code/)}}],
  ])
  // The prices are texts with a currency sign in front, which `slice(1)` removes before they are
  // compared as numbers.
  const {price, originalPrc} = openShareModal.mock.lastCall![0].shareInfo
  expect(Number(price.slice(1))).toBeLessThan(Number(originalPrc.slice(1)))
})

test('a prescription medicine is blurred on its poster too', async () => {
  await open(10801)
  await press('分享')
  expect(openShareModal.mock.lastCall![0].shareInfo.image).toContain('image/blur,')
})
