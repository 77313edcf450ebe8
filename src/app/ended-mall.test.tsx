/*
 * Begins an order for a customer as an employee, takes the app off the screen and draws it again
 * with the link of the row. It then checks three things: the page that opens, that the customer's
 * id and mobile are gone from the common data, and whether a text with 已退出 is shown.
 */
import {render, screen} from '@testing-library/react-native'
import {WECHAT_APP_ID} from '@/constants/environments'
import {links} from '@/platform/links'
import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {beginCustomerOrder} from '@/services/shopping-mode'
import {change, mobiles, openPage, pass} from '@/testing/open-page'
import {App} from '.'

const getFirst = jest.spyOn(links, 'getFirst')

test.each([
  {link: 'pkzr://items/301/10701', page: 'ItemDetail', says: true},
  {link: 'pkzr://buyer/index', page: 'UserCenter', says: false},
  {link: 'pkzr://safepay/?%7B%7D', page: 'Home', says: false},
  {link: `${WECHAT_APP_ID}://pay?ret=0`, page: 'Home', says: false},
  {link: null, page: 'Home', says: false},
])('a start by $link opens $page, ends an order for a customer, and says so: $says', async ({link, page, says}) => {
  // The first opening gets no link, so the link of the row counts for the second start alone.
  getFirst.mockResolvedValue(null)
  await openPage('CustomerMarket', undefined, {as: mobiles.employee})
  await change(() => beginCustomerOrder(90001, mobiles.shopper))
  expect(getCommonData()).toMatchObject({customerId: 90001, customerMobile: mobiles.shopper})

  // Android can close the screen and leave the script running.
  screen.unmount()
  // This must come before the render, because the app asks for its first link while it starts.
  getFirst.mockResolvedValue(link)
  render(<App />)
  await pass(1000)
  expect(NavigationService.getCurrentNav()?.name).toBe(page)
  expect(getCommonData()).toMatchObject({customerId: undefined, customerMobile: undefined})
  expect(!!screen.queryByText(/已退出/)).toBe(says)
})
