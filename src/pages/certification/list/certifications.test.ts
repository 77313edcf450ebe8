/*
 * Opens the list page as the shopper and presses through it: masked texts and removal first, then
 * what editing hands over to the form.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'

test('a person’s name is masked, only the id is passed on, and the person can be removed', async () => {
  const {shown} = await openPage('UserCertification', {}, {as: mobiles.shopper})
  expect(screen.getByText('林*满')).toBeOnTheScreen()
  expect(screen.getByText('身份证：310101******224')).toBeOnTheScreen()
  expect(screen.queryByText('添加实名认证')).toBeNull()

  await press('删除')
  expect(screen.getByText('林*满\n310101******224')).toBeOnTheScreen()
  // The first press only asks back, with the masked name and number. This second one confirms, and
  // the list is empty afterwards.
  await press('删除')
  expect(screen.getByText('您暂未添加实名认证信息~')).toBeOnTheScreen()
  await press('添加实名认证')
  expect(shown().name).toBe('CreateCertification')
})

test('the address names the edited person only by an id', async () => {
  const {shown} = await openPage('UserCertification', {}, {as: mobiles.shopper})
  await press('编辑')
  expect(shown()).toMatchObject({name: 'CreateCertification', params: {id: 1}})
  expect(Object.keys(shown().params!)).toEqual(['id'])
})
