import {screen} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, settle} from '@/testing/open-page'

const LOGIN = '*/vemk-vorlin/login'

test('a link signs in whom the partner vouches for, and its token is gone before anybody answers', async () => {
  const {sent, shown, stack} = await openPage(
    'OpenGateway',
    {token: mobiles.employee},
    {as: mobiles.shopper, before: (sandbox) => sandbox.trouble(LOGIN, {does: 'slow', ms: 1000})},
  )
  expect(shown()).toEqual({key: expect.anything(), name: 'OpenGateway', params: {}})
  expect(screen.getByTestId('loading-icon')).toBeOnTheScreen()
  await pass(1000)
  expect(sent(LOGIN)).toMatchObject([{body: {token: mobiles.employee, appName: 'uc'}}])
  expect([shown().name, stack()]).toEqual(['Home', ['Main']])
  expect(getCommonData()).toMatchObject({user: {id: 90002}, distributorInfo: {id: 60001}, referralSource: 'GW'})
})

test('a refused one says so and stays; the next link, or another try, signs in', async () => {
  const {sandbox, sent, shown} = await openPage('OpenGateway', {token: 'old'})
  expect(screen.getByText(/请从合作方重新进入/)).toBeOnTheScreen()
  expect(getCommonData().referralSource).toBe('GW')

  await sandbox.trouble(LOGIN, {does: 'fail', status: 401, times: 1})
  await change(() => NavigationService.navigate('OpenGateway', {token: mobiles.shopper}))
  await settle()
  expect([shown().name, await storage.get('authorized_from')]).toEqual(['OpenGateway', null])
  await sandbox.trouble('*/current-user', {does: 'fail'})
  await press('重试')
  expect(shown().name).toBe('OpenGateway')
  await sandbox.endTrouble()
  await press('重试')
  expect(shown().name).toBe('Home')
  const tokens = ['old', mobiles.shopper, mobiles.shopper, mobiles.shopper]
  expect(sent(LOGIN)).toMatchObject(tokens.map((token) => ({body: {token}})))
})
