/*
 * Tests the notice with and without a phone number, and that the page below it is gone after a
 * moment.
 */
import {screen} from '@testing-library/react-native'
import * as environments from '@/constants/environments'
import {openPage, pass} from '@/testing/open-page'

// Spreads the real values into a plain object, so that a test can replace CONTACT_PHONE on it.
jest.mock('@/constants/environments', () => ({__esModule: true, ...jest.requireActual('@/constants/environments')}))

test('the notice shows the service’s phone number, and has no back button', async () => {
  const {stack} = await openPage('Upgrade', {}, {over: ['Orders']})
  expect(screen.getByText('客服电话：400-555-0100')).toBeTruthy()
  // The page removes the other routes on a timer of 100 ms.
  await pass(100)
  expect(stack()).toEqual(['Upgrade'])
})

test('without a service number the notice shows none', async () => {
  const setting = jest.replaceProperty(environments, 'CONTACT_PHONE', '')
  await openPage('Upgrade')
  expect(screen.getByText('重新进入')).toBeTruthy()
  expect(screen.queryByText(/客服电话/)).toBeNull()
  setting.restore()
})
