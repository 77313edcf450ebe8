/** @jest-environment node */
import {mobiles} from '../sample/accounts'
import {visitor} from '../visitor'

test('a pop-up pauses after a user has seen it, but not for other users', async () => {
  const ask = visitor()
  const due = async () => {
    // The same question goes to the mall's home page and to those of two merchants, and the ids
    // come back in that order.
    const sites = ['site=HOME_PAGE', 'site=MERCHANT_HOME_PAGE&merchantId=31', 'site=MERCHANT_HOME_PAGE&merchantId=32']
    const answers = await Promise.all(sites.map((query) => ask(`GET /api/basic/play-up/get?${query}`)))
    return answers.flatMap(({data}) => data.map(({id}: {id: number}) => id))
  }
  await ask('POST /sandbox/sign-in')
  expect(await due()).toEqual([751, 752])
  // Fetching a pop-up doesn't count as seeing it. Only this request starts its pause.
  for (const id of [751, 752]) await ask(`GET /api/basic/play-up/count?id=${id}`)
  expect(await due()).toEqual([])
  await ask('POST /sandbox/clock', {seconds: 24 * 60 * 60})
  // Exactly one day is enough for 751, while 752 stays away.
  expect(await due()).toEqual([751])
  await ask('POST /sandbox/sign-in', {mobile: mobiles.employee})
  expect(await due()).toEqual([751, 752])
})

// Merchant 99 has no words of its own and falls back on the mall's. In the first row the owner
// type outranks the merchant.
test.each([
  {asked: {ownerType: 'PLATFORM', merchantId: 31}, word: '维生素C'},
  {asked: {merchantId: '31'}, word: '退烧药'},
  {asked: {merchantId: 99}, word: '维生素C'},
])('the search field shows $word for $asked', async ({asked, word}) => {
  const {data} = await visitor()('POST /api/item/search/hot-word', asked)
  expect(data.data[0]).toEqual({type: 'PREPOSITION', key: word})
})
