/*
 * Takes a shopper with unread letters through the message center of a sandbox backend: the
 * preview, the question before all are marked as read, then a refused and an accepted request.
 */
import {screen} from '@testing-library/react-native'
import {mobiles, openPage, press} from '@/testing/open-page'

const READ_ALL = '*/read-all'
const CLEAR = '清除未读记录？'

test('marking all letters as read asks first, and a failure keeps the numbers', async () => {
  // One hundred is the smallest number that shows as "99+".
  const letters = Array.from({length: 100}, (_, index) => ({
    id: index + 1,
    typeId: 1,
    at: Date.UTC(2026, 5, 14),
    isRead: false,
    title: '商品已上架门店',
    text: '<b>维生素C片</b>有货了',
  }))
  const {sandbox, sent} = await openPage(
    'MessageCenter',
    {},
    {
      as: mobiles.shopper,
      before: ({setData}) => setData({users: {90001: {letters}}}),
    },
  )
  expect(screen.getByText('维生素C片有货了')).toBeTruthy()
  expect(screen.getByText('用药提醒')).toBeTruthy() // This kind has no letters yet.

  await press(CLEAR)
  await press('取消')
  expect(sent(READ_ALL)).toEqual([])

  // Just one request fails, so the badge has to outlast the first confirmation and go after the
  // second.
  await sandbox.trouble(READ_ALL, {does: 'fail', times: 1})
  await press(CLEAR)
  await press('确定')
  expect(screen.getByText('99+')).toBeTruthy()

  await press(CLEAR)
  await press('确定')
  expect(screen.queryByText('99+')).toBeNull()
  expect(screen.getByText('商品已上架门店')).toBeTruthy()
})
