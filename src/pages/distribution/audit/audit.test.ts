/*
 * Checks what the audit page shows after a failed load, to a frozen distributor and to an approved
 * one. Each test changes the sandbox's data or answers before the page opens.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'

const DETAIL = '/api/distribute/distributor/detail'

test('a page that failed to load can be left or loaded again', async () => {
  const {sandbox} = await openPage('DistributionAudit', undefined, {
    as: mobiles.shopper,
    before: (it) => it.trouble(DETAIL, {does: 'offline'}),
  })
  // The page container is drawn around whatever state the content is in, so the way back must
  // survive the failure.
  expect(screen.getByLabelText('返回')).toBeVisible()
  await sandbox.endTrouble()
  await press('重试')
  expect(screen.getByText('您还没有申请成为分销员')).toBeVisible()
})

test('a frozen distributor is told so', async () => {
  await openPage('DistributionAudit', undefined, {
    as: mobiles.employee,
    before: (it) => it.setData({users: {90002: {distributor: {status: 'DISABLED'}}}}),
  })
  expect(screen.getByText('您的分销员权限已冻结')).toBeVisible()
})

test('a new distributor gets to the goods even if their page’s address failed to load', async () => {
  const {shown} = await openPage('DistributionAudit', undefined, {
    as: mobiles.employee,
    before: (it) => it.trouble('/api/distribute/config/detail-all', {does: 'fail'}),
  })
  // The button depends on the status alone. It is there although the config failed, and the press
  // must still find the goods.
  await press('进入分销首页')
  expect(shown()).toMatchObject({name: 'Activity', params: {path: '/distribution/zone'}})
})
