/*
 * Checks where the app goes after a patient's data is sent to a doctor in a browser, with
 * `links.openSite` replaced by a mock. `ask` opens the form, submits it and hands back the body of
 * the inquiry, while the mock's result, set beforehand, decides whether the doctor's page counts
 * as opened. The tests then compare the navigation stack, the address that leads back, and the
 * requests that follow a return.
 */
import {links} from '@/platform/links'
import {mobiles, openPage, press, visitOtherApp} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

// In a browser the doctor's page may refuse to show in a frame.
const openSite = jest.fn<Promise<boolean>, Parameters<NonNullable<typeof links.openSite>>>()
// `useDoctor` takes its browser path if `links.openSite` is set, so this assignment chooses the
// branch as well as catching the calls.
beforeAll(() => void (links.openSite = openSite))
beforeEach(() => void openSite.mockReset())

async function ask(options?: Options, type: 'normal' | 'internal' = 'normal') {
  const shopSku = JSON.stringify([{shopSkuId: 108021, purchaseQty: 1}])
  const page = await openPage(
    'ConsultationInfo',
    {shopSku, type},
    {as: mobiles.shopper, also: ['PrescriptionList'], ...options},
  )
  await press('高脂血症')
  await press('提交问诊')
  // The last inquiry is the one just submitted. If none was sent, reading `body` throws, and the
  // test fails here.
  return {...page, body: page.sent('/api/item/purchase/inquiries').at(-1)!.body}
}

const forCustomer: Options = {
  as: mobiles.employee,
  stored: {customerOrder: '90001'},
  // The customer of the stored order, 90001, is also among the customers of user 90002.
  before: ({setData}) => setData({users: {90002: {customerIds: [90001]}}}),
}

test.each([
  {who: 'buyers to their prescriptions', path: '/buyer/prescription-list'},
  {who: 'staff to those of their mall', type: 'internal', path: '/internal-purchase?tabIndex=1'},
  // A start of the app would end the order.
  {who: 'staff who order for a customer to no page of the app', options: forCustomer, path: '/back-to-order.html'},
] as const)(
  'the doctor’s page leads $who, and the prescriptions show in the app meanwhile',
  async ({options, type, path}) => {
    openSite.mockResolvedValue(true)
    // A row without a `type` falls back to "normal", and one without `options` signs in as the
    // shopper.
    const {body, stack} = await ask(options, type)
    expect(body).toMatchObject({backUrl: `https://mall.example.com${path}`})
    expect(stack()).toEqual(['Main', 'ConsultationInfo', 'PrescriptionList'])
    await press('返回')
    expect(stack()).toEqual(['Main', 'ConsultationInfo'])
  },
)

test('whoever comes back from the doctor at once sees their answer', async () => {
  openSite.mockResolvedValue(true)
  const {sent} = await ask()
  // Opening the page may already have asked for this list, so the test counts from here.
  const before = sent('/api/item/purchase/page').length
  await visitOtherApp()
  expect(sent('/api/item/purchase/page')).toHaveLength(before + 1)
})

test('whoever refuses to open the doctor’s page stays at the form', async () => {
  openSite.mockResolvedValue(false)
  const {stack} = await ask()
  expect(stack()).toEqual(['Main', 'ConsultationInfo'])
})

test.each([
  {who: 'an order for a customer', options: forCustomer, stays: true},
  {who: 'a buyer’s own consultation', options: {}, stays: false},
])('in a browser with one window, the app stays open for $who: $stays', async ({options, stays}) => {
  // Stands for a browser with one window. If `showInApp` is given, the page opens within the app
  // and the answer is false, so no prescription list follows. Otherwise the answer is true, and
  // the list is pushed.
  openSite.mockImplementation(async (_, __, showInApp) => {
    showInApp?.()
    return !showInApp
  })
  const {stack} = await ask(options)
  expect(stack()).toEqual(['Main', 'ConsultationInfo', stays ? 'WebPage' : 'PrescriptionList'])
})
