/*
 * Plays the certification page through for two users: one who is verified and one who is refused.
 * The first must end with the certified details and no start button, the second on the help
 * article and then back at a page that still offers the start.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, press} from '@/testing/open-page'

test('an employee whom the company knows is verified', async () => {
  await openPage('employeeCertification', {}, {as: mobiles.shopper})
  await press('开始验证')
  expect(screen.getByText('员工认证成功')).toBeOnTheScreen()
  await press('确定')
  expect(screen.getByText('认证时间')).toBeVisible()
  expect(screen.queryByText('开始验证')).toBeNull()
})

test('a stranger is told the reason, and can try again', async () => {
  const {shown} = await openPage('employeeCertification', undefined, {
    as: '13800001111',
    // The setting for the help article is emptied here, and article 14001 is expected to open all
    // the same.
    before: ({setData}) => setData({appConfig: {employeeCertificationFailSolution: null as never}}),
  })
  await press('开始验证')
  await press('查看失败原因')
  expect(shown()).toMatchObject({name: 'Article', params: {articleId: 14001, title: {text: '认证失败处理办法'}}})
  // Going back shows that the failure has not used up the button.
  await change(NavigationService.goBack)
  expect(screen.getByText('开始验证')).toBeVisible()
})
