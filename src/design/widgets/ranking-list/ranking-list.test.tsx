/*
 * Checks the ranking list through its tabs: which goods and how many ranks a tab shows, what a
 * late or failed answer does, and which badges are drawn. The tests share one set of settings with
 * four tabs, and change the sandbox after opening so that only later requests are affected.
 */
import {screen} from '@testing-library/react-native'
import {pass, press, visitOtherApp} from '@/testing/open-page'
import {openWidget} from '@/testing/open-widget'

const ITEMS = '*/front-item'
/**
 * The tabs differ in how their goods are chosen. The last has ids but no itemList3, so it must
 * come out empty.
 */
const settings = {
  rankTab: '常备,营养,仪器,空榜',
  SHOP0: '10101,10102,10104,10201,10203',
  VARIETY1: '501',
  itemIds2: '10701',
  itemList2: [{}],
  itemIds3: '10701',
}
/**
 * Counts the badges by their label, which stays the same whether the app's ribbon or the
 * operator's picture is drawn.
 */
const ranks = () => screen.queryAllByLabelText(/^Top \d+$/).length

test('each tab shows its own ranking', async () => {
  await openWidget('ranking-list', settings)
  // The label has a space, but the drawn badge consists of two texts, which join as "Top5".
  expect(screen.getByLabelText('Top 5')).toHaveTextContent('Top5')
  await press('仪器')
  expect([ranks(), screen.queryAllByText(/血压计/).length]).toEqual([1, 1])
  await press('空榜')
  expect([ranks(), screen.queryAllByText('暂无数据').length]).toEqual([0, 1])
})

test('the first ranking shows if the chosen one is gone after a night', async () => {
  const {sandbox} = await openWidget('ranking-list', settings)
  await press('仪器')
  // One title remains while the chosen index is still 2, so the widget has to fall back to the
  // first tab.
  const widgets = [{key: 'ranking-list', config: {...settings, rankTab: '常备'}}]
  await sandbox.setData({designPages: {trial: {widgets}}})
  await visitOtherApp(8 * 60 * 60_000)
  expect(screen.getByRole('tab', {selected: true})).toHaveTextContent('常备')
  expect(ranks()).toBe(5)
})

test('a late answer for the last tab is ignored', async () => {
  const {sandbox} = await openWidget('ranking-list', settings)
  // The first tab has loaded by now, so the one slow answer falls to the next tab pressed.
  await sandbox.trouble(ITEMS, {does: 'slow', ms: 2000, times: 1})
  await press('营养')
  await press('仪器')
  // 3000 ms is more than the delay of 2000 ms, so the late answer has come in before the check.
  await pass(3000)
  expect(screen.getByText(/血压计/)).toBeTruthy()
})

test('a tab that fails offers a retry in place of the last tab’s goods', async () => {
  const {sandbox} = await openWidget('ranking-list', settings)
  await sandbox.trouble(ITEMS, {does: 'offline', times: 1})
  await press('仪器')
  // Any badge left here would belong to the goods of the tab before.
  expect(ranks()).toBe(0)
  await press('重试')
  expect(screen.getByText(/血压计/)).toBeTruthy()
})

// Three badges are set in both cases, so the fourth alone decides. The five rows of the first tab
// give either five ribbons with the word "Top" or none.
test.each([
  {fourth: '', words: 5},
  {fourth: '/4.png', words: 0},
])('with "$fourth" as the fourth badge, the app’s own badges are shown $words times', async ({fourth, words}) => {
  const icon = {src: '/1.png'}
  const badges = {rankingIconOne: icon, rankingIconTwo: icon, rankingIconThree: icon, rankingIconFour: {src: fourth}}
  await openWidget('ranking-list', {...settings, ...badges})
  expect([ranks(), screen.queryAllByText('Top').length]).toEqual([5, words])
})
