import {screen} from '@testing-library/react-native'
import {mobiles, openPage, pass, press} from '@/testing/open-page'

test('where the user has only an old card, it is bound by way of a store', async () => {
  const {sent, shown} = await openPage(
    'ChangeMainCard',
    {selectedMerchant: 32},
    {as: mobiles.shopper, also: ['MemberChooseRegisterShop']},
  )
  await press('绑定')
  expect(sent('*/replace/main')).toEqual([])
  await press(screen.getAllByRole('radio')[0]!)
  await press('确认开通')
  await press('绑定')
  expect(sent('*/receive/card').map(({body}) => body)).toMatchObject([{merchantId: 32, cardNo: 'SG20210708'}])
  await pass(3000)
  expect(shown()).toMatchObject({name: 'MemberCenter', params: {selectedMerchant: 32}})
})

test('a card becomes the main one once, also if the answer is lost', async () => {
  const {sandbox, sent, shown} = await openPage(
    'ChangeMainCard',
    {selectedMerchant: 31},
    {as: mobiles.shopper, over: ['MemberCardList']},
  )
  await sandbox.trouble('*/replace/main', {does: 'lose-answer', times: 1})
  await press('绑定')
  await pass(3000)
  expect(shown().name).toBe('MemberCardList')
  expect(sent('*/replace/main')).toHaveLength(1)
})
