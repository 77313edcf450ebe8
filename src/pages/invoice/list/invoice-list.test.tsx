/*
 * Tests both forms of the `InvoiceList` page: the sheet that chooses a title, which opens when
 * `from` is given, and the page that manages titles. For the checkout, the result is read from
 * `preOrderCommonData`; for a finished order, it is read from the requests that were sent. Tests
 * with a second phone change the sandbox data after the page has opened, so that the titles on the
 * screen are out of date when the press comes.
 */
import {screen, within} from '@testing-library/react-native'
import type {CheckoutCommonData} from '@/services/checkout'
import {getCommonData, refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'
import type {User} from '../../../../sandbox/records/users'

const as = mobiles.shopper
/**
 * Longer than the 250 ms that the sheet waits before it goes back, so the page stack is final
 * after this time.
 */
const LEAVING = 300

/**
 * `getByRole` throws unless exactly one radio is checked, so this also proves that there is a
 * single tick.
 */
const ticked = () => within(screen.getByRole('radio', {checked: true}))

describe('the sheet for a shop of the checkout', () => {
  // The checkout data has to be in place before the page opens, because the sheet updates it as
  // soon as the titles have loaded. The shop is 301 throughout; entries for 302 and 303 stand for
  // other shops.
  const open = (selectedInvoices?: CheckoutCommonData['selectedInvoices'], selectedInvoiceId?: string) =>
    openPage(
      'InvoiceList',
      {from: 'preorder', shopId: 301, selectedInvoiceId},
      {as, over: ['PreOrder'], before: () => refresh('preOrderCommonData', {selectedAddress: null, selectedInvoices})},
    )
  const chosen = () => getCommonData().preOrderCommonData

  test('gives the checkout the ticked title, which is the default one at first', async () => {
    const {stack} = await open({302: {id: 601}})
    expect(ticked().getByText(/林小满/)).toBeOnTheScreen()
    // Shop 301 had no entry, so it gets the default title 601 without a press. `selectedAddress`
    // shows that the rest of the checkout data is kept.
    expect(chosen()).toMatchObject({selectedAddress: null, selectedInvoices: {301: {id: 601}}})

    await press(/望潮/)
    await pass(LEAVING)
    expect(stack()).toEqual(['Main', 'PreOrder'])
    expect(chosen()).toMatchObject({
      selectedInvoices: {301: {id: 602, taxpayerCode: '91310115MA1K4X7Q2T'}, 302: {id: 601}},
    })
  })

  test('ticks the title that it is opened with, until the buyer wants no invoice', async () => {
    // The id is text here, while the stored ids are numbers, and title 602 must be found all the
    // same.
    await open(undefined, '602')
    expect(ticked().getByText(/望潮/)).toBeOnTheScreen()
    expect(chosen()).toMatchObject({selectedInvoices: {301: {id: 602}}})
    await press('不开发票')
    // An empty object records the wish for no invoice. A missing entry would be filled with the
    // default title, as in the test above.
    expect(chosen()).toHaveProperty('selectedInvoices', {301: {}})
  })

  test('keeps “no invoice”, updates the titles of other shops, and removes deleted ones', async () => {
    // One entry for each case: 301 wants no invoice, 302 has an outdated tax number, and 303
    // refers to a title that isn't in the list. The first stays, the second is refreshed and the
    // third is dropped.
    await open({301: {}, 302: {id: 602, taxpayerCode: 'WRONG'}, 303: {id: 7}})
    expect(ticked().getByText('不开发票')).toBeOnTheScreen()
    expect(chosen()?.selectedInvoices).toEqual({
      301: {},
      302: expect.objectContaining({id: 602, taxpayerCode: '91310115MA1K4X7Q2T'}),
    })
  })
})

const ORDER = /^维生素C咀嚼片（甜橙味） 100片 等4件$/

test('an invoice for a finished order is requested after a question, and the sheet stays open after a failure', async () => {
  const {sandbox, sent, stack} = await openPage(
    'InvoiceList',
    {from: 'order', orderId: 701700, shopId: 301},
    {as, over: ['Orders']},
  )
  await sandbox.trouble('*/supplemental-invoice', {does: 'fail', times: 1})
  // The page stack expected after each try. The first request fails and leaves the sheet open; the
  // second succeeds and closes it.
  for (const open of [
    ['Main', 'Orders', 'InvoiceList'],
    ['Main', 'Orders'],
  ]) {
    expect(screen.getByText(ORDER)).toBeOnTheScreen()
    await press(/林小满/)
    expect(screen.getByText('当前选择的发票抬头: 林小满')).toBeOnTheScreen()
    expect(screen.getByText(ORDER)).toBeOnTheScreen()
    await press('确定')
    await pass(LEAVING)
    expect(stack()).toEqual(open)
  }
  expect(sent('*/supplemental-invoice')[1]).toMatchObject({body: {tradeOrderId: 701700, invoice: {id: 601}}})
  // A title chosen for a finished order must not end up in the checkout.
  expect(getCommonData().preOrderCommonData).toBeUndefined()
})

test('the sheet closes if an invoice was requested although the answer was lost', async () => {
  const {sandbox, stack} = await openPage('InvoiceList', {from: 'order', orderId: 701700}, {as, over: ['Orders']})
  // The request arrives but its answer is lost. One confirmation must be enough to close the
  // sheet, without an error that makes the buyer ask again.
  await sandbox.trouble('*/supplemental-invoice', {does: 'lose-answer', times: 1})
  await press(/林小满/)
  await press('确定')
  await pass(LEAVING)
  expect(stack()).toEqual(['Main', 'Orders'])
})

describe('a title that another phone has changed', () => {
  type Title = User['invoiceTitles'][0]
  const taxpayerCode = '91310115MA1K4X7Q'
  // `change` returns a list so that one helper can do both jobs: `[title]` replaces title 602, and
  // `[]` makes `flatMap` drop it. Other titles pass through as they are.
  const update = async ({getData, setData}: Sandbox, change: (title: Title) => Title[]) => {
    const {invoiceTitles} = (await getData()).users[90001]!
    await setData({
      users: {90001: {invoiceTitles: invoiceTitles.flatMap((one) => (one.id === 602 ? change(one) : one))}},
    })
  }
  const correct = (title: Title) => [{...title, taxpayerCode}]

  test('keeps the new tax number when it becomes the default', async () => {
    const {sandbox} = await openPage('InvoiceList', {}, {as})
    // The list on the screen still has the old tax number. Saving that copy as the default would
    // undo the correction.
    await update(sandbox, correct)
    await press('设为默认发票')
    const [, title] = (await sandbox.getData()).users[90001]!.invoiceTitles
    expect(title).toMatchObject({id: 602, taxpayerCode, isDefault: true})
  })

  test('is on an invoice as it is now, and on none if it was deleted', async () => {
    const {sandbox, sent} = await openPage('InvoiceList', {from: 'order', orderId: 701700}, {as, over: ['Orders']})
    await update(sandbox, correct)
    // The failure keeps the sheet open, so the same sheet can be used again once the title is
    // deleted.
    await sandbox.trouble('*/supplemental-invoice', {does: 'fail', times: 1})
    await press(/望潮/)
    await press('确定')
    expect(sent('*/supplemental-invoice')).toMatchObject([{body: {invoice: {id: 602, taxpayerCode}}}])

    await update(sandbox, () => [])
    await press(/望潮/)
    await press('确定')
    expect(screen.getByText('所选发票抬头已删除，请重新选择')).toBeOnTheScreen()
    expect(screen.queryByText(/望潮/)).toBeNull()
    // Still the one request from before: a deleted title brings a message and a fresh list, but no
    // second request.
    expect(sent('*/supplemental-invoice')).toHaveLength(1)
  })
})

test('titles are edited, made default and deleted', async () => {
  const {shown} = await openPage('InvoiceList', {}, {as})
  await press(screen.getAllByText('编辑')[1]!)
  expect(shown()).toMatchObject({name: 'InvoiceCreate', params: {id: 602}})
  await change(NavigationService.goBack)
  await press('设为默认发票')
  // The pattern matches both labels, because one contains the other. Their order shows that the
  // default has moved from the first card to the second.
  expect(screen.getAllByText(/默认发票/).map(({props}) => props.children)).toEqual(['设为默认发票', '默认发票'])
  await press(screen.getAllByText('删除')[0]!)
  // The exact name matches the question about deleting. On the card, the name is part of a longer
  // text.
  expect(screen.getByText('林小满')).toBeOnTheScreen()
  await press('删除')
  expect(screen.queryByText(/林小满/)).toBeNull()
  expect(screen.getByText(/望潮/)).toBeOnTheScreen()
})
