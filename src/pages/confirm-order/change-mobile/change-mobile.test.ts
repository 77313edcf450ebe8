/*
 * Checks the page for the presale phone number through its visible texts: bad numbers keep the
 * buyer on the page, and a good one is cleaned, saved and closes it. Each test fills the checkout
 * draft before the page opens.
 */
import {screen} from '@testing-library/react-native'
import {getCommonData, refresh} from '@/services/common-data'
import {fill, mobiles, openPage, press} from '@/testing/open-page'

const as = mobiles.shopper
const beginCheckout = () => refresh('preOrderCommonData', {pickupMobile: '19900009999'})

// Three blanks count as no number at all, while 12900001234 has eleven digits but a wrong
// beginning, so the hints differ.
test.each([
  {typed: '   ', hint: '请输入手机号'},
  {typed: '12900001234', hint: '手机号格式不正确'},
])('"$typed" is refused as a phone number', async ({typed, hint}) => {
  const {shown} = await openPage('ChangeMobile', undefined, {as, before: beginCheckout})
  await fill('请输入手机号', typed)
  await press('确定')
  expect(screen.getByText(hint)).toBeTruthy()
  expect(shown().name).toBe('ChangeMobile')
})

test('a pasted number is saved without blanks and country code, and the other choices stay', async () => {
  const {shown} = await openPage(
    'ChangeMobile',
    {presaleMobile: '19900006666'}, // A link can't name the number.
    {
      as,
      over: ['About'],
      // The draft's number must win over the 19900006666 in the page's parameters, and
      // `pickupMobile` is there to show that saving leaves it alone.
      before: () => refresh('preOrderCommonData', {pickupMobile: '19900009999', presaleMobile: '19900005678'}),
    },
  )
  expect(screen.getByDisplayValue('19900005678')).toBeVisible()
  await fill('请输入手机号', '+86 199 0000 1234')
  await press('确定')
  expect(getCommonData().preOrderCommonData).toEqual({pickupMobile: '19900009999', presaleMobile: '19900001234'})
  expect(shown().name).toBe('About')
})
