/*
 * Tests the cart's footer through whole pages: each test fills the sandbox with a cart, opens the
 * page, presses the checkout button and looks at the texts and the page that follow. The cases
 * cover purchase limits, prescription medicine, the loss of the medical insurance and the amounts
 * in the bar. `open` and `submit` do the common steps for a shopper, while tests with other people
 * or another start open their page themselves.
 */
import {screen} from '@testing-library/react-native'
import {finishLogin} from '@/services/login'
import {NavigationService} from '@/services/navigation'
import {openForCustomer} from '@/testing/buying'
import {change, mobiles, openPage, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'
import {textsOnScreen} from '@/testing/texts'

type Sku = [shopSkuId: number, quantity?: number]

const open = (skus: Sku[], user: object = {}) =>
  openPage(
    'Cart',
    {},
    {
      as: mobiles.shopper,
      before(sandbox) {
        // Lines get the ids 1, 2 and so on in the order given, with one piece unless the test says
        // otherwise.
        const ticked = skus.map(([shopSkuId, skuQty = 1], index) => ({id: index + 1, shopSkuId, skuQty}))
        // The unticked line must never count: an order that contained it would fail the tests that
        // compare the goods.
        const cart = [...ticked, {id: 99, shopSkuId: 301021, skuQty: 1, isSelected: false}]
        const products = {103: {qualityLimitFlag: 'RED'}, 802: {quota: 5}} as const
        // `user` is spread last, so a test that passes its own `cart` replaces this one, including
        // the unticked line.
        return sandbox.setData({products, users: {90001: {cart, ...user}}})
      },
    },
  )
/**
 * Matches only the beginning, because the button's text also holds the number of pieces.
 */
const submit = () => press(/^去结算/)

const PLAIN: Sku = [301051, 2]
const MEDICINE: Sku = [308021]
const MEDICINE_ELSEWHERE: Sku = [108021]

// `leadsTo` is the page after the dialog is confirmed. Only the warning lets the buyer go on to
// the order; the refusals leave them in the cart.
test.each<{why: string; skus: Sku[]; says: string; leadsTo: string}>([
  {why: 'more pieces than allowed', skus: [[101021, 6]], says: '该药品每人每天限购5件。', leadsTo: 'Cart'},
  {
    why: 'more prescription medicine than allowed',
    skus: [[308021, 6]],
    says: '该药品每人每天限购5件。',
    leadsTo: 'Cart',
  },
  {why: 'a suspicious purchase', skus: [[101031]], says: '存在购药异常情况，暂不可购买。', leadsTo: 'Cart'},
  {
    why: 'a product that needs a warning',
    skus: [[101071]],
    says: '您今天该商品已多次购买，请关注该风险谨慎购买。',
    leadsTo: 'PreOrder',
  },
  {
    why: 'medicine from two stores',
    skus: [MEDICINE, MEDICINE_ELSEWHERE],
    says: '暂不支持跨门店问诊购药',
    leadsTo: 'Cart',
  },
])('the checkout button with $why says "$says" and leads to $leadsTo', async ({skus, says, leadsTo}) => {
  const {shown} = await open(skus)
  await submit()
  expect(screen.getByText(says)).toBeTruthy()
  // The dialog must come before any change of page.
  expect(shown().name).toBe('Cart')
  await press('确定')
  expect(shown().name).toBe(leadsTo)
})

// The medicine comes from two stores on purpose: the name is checked before the stores are, so the
// buyer isn't told about the stores yet.
test('a buyer of prescription medicine must first prove their name', async () => {
  const {shown} = await open([MEDICINE, MEDICINE_ELSEWHERE], {certifiedPeople: []})
  await submit()
  await press('去实名')
  expect(shown().name).toBe('CreateCertification')
})

/**
 * `shopSku` is compared as a string, so the order of the goods and of their fields matters. The
 * plain goods stand first here although the test puts them second into the cart.
 */
const consultation = {
  shopSku: JSON.stringify([
    {shopSkuId: 301051, purchaseQty: 2, generalCode: 'SG1051', isOTC: false},
    {shopSkuId: 308021, purchaseQty: 1, generalCode: 'SG8021', isOTC: true},
  ]),
  type: 'normal',
  alfrom: 'Cart',
}

// Without a patient, the buyer first has to add one, and the consultation's params travel along
// inside those of that page.
test.each([
  {who: 'one patient', user: {}, name: 'ConsultationInfo', params: consultation},
  {
    who: 'no patient',
    user: {patients: []},
    name: 'PatientEdit',
    params: {type: 'add', params: consultation},
  },
])('a buyer with $who goes from prescription medicine to $name', async ({user, name, params}) => {
  const {shown} = await open([MEDICINE, PLAIN], user)
  await submit()
  // Cancelling must close the dialog in such a way that the next press of the button can open it
  // again.
  await press('取消')
  expect(screen.queryByText('处方药购买流程和安全说明')).toBeNull()
  await submit()
  await press('我已知晓风险')
  expect(shown()).toMatchObject({name, params})
  // The cart is still there beneath the new page, so the dialog must be gone when the buyer comes
  // back.
  await change(NavigationService.goBack)
  expect(shown().name).toBe('Cart')
  expect(screen.queryByText('我已知晓风险')).toBeNull()
})

test('a gift isn’t ordered with a prescription medicine, and the buyer reads so', async () => {
  const cart = [{shopSkuId: 308021}, {shopSkuId: 307021}, {shopSkuId: 315031, rewardOf: 813}]
  const {shown} = await open([], {cart: cart.map((line, id) => ({id: id + 1, skuQty: 1, ...line}))})
  await submit()
  expect(screen.getByText(/赠品和换购商品不随处方药下单/)).toBeOnTheScreen()
  await press('我已知晓风险')
  const {shopSku} = shown().params as typeof consultation
  // `toMatchObject` wants arrays of the same length, so the gift with `rewardOf` would make this
  // fail if it were sent along.
  expect(JSON.parse(shopSku)).toMatchObject([{shopSkuId: 307021}, {shopSkuId: 308021}])
})

const INSURED: Sku = [101051]
const INSURED_ELSEWHERE: Sku = [201051]
const LOSES_INSURANCE = '多家门店的商品一起下单，不能使用医保支付，是否继续前往结算？'

// The question comes up if there are several stores and the goods of at least one are all insured.
// In the last case there are two stores, but one mixes insured goods with others and the other has
// none insured, so nothing is lost.
test.each([
  {why: 'insured goods of one store', skus: [INSURED], isAsked: false},
  {why: 'insured goods beside those of another store', skus: [[303041], INSURED] as Sku[], isAsked: true},
  {why: 'insured goods of two stores', skus: [INSURED, INSURED_ELSEWHERE], isAsked: true},
  {why: 'a store’s goods of which only some are insured', skus: [INSURED, [101011], [303041]] as Sku[], isAsked: false},
])('with $why, the buyer is asked whether to go on without the insurance: $isAsked', async ({skus, isAsked}) => {
  const {shown} = await open(skus)
  await submit()
  expect(!!screen.queryByText(LOSES_INSURANCE)).toBe(isAsked)
  // Refusing must keep the buyer in the cart, and a second press must ask again.
  if (isAsked) {
    await press('取消')
    expect(shown().name).toBe('Cart')
    await submit()
    await press('确定')
  }
  expect(shown().name).toBe('PreOrder')
})

test('staff are not asked about the insurance, neither in their own mall nor for a customer', async () => {
  const cart = [INSURED, [303041] as Sku].map(([shopSkuId], id) => ({id: id + 1, shopSkuId, skuQty: 1}))
  // The shopper and the employee get the same goods, insured ones beside those of another store,
  // for which a shopper would be asked.
  const before: Options['before'] = ({setData}) =>
    setData({users: {90001: {cart}, 90002: {cart, customerIds: [90001]}}})
  for (const enter of [
    () => openPage('InternalPurchase', {tabIndex: 2}, {as: mobiles.employee, before}),
    () => openForCustomer('Cart', {}, {before}),
  ]) {
    const {shown} = await enter()
    await submit()
    expect(shown().name).toBe('PreOrder')
  }
})

test('whoever signs in next isn’t asked about the last person’s goods', async () => {
  const cart = [INSURED, INSURED_ELSEWHERE].map(([shopSkuId], id) => ({id: id + 1, shopSkuId, skuQty: 1}))
  const {sandbox} = await openPage('TabCart', undefined, {
    as: mobiles.shopper,
    before: ({setData}) => setData({users: {90001: {cart}}}),
  })
  await submit()
  // Makes sure that the question is open before the other person signs in. Otherwise its absence
  // at the end would prove nothing.
  expect(screen.getByText(LOSES_INSURANCE)).toBeOnTheScreen()
  await sandbox.signIn(mobiles.buyer)
  await change(finishLogin)
  await change(() => NavigationService.navigate('TabCart'))
  expect(screen.queryByText(LOSES_INSURANCE)).toBeNull()
})

test('the footer shows tax and discount only if there are any', async () => {
  await open([[305011]])
  expect(screen.queryByText(/税费预计|已优惠/)).toBeNull()
  // The discounts add up, 15.45 + 10.00 = 25.45, and 337.10 - 25.45 leaves the total of 311.65.
  await open([[405031], [303041], [103011], [109011], [109031]])
  expect(screen.getByText(/^税费预计¥/)).toBeTruthy()
  await press('已优惠¥25.45')
  const discounts = '店铺优惠 | -¥15.45 | 平台优惠 | -¥10.00'
  expect(textsOnScreen()).toContain(`商品总价 | ¥337.10 | ${discounts} | 合计(不含运费) | ¥311.65`)
})
