/*
 * Tests the list of collected data: the number in each row, and the page that a row opens.
 */
import {screen, within} from '@testing-library/react-native'
import {refresh} from '@/services/common-data'
import {change, mobiles, openPage, press} from '@/testing/open-page'

test('each category shows the backend’s number of records, and a dash if that is unknown', async () => {
  const {shown} = await openPage(
    'PersonalInfoList',
    {},
    {
      as: mobiles.shopper,
      async before({trouble}) {
        // Favourites and cart are the two counts that stay unknown, hence the two dashes below.
        for (const unknown of ['*/page-UP-item', '*/cart/count']) await trouble(unknown, {does: 'fail'})
      },
    },
  )
  expect(screen.getAllByText('已收集-条')).toHaveLength(2)
  // 100 is the first number above the limit of 99, so the row shows '99+'.
  await change(() => refresh('cartCount', 100))
  for (const [title, count] of [
    ['会员卡号', 1],
    ['实名认证', 1],
    ['问诊人信息', 2],
    ['病史', 14],
    ['收货地址信息', 4],
    ['购物车信息', '99+'],
    ['收藏夹信息', '-'],
    ['评价信息', 5],
  ]) {
    // `^` ties the title to the start of the button's name, so a mention further on doesn't match.
    const row = within(screen.getByRole('button', {name: new RegExp(`^${title}`)}))
    expect(row.getByText(`已收集${count}条`)).toBeTruthy()
  }
  await press('问诊人信息')
  expect(shown().name).toBe('PatientList')
})
