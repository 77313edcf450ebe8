/*
 * Runs the store search page against the sandbox and checks both what the user sees and which
 * search requests go out. The tests cover a card opened at a store found by name, the merchant
 * that is searched when a gift is involved, and a position that arrives after typing. The waits of
 * 500 ms let a typed name turn into a request.
 */
import {screen} from '@testing-library/react-native'
import {refresh} from '@/services/common-data'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'

const SEARCH = '*/moreShop'

test('a card can be opened at a store that was found by its name, and Back skips both choices', async () => {
  const {sent, shown, stack} = await openPage(
    'MemberChooseRegisterShop',
    {merchantId: 32},
    {as: mobiles.employee, over: ['About', 'MemberChooseRegisterStore']},
  )
  // The spaces around the name must not reach the request body.
  await fill('请输入店铺名称', ' 听涛 ')
  await pass(500)
  expect(sent(SEARCH).map(({body}) => body)).toMatchObject([
    {merchantId: 32, name: '', pageNo: 1, pageSize: 20},
    {merchantId: 32, name: '听涛', pageNo: 1, pageSize: 20},
  ])
  await press(screen.getByRole('radio'))
  expect(screen.getByRole('radio')).toBeChecked()
  // This search finds nothing, yet the chosen store must stay named on the page and can still be
  // confirmed.
  await fill('请输入店铺名称', '没有这家店')
  await pass(500)
  expect(screen.queryByRole('radio')).toBeNull()
  expect(screen.getByText(/^已选.*听涛/)).toBeVisible()
  await press('确认开通')
  await pass(3000)
  expect(shown()).toMatchObject({name: 'MemberCenter', params: {selectedMerchant: 32}})
  expect(stack()).toEqual(['Main', 'About', 'MemberCenter'])
})

test('with a gift, the search finds only stores of the gift’s merchant', async () => {
  const params = {merchantId: 32, ApplyCardOfGiftCampaignId: 825, merchantIdByCard: 31}
  const {sent} = await openPage('MemberChooseRegisterShop', params, {as: mobiles.shopper})
  expect(sent(SEARCH).map(({body}) => body)).toMatchObject([{merchantId: 31}])
})

test('a name that was typed stays when the phone is located later', async () => {
  const {sent} = await openPage('MemberChooseRegisterShop', {merchantId: 32}, {as: mobiles.employee})
  await fill('请输入店铺名称', '听涛')
  await pass(500)
  await change(() => refresh('changedPosition', {latitude: 39.9, longitude: 116.4}))
  expect(screen.getByPlaceholderText('请输入店铺名称').props.value).toBe('听涛')
  expect(sent(SEARCH).at(-1)!.body).toMatchObject({name: '听涛', location: {lat: 39.9, lon: 116.4}, pageNo: 1})
  // One request came on opening, one for the typed name and one for the new position.
  expect(sent(SEARCH)).toHaveLength(3)
})
