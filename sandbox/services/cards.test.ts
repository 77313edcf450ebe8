/** @jest-environment node */
import {visitor} from '../visitor'

/**
 * All card endpoints share this prefix, so the tests name just the last part of the path.
 */
const CARD = 'POST /api/member/card'
const shanghai = {lat: 31.2, lon: 121.47, cityId: '310100', platformId: '1'}

/**
 * Each call makes a new visitor and signs in. `numbersOf` keeps the order of the answer, so the
 * tests that compare its lists also check the order of the cards.
 */
async function openAs(mobile?: string) {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {mobile})
  const numbersOf = async (path: string, body: object) =>
    (await ask(`${CARD}/${path}`, body)).data.map(({cardNo}: {cardNo: string}) => cardNo)
  return {ask, numbersOf}
}

// The two flags are independent. City 310100 has merchant 32, of which the user holds no card,
// while city 510100 lacks merchant 31, whose card the user does hold. The id '32' is a text to
// show that both forms are accepted.
test.each([
  {merchantId: 31, cityId: '310100', answer: {hasCardInfo: true, enableMerchant: true}},
  {merchantId: '32', cityId: '310100', answer: {hasCardInfo: false, enableMerchant: true}},
  {merchantId: 31, cityId: '510100', answer: {hasCardInfo: true, enableMerchant: false}},
])(
  'whether a user has a card of merchant $merchantId, and can open one in city $cityId: $answer',
  async ({merchantId, cityId, answer}) => {
    const {ask} = await openAs()
    expect((await ask(`${CARD}/hasCardInfo`, {...shanghai, merchantId, cityId})).data).toEqual(answer)
  },
)

test('a new user gives their birthday and opens a card, but no second one', async () => {
  const {ask, numbersOf} = await openAs('13800001111')
  const ofBirth = 'GET /api/user/web/sexAndBirthday'
  await ask('PUT /api/user/web/user-info', {userDetail: {gender: 2, birthday: ''}})
  expect((await ask(ofBirth)).data.alertFlag).toBe(true)
  await ask('PUT /api/user/web/sexAndBirthday', {sex: '2', birthdayStr: '1990-05-01'})
  expect((await ask(ofBirth)).data).toEqual({alertFlag: false, sex: '2', birthdayStr: '1990-05-01'})

  const opening = {merchantId: 31, shopId: 301, sellerName: '滨江路店'}
  // Only the shop differs from the next request, which succeeds: shop 303 goes with merchant 32 in
  // the test below. The refusal must also leave no card behind, or the next opening would fail as
  // a second one.
  expect(await ask(`${CARD}/receive/card`, {...opening, shopId: 303})).toMatchObject({success: false})
  expect((await ask(`${CARD}/receive/card`, opening)).data).toBe(true)
  expect(await ask(`${CARD}/receive/card`, opening)).toMatchObject({success: false})
  expect(await numbersOf('bound/cards', shanghai)).toEqual([expect.stringMatching(/^31\d{10}$/)])
  // Shanghai also has merchant 32, so one card of merchant 31 still leaves a merchant without a
  // card.
  expect((await ask(`${CARD}/hasNoMemberCardMerchant`, shanghai)).data).toEqual({hasNoMemberCardMerchant: true})
})

test('an old card can be tied to the account, or replace the tied card', async () => {
  const {ask, numbersOf} = await openAs()
  // Because a `cardNo` is given, this request ties the existing card instead of opening a new one.
  const atStore = {merchantId: 32, shopId: 303, sellerName: '旗舰店', posCode: 'POS303', cardNo: 'SG20210708'}
  expect((await ask(`${CARD}/receive/card`, atStore)).data).toBe(true)
  const change = {merchantId: 31, posCode: 'POS302', cardNo: 'SG20190412', oldCardNo: '310000900011'}
  expect((await ask(`${CARD}/replace/main`, change)).data).toBe(true)
  // The replaced card leaves the tied cards but stays known: the list for merchant 31 shows the
  // current card first and then the old one.
  expect(await numbersOf('bound/cards', shanghai)).toEqual(['SG20190412', 'SG20210708'])
  expect(await numbersOf('bind/cards', {merchantId: 31})).toEqual(['SG20190412', '310000900011'])
})
