/*
 * Opens the page that asks for the reason and checks which field it shows and where the choices
 * lead.
 */
import {screen} from '@testing-library/react-native'
import {fill, mobiles, openPage, press} from '@/testing/open-page'

const open = () => openPage('LogoutCause', {}, {as: mobiles.shopper})
const REASON = '请输入详细原因'

test('only the reason "other" has a text field', async () => {
  const {shown} = await open()
  await press('下一步')
  // Nothing is chosen yet, so the button is disabled and the page stays.
  expect(shown().name).toBe('LogoutCause')
  await press('其他')
  await fill(REASON, '想休息')
  await press('没有使用诉求/注销多余账号')
  expect(screen.queryByLabelText(REASON)).toBeNull()
  await press('其他')
  await press('下一步')
  // The text typed earlier was dropped when another reason was chosen.
  expect(shown()).toMatchObject({name: 'DestroyAccount', params: {SelectedId: 3, InputItemText: ''}})
})

test('users with a new number are offered to change it instead of deleting the account', async () => {
  const {shown, stack} = await open()
  await press('换了新手机号')
  await press('下一步')
  await press('修改手机')
  expect(shown().name).toBe('UpdatePhone')
  // The page was replaced, so going back doesn't lead to it.
  expect(stack()).not.toContain('LogoutCause')
})
