/*
 * Checks that the colour of the clock follows what is in front: a dark page, a large picture or a
 * page above them. Both tests read it from the last native screen after each step, including the
 * way back, since a colour set only on opening would then be wrong.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, press} from '@/testing/open-page'

const as = mobiles.shopper

/** An iPhone asks the screen in front for the colour of the clock. */
const clock = () => screen.UNSAFE_root.findAll(({type}) => String(type) === 'RNSScreen').at(-1)!.props.statusBarStyle

test('the clock is white on the dark page of a paying member, and only there', async () => {
  // This status makes the shopper a paying member. It is set in `before`, so that the user centre
  // is dark from its first check on.
  const member = {paidServiceRecord: {paidServiceRecordStatusDict: 'ENABLED'}}
  await openPage(
    'UserCenter',
    {},
    {as, also: ['About'], before: (sandbox) => sandbox.setData({users: {90001: {member}}})},
  )
  expect(clock()).toBe('light')
  await change(() => NavigationService.navigate('About'))
  expect(clock()).toBe('dark')
  await change(NavigationService.goBack)
  expect(clock()).toBe('light')
  // A change of tab neither adds nor removes a page of the stack, so the colour must follow the
  // chosen tab as well.
  await press('送药上门')
  expect(clock()).toBe('dark')
})

test('the clock is white above a large picture, until another page covers it or it closes', async () => {
  await openPage('PrescriptionView', {id: 50002}, {as, also: ['About']})
  expect(clock()).toBe('dark')
  await press('查看原处方')
  expect(clock()).toBe('light')
  await change(() => NavigationService.navigate('About'))
  expect(clock()).toBe('dark')
  // The picture was left open below About, so the clock must turn white again without another
  // press on it.
  await change(NavigationService.goBack)
  expect(clock()).toBe('light')
  await press('关闭')
  expect(clock()).toBe('dark')
})
