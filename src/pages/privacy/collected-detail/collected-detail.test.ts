import dayjs from 'dayjs'
import {screen} from '@testing-library/react-native'
import {mobiles, openPage} from '@/testing/open-page'

const uses = JSON.stringify(
  [
    [10, 5],
    [3, 1],
    [0, 2],
  ].map(([days, count]) => ({time: dayjs().startOf('day').subtract(days, 'day').valueOf(), count})),
)
const texts = {aim: '用于完善注册信息', detail: '修改个人资料时'}

test.each([
  {type: 'gender', children: '性别', stored: uses, count: 3, content: '女'},
  {type: 'mobile', children: '手机号', stored: '{"time":1}', count: 0, content: mobiles.shopper},
  {type: 'usePosition', children: '位置信息', stored: uses, count: 3, content: null},
])('$type: what is known, and the uses of seven days', async ({type, children, stored, count, content}) => {
  await openPage('PersonalInfoDetail', {type, children, ...texts}, {as: mobiles.shopper, stored: {[type]: stored}})
  expect(screen.getByText(`${count}次`)).toBeTruthy()
  if (content) expect(screen.getByText(content)).toBeTruthy()
  else expect(screen.queryByText('内容')).toBeNull()
})

test('an address that names no kind leads to the list of all', async () => {
  const {shown} = await openPage('PersonalInfoDetail', {type: '', children: '', ...texts}, {as: mobiles.shopper})
  expect(shown().name).toBe('PersonalInfoList')
})
