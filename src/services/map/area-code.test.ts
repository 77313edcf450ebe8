import {openPage} from '@/testing/open-page'
import {findAreaCode} from './area-code'

test.each([
  {names: ['上海市', '上海市', '黄浦区'], code: '310101'},
  {names: ['Shanghai', 'Shanghai', 'Pudong New Area'], code: '310115'},
  {names: ['重庆市', '重庆市', '忠县'], code: '500233'}, // The region lists have a second Chongqing for its counties.
  {names: ['Shaanxi', "Xi'an", 'Yanta District'], code: '610113'}, // Shaanxi isn't Shanxi, and Xi'an isn't Xianyang.
  {names: ['Jilin', 'Changchun', 'Chaoyang District'], code: '220104'},
  {names: ['广东省', '东莞市', '虎门镇'], code: '441900'}, // Dongguan is a city without districts.
  {names: ['Zhejiang', 'Hangzhou'], code: '330100'},
  {names: ['海南省', '琼海市'], code: undefined}, // Only the province is found, which isn't exact enough.
  {names: ['California', 'San Francisco'], code: undefined},
])('$names → $code', async ({names: [province, city, district], code}) => {
  await openPage('Upgrade')
  expect(await findAreaCode({province, city, district})).toBe(code)
})

test('a city without districts is found even if the backend answers null in place of an empty list', async () => {
  const {sandbox} = await openPage('Upgrade')
  const lists = [[{id: 440000, name: '广东省', level: 1}], [{id: 441900, name: '东莞市', level: 2}], null]
  for (const data of lists) await sandbox.trouble('*/district/page', {does: 'answer', data: {data}, times: 1})
  expect(await findAreaCode({province: '广东省', city: '东莞市', district: '虎门镇'})).toBe('441900')
})
