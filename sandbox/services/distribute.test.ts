/** @jest-environment node */
import {mobiles} from '../sample/accounts'
import {visitor} from '../visitor'

const DETAIL = 'GET /api/distribute/distributor/detail'
const APPLY = 'POST /api/distribute/apply/create'

/**
 * Returns the visitor's request function, already signed in. Later steps have to go through the
 * same one, because it carries the session and the sandbox data the test has changed.
 */
async function signIn(mobile: string) {
  const ask = visitor()
  await ask('POST /sandbox/sign-in', {mobile})
  return ask
}

// The name given decides the answer: 驳回 is turned down, an ordinary name is approved.
test.each([
  {realName: '林小满', status: 'ENABLED', earns: true, letter: '分销员申请已通过'},
  {realName: '驳回', status: 'DISAPPROVE', earns: false, letter: '分销员申请未通过'},
])('$realName applies, and is answered after 20 s: $status', async ({realName, status, earns, letter}) => {
  const ask = await signIn(mobiles.shopper)
  expect(await ask(APPLY, {isRepeat: false})).toMatchObject({success: false}) // The application needs a name.
  expect(await ask(APPLY, {realName, isRepeat: false, parentId: '60001'})).toMatchObject({success: true})
  // The first application is still waiting here, so a second one is refused.
  expect(await ask(APPLY, {realName, isRepeat: false})).toMatchObject({success: false})
  // One second short of the answer. Together with the single second added below, this pins the
  // wait to 20 s, neither less nor more.
  await ask('POST /sandbox/clock', {seconds: 19})
  // The parent goes in as the text '60001' and has to come back as a number.
  expect((await ask(DETAIL)).data).toMatchObject({status: 'AUDITING', parentId: 60001})
  expect((await ask(DETAIL)).data.id).toBeUndefined()

  await ask('POST /sandbox/clock', {seconds: 1})
  const {data} = await ask(DETAIL)
  // An id exists only after approval and a reason only after refusal, so the two flags are
  // opposites.
  expect([data.status, !!data.id, !!data.reason]).toEqual([status, earns, !earns])
  expect((await ask('GET /api/distribute/income/detail')).success).toBe(earns)
  expect((await ask('GET /sandbox/data')).users[90001].letters.at(-1)).toMatchObject({title: letter})

  // Same visitor, other account: the employee now sees what the shopper's application has changed.
  await ask('POST /sandbox/sign-in', {mobile: mobiles.employee})
  const {total, data: invited} = (await ask('GET /api/distribute/distributor/subordinates')).data
  // The sample holds 13 invited sellers. An approved applicant becomes the 14th, a refused one
  // isn't counted.
  expect(total).toBe(earns ? 14 : 13)
  if (earns) expect(invited[0].name).toBe('小满') // The real name is only for the mall.
})

test.each(['customer/page', 'distributor/subordinates', 'order/page', 'rank/profit', 'rank/customer'])(
  '/api/distribute/%s tells no phone numbers of others, and at most the first letter of a name in rankings and orders',
  async (path) => {
    const ask = await signIn(mobiles.employee)
    const {data} = await ask(`GET /api/distribute/${path}?pageNo=1&pageSize=100&dateType=LAST_MONTH`)
    // Rankings put their rows in rankVOPaging, next to a personalRank that shows the viewer's own
    // name and number in full. Only the rows are checked, as those may not.
    const rows = JSON.stringify((data.rankVOPaging ?? data).data)
    // At least one masked number has to be there, so an empty list can't pass the two checks
    // below.
    expect(rows).toMatch(/"1\d\d\*{4}\d{4}"/)
    expect(rows).not.toMatch(/"1\d{10}"/)
    // Finds a name of two or more characters that doesn't end in an asterisk: 小满 would be caught,
    // 小** would not.
    expect(rows).not.toMatch(/"(distributorName|nickName)":"[^"]+[^*"]"/)
  },
)

test('somebody who has never bought anything can’t apply to sell', async () => {
  const ask = await signIn('13800001111')
  expect(await ask(APPLY, {realName: '新人', isRepeat: false})).toMatchObject({
    success: false,
    message: expect.stringContaining('申请条件'),
  })
})

describe('a payout', () => {
  // Gives the employee one payout way with id 7. Its holder's name decides how the payout is
  // answered.
  async function openAccount(holderName = '周青禾') {
    const ask = await signIn(mobiles.employee)
    await ask('POST /sandbox/data', {users: {90002: {payoutWays: [{id: 7, holderName}]}}})
    return {
      ask,
      apply: (withdrawAmt: number, withdrawAddressId = 7) =>
        ask('POST /api/distribute/withdraw/apply', {withdrawAmt, withdrawAddressId}),
      balance: async () => (await ask('GET /api/distribute/assets-account/detail')).data.availableAmt,
      latest: async () => (await ask('GET /api/distribute/withdraw/page?pageNo=1&pageSize=1')).data.data[0],
    }
  }

  test.each([
    {holderName: '周青禾', status: 'SUCCESS', comesBack: false, letter: '佣金已发放'},
    {holderName: '周驳回', status: 'DISAPPROVE', comesBack: true, letter: '佣金发放失败'},
  ])('to $holderName is answered after 20 s: $status', async ({holderName, status, comesBack, letter}) => {
    const {ask, apply, balance, latest} = await openAccount(holderName)
    const all = await balance()
    expect(all).toBeGreaterThan(10)
    expect(await apply(all)).toMatchObject({success: true})
    // The money leaves the balance on application, not on approval. A refusal puts it back 20 s
    // later.
    expect([await balance(), (await latest()).status]).toEqual([0, 'TO_AUDIT'])
    await ask('POST /sandbox/clock', {seconds: 20})
    expect([await balance(), (await latest()).status]).toEqual([comesBack ? all : 0, status])
    expect((await ask('GET /sandbox/data')).users[90002].letters.at(-1)).toMatchObject({title: letter})
  })

  test('is refused above the balance, outside of the limits, and for an unknown way to pay', async () => {
    const {ask, apply, balance} = await openAccount()
    const all = await balance()
    // One yuan too much, an amount below the minimum, and way 1, though the account has only way
    // 7.
    const refused = [await apply(all + 1), await apply(9), await apply(20, 1)]
    // The limit drops after the first three answers, so it can't be the reason for those. The 51
    // is asked for when the loop starts, with the limit of 50 in force.
    await ask('POST /sandbox/data', {distribution: {withdrawLimit: 50}})
    for (const answer of [...refused, await apply(51)]) expect(answer).toMatchObject({success: false})
    expect(await balance()).toBe(all)
  })

  test('leaves a balance of 0, not a debt, if its commission is lost later', async () => {
    const {ask, balance} = await openAccount()
    // Takes away the earnings but leaves the payouts as they were.
    await ask('POST /sandbox/data', {users: {90002: {commissions: []}}})
    expect(await balance()).toBe(0)
  })
})
