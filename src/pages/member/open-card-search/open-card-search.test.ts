import {screen} from '@testing-library/react-native'
import {fill, mobiles, openPage, pass, press} from '@/testing/open-page'

const SEARCH = '*/moreShop'

test('a card can be opened at a store that was found by its name', async () => {
  const {sent, shown} = await openPage('MemberChooseRegisterShop', {merchantId: 32}, {as: mobiles.employee})
  await fill('请输入店铺名称', ' 听涛 ')
  await pass(500)
  expect(sent(SEARCH).map(({body}) => body)).toMatchObject([
    {merchantId: 32, name: '', pageNo: 1, pageSize: 20},
    {merchantId: 32, name: '听涛', pageNo: 1, pageSize: 20},
  ])
  await press(screen.getByRole('radio'))
  expect(screen.getByRole('radio')).toBeChecked()
  await fill('请输入店铺名称', '没有这家店')
  await pass(500)
  expect(screen.queryByRole('radio')).toBeNull()
  expect(screen.getByText(/^已选.*听涛/)).toBeVisible()
  await press('确认开通')
  await pass(3000)
  expect(shown()).toMatchObject({name: 'MemberCenter', params: {selectedMerchant: 32}})
})

test('with a gift, the search finds only stores of the gift’s merchant', async () => {
  const params = {merchantId: 32, ApplyCardOfGiftCampaignId: 825, merchantIdByCard: 31}
  const {sent} = await openPage('MemberChooseRegisterShop', params, {as: mobiles.shopper})
  expect(sent(SEARCH).map(({body}) => body)).toMatchObject([{merchantId: 31}])
})
