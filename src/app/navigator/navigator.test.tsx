import {act, screen} from '@testing-library/react-native'
import {changeLanguage} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {openPage, settle} from '@/testing/open-page'

test('a change of language reaches the page, those below it and the tab bar, and the stack stays', async () => {
  const {stack} = await openPage('Upgrade', {}, {over: ['Guide'], also: ['Guide']})
  expect(screen.getByText('重新进入')).toBeOnTheScreen()

  await act(() => changeLanguage('en-US'))
  await settle()
  expect(stack()).toEqual(['Main', 'Guide', 'Upgrade'])
  expect(screen.queryAllByText(/\p{Script=Han}/u, {includeHiddenElements: true})).toEqual([])

  act(NavigationService.popToTop)
  await settle()
  expect(screen.getByRole('tab', {name: 'Home'})).toBeOnTheScreen()
})
