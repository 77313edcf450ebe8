/** @jest-environment node */
import {mobiles} from './sample/accounts'
import {visitor} from './visitor'

const whoAmI = 'GET /api/user/web/current-user'
const countCart = 'POST /api/trade/cart/count'

test('a new number gets an empty account at its first login, and the same account later', async () => {
  const ask = visitor()
  // The token stands for the phone number itself, so 'no number' is refused while eleven digits
  // open an account.
  const signIn = (token: string) => ask('POST /api/user/web/login/login-by-local-number', {token})
  expect(await signIn('no number')).toMatchObject({success: false})
  // The refused login has left no session, hence the 401.
  expect(await ask('POST /api/privacy/agreeAgreement', {version: 1})).toMatchObject({status: 401})

  // This has to come before the first login, because `createdAt` is taken from the sandbox's
  // clock. The difference of 3,600,000 ms is then 1 hour, and `toBeCloseTo` leaves 18 seconds for
  // the test's own running time.
  await ask('POST /sandbox/clock', {seconds: 3600})
  await signIn('19900009999')
  const {data: made} = await ask(whoAmI)
  expect(made).toMatchObject({mobile: '19900009999', hasAgreeAgreement: false, passwordExist: false})
  expect((made.createdAt - Date.now()) / 3_600_000).toBeCloseTo(1)
  expect(await ask(countCart)).toMatchObject({data: 0})
  await ask('POST /api/privacy/agreeAgreement', {version: 1})
  await ask('POST /api/trade/cart/batch-add-v1', [{shopSkuId: 101011, skuQty: 1}])

  await ask('POST /api/user/web/login/logout')
  // The account was made without a password, so signing in with one must fail.
  expect(
    await ask('POST /api/user/web/login/buyer/identify', {identify: '19900009999', password: 'none'}),
  ).toMatchObject({
    success: false,
  })
  // The same visitor with another number sees an empty cart, which shows that carts belong to
  // accounts and not to the session.
  await signIn('19900008888')
  expect(await ask(countCart)).toMatchObject({data: 0})
  await signIn('19900009999')
  expect(await ask(whoAmI)).toMatchObject({data: {id: made.id, hasAgreeAgreement: true}})
  expect(await ask(countCart)).toMatchObject({data: 1})
})

describe('ordering for a customer', () => {
  const forShopper = {'Sale-Channel': 'REPLACE', 'User-Id-Replace': '90001'}

  test("staff fill the customer's cart, but stay signed in as themselves", async () => {
    const ask = visitor()
    await ask('POST /sandbox/sign-in', {mobile: mobiles.employee})
    // Staff may act only for customers listed in their `customerIds`.
    await ask('POST /sandbox/data', {users: {90002: {customerIds: [90001]}}})
    await ask('POST /api/trade/cart/batch-add-v1', [{shopSkuId: 101011, skuQty: 1}], forShopper)
    expect(await ask(whoAmI, undefined, forShopper)).toMatchObject({data: {id: 90002}})
    // Without the extra headers the count is that of the staff's own cart, which must have stayed
    // empty.
    expect(await ask(countCart)).toMatchObject({data: 0})
    await ask('POST /sandbox/sign-in')
    expect(await ask(countCart)).toMatchObject({data: 3})
  })

  // Each case breaks just one condition: the first lists another customer, the second lists the
  // right one but disables the employee.
  test.each([
    {why: 'the customer has given no code', staff: {customerIds: [90003]}},
    {why: 'the account is no staff', staff: {customerIds: [90001], employee: {employeeInternal: 'DISABLED'}}},
  ])('is refused when $why', async ({staff}) => {
    const ask = visitor()
    await ask('POST /sandbox/sign-in', {mobile: mobiles.employee})
    await ask('POST /sandbox/data', {users: {90002: staff}})
    // This refusal arrives with status 200, unlike the 401 for a missing login, so `success` has
    // to be checked too.
    expect(await ask(countCart, {}, forShopper)).toMatchObject({status: 200, success: false})
  })
})

// Both accounts send the same header, so only the account decides. The staff's price is 80% of the
// original: 0.8 × 22.8 = 18.24.
test.each([
  {mobile: mobiles.employee, answer: {data: {data: [{salePrc: 18.24, originalPrc: 22.8}]}}},
  {mobile: mobiles.shopper, answer: {success: false}},
])('only staff get in-house prices: $mobile', async ({mobile, answer}) => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {mobile})
  const inHouse = {'Sale-Channel': 'INTERNAL'}
  expect(await ask('POST /api/item/search/front-item', {ids: [10101]}, inHouse)).toMatchObject(answer)
})
