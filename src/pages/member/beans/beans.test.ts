/*
 * Checks the bean page while its answers are slow, failing or incomplete. One test follows the
 * signs of the rows when the tabs change, the other the balance when the profile comes without
 * accounts.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'

const PAGING = '*/trans/detail/paging'

test('rows of the earned beans never show with the sign of spent ones', async () => {
  const {sandbox, sent, shown} = await openPage('HealthyBeansRecordList', {pointTypeId: 2}, {as: mobiles.shopper})
  expect(screen.getByText('36')).toBeVisible()

  await sandbox.trouble(PAGING, {does: 'slow', ms: 500, times: 1})
  await press('使用记录')
  // The new tab is chosen, but its rows are still on their way. The earned ones must keep their
  // plus until then.
  expect(screen.getByText('+16', {includeHiddenElements: true})).toBeOnTheScreen()
  await pass(500)
  expect(screen.getByText('-20')).toBeVisible()
  expect(sent(PAGING).at(-1)?.body).toEqual({operateTypeDict: 'down', pageNo: 1, pageSize: 10})

  await sandbox.trouble(PAGING, {does: 'fail', times: 1})
  await press('获取记录')
  // The spent row must neither stay nor turn into an earned one when the other list fails to load.
  expect(screen.queryByText(/^[+-]20$/)).toBeNull()
  await press('重试')
  expect(screen.getByText('+16', {includeHiddenElements: true})).toBeOnTheScreen()

  await press('积分兑换健康豆')
  expect(shown()).toMatchObject({name: 'MemberCardList', params: {from: 'healthyBeansList', pointTypeId: 2}})
})

test('a profile without accounts counts as a balance of 0 only until another balance is known', async () => {
  const hideAccounts = ({trouble}: Sandbox) => trouble('*/web/profile/get', {does: 'answer', data: {id: 1}})
  const {sandbox, shown} = await openPage('HealthyBeansRecordList', {}, {as: mobiles.shopper, before: hideAccounts})
  const comeBack = async () => {
    await press('积分兑换健康豆')
    // Coming back makes the page ask for the profile again.
    await change(NavigationService.goBack)
  }
  expect(screen.getByText('0')).toBeVisible()
  await sandbox.endTrouble()
  await comeBack()
  expect(screen.getByText('36')).toBeVisible()
  await hideAccounts(sandbox)
  await comeBack()
  // The profile has no accounts again, but 36 is known by now and must not fall back to 0.
  expect(screen.getByText('36')).toBeVisible()
  await press('积分兑换健康豆')
  expect(shown()).toMatchObject({params: {pointTypeId: 2}}) // The app's own profile still has no account.
})
