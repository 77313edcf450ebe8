/*
 * Tests how an old card becomes the main one, with a store in between if there is no main card
 * yet. The later tests lose answers on purpose, to check that the change is sent once and that the
 * cards don't move.
 */
import {screen} from '@testing-library/react-native'
import {refresh} from '@/services/common-data'
import {mobiles, openPage, pass, press} from '@/testing/open-page'

test('without a main card, an old card is bound at a store, and Back skips the pages that have led there', async () => {
  const {sent, shown, stack} = await openPage(
    'ChangeMainCard',
    {selectedMerchant: 32},
    {as: mobiles.shopper, over: [['MemberCenter', {selectedMerchant: 32}]], also: ['MemberChooseRegisterShop']},
  )
  await press('绑定')
  // With no main card to replace, the press must lead to the store's page and send nothing yet.
  expect(sent('*/replace/main')).toEqual([])
  await press(screen.getAllByRole('radio')[0]!)
  await press('确认开通')
  await press('绑定')
  expect(sent('*/receive/card').map(({body}) => body)).toMatchObject([{merchantId: 32, cardNo: 'SG20210708'}])
  // Lets the toast's 3 seconds pass, after which the page is left.
  await pass(3000)
  expect(shown()).toMatchObject({name: 'MemberCenter', params: {selectedMerchant: 32}})
  // Neither the page for changing the card nor the store's page may remain in the stack.
  expect(stack()).toEqual(['Main', 'MemberCenter'])
})

test('without a merchant, the page shows the cards of the area’s merchant', async () => {
  // The route names no merchant, so the page has to take number 31 from the common data.
  await openPage('ChangeMainCard', {}, {as: mobiles.shopper, before: () => refresh('merchantInfo', {merchantId: 31})})
  // The pattern fits the button and the label of the bound card alike, so it finds one text per
  // card.
  expect(screen.getAllByText(/绑定$/)).toHaveLength(2)
})

test('making a card the main one is sent only once, even if the answer is lost', async () => {
  const {sandbox, sent, shown} = await openPage(
    'ChangeMainCard',
    {selectedMerchant: 31},
    {as: mobiles.shopper, over: ['MemberCardList']},
  )
  // Although the answer is lost, the page must go on as after a success: no error, then back after
  // 3 seconds.
  await sandbox.trouble('*/replace/main', {does: 'lose-answer', times: 1})
  await press('绑定')
  expect(screen.queryByText('请求响应异常')).toBeNull()
  await pass(3000)
  expect(shown().name).toBe('MemberCardList')
  expect(sent('*/replace/main')).toHaveLength(1)
})

test('cards keep their places if nobody knows at first that another one has become the main card', async () => {
  const {sandbox, sent} = await openPage('ChangeMainCard', {selectedMerchant: 31}, {as: mobiles.shopper})
  // Reads the card numbers in the order in which they are drawn: at least eight digits, with or
  // without SG in front.
  const getNumbers = () => screen.getAllByText(/^(SG)?\d{8,}$/).map(({children}) => children[0])
  const numbers = getNumbers()
  expect(numbers).toHaveLength(2)
  await sandbox.trouble('*/replace/main', {does: 'lose-answer', times: 1})
  // A second trouble, on the card info, is set before the press, so the page gets neither this
  // answer nor that of the change.
  await sandbox.trouble('*/bind/cardInfo', {does: 'fail', times: 1})
  await press('绑定')
  expect(sent('*/replace/main')).toHaveLength(1)
  // The second card is now the bound one but still comes second, as the same order of numbers
  // confirms below.
  expect(screen.getAllByText(/绑定$/).map(({children}) => children[0])).toEqual(['绑定', '当前绑定'])
  expect(getNumbers()).toEqual(numbers)
})
