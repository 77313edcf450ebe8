import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'

const DETAIL = '/api/distribute/distributor/detail'

test('without an answer there is a way back, and another try', async () => {
  const {sandbox} = await openPage('DistributionAudit', undefined, {
    as: mobiles.shopper,
    before: (it) => it.trouble(DETAIL, {does: 'offline'}),
  })
  expect(screen.getByLabelText('返回')).toBeVisible()
  await sandbox.endTrouble()
  await press('重试')
  expect(screen.getByText('您还没有申请成为分销员')).toBeVisible()
})

test('a frozen distributor reads so', async () => {
  await openPage('DistributionAudit', undefined, {
    as: mobiles.employee,
    before: (it) => it.setData({users: {90002: {distributor: {status: 'DISABLED'}}}}),
  })
  expect(screen.getByText('您的分销员权限已冻结')).toBeVisible()
})

test('whoever is approved gets to what can be sold, though it was not known at first where that is', async () => {
  const {shown} = await openPage('DistributionAudit', undefined, {
    as: mobiles.employee,
    before: (it) => it.trouble('/api/distribute/config/detail-all', {does: 'fail'}),
  })
  await press('进入分销首页')
  expect(shown()).toMatchObject({name: 'Activity', params: {path: '/distribution/zone'}})
})
