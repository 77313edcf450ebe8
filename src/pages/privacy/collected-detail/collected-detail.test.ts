/*
 * Tests the page about one category of personal data: the value and the count it shows, and where
 * an unknown category leads.
 */
import dayjs from 'dayjs'
import {screen} from '@testing-library/react-native'
import {mobiles, openPage} from '@/testing/open-page'

/**
 * Uses from 10, 3 and 0 days ago. The first is older than seven days, so the expected count is 1 +
 * 2 = 3.
 */
const uses = JSON.stringify(
  [
    [10, 5],
    [3, 1],
    [0, 2],
  ].map(([days, count]) => ({time: dayjs().startOf('day').subtract(days, 'day').valueOf(), count})),
)
// The stored text of `mobile` is valid JSON but not a list, and must count as 0 uses.
test.each([
  {type: 'gender', name: '性别', stored: uses, count: 3, content: '女'},
  {type: 'mobile', name: '手机号', stored: '{"time":1}', count: 0, content: mobiles.shopper},
  {type: 'usePosition', name: '位置信息', stored: uses, count: 3, content: null},
] as const)(
  'the page about $type shows the known value, and the number of uses in seven days',
  async ({type, name, stored, count, content}) => {
    // Extra parameters named like props or texts of the page must not show up on it.
    const forged = {children: '银行卡号', aim: '请致电核实', detail: '请致电核实'}
    await openPage('PersonalInfoDetail', {type, ...forged}, {as: mobiles.shopper, stored: {[type]: stored}})
    expect(screen.getByText(`${name} 收集情况`)).toBeTruthy()
    expect(screen.queryByText('请致电核实')).toBeNull()
    expect(screen.getByText(`${count}次`)).toBeTruthy()
    if (content) expect(screen.getByText(content)).toBeTruthy()
    else expect(screen.queryByText('内容')).toBeNull()
  },
)

// 'constructor' is a name that every plain object inherits, so it tests more than a missing key.
test.each(['', 'bankCard', 'constructor'])(
  'an address with the unknown category "%s" opens the list of all categories',
  async (type) => {
    const {shown} = await openPage('PersonalInfoDetail', {type} as never, {as: mobiles.shopper})
    expect(shown().name).toBe('PersonalInfoList')
  },
)
