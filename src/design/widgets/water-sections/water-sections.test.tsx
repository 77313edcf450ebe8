/*
 * Counts the products as links, for different settings. An empty `itemSize` sets no limit, while
 * '2' cuts the three products to two.
 */
import {screen} from '@testing-library/react-native'
import {openWidget} from '@/testing/open-widget'

const SHOP = '10101,10102,10104'

test.each([
  {config: {SHOP}, rows: 3},
  {config: {SHOP, itemSize: '2'}, rows: 2},
  {config: {SHOP, itemSize: ''}, rows: 3},
  {config: {idsStr: '10101'}, rows: 1},
  {config: {}, rows: 0},
])('the settings $config show $rows rows, with a header only if there are any', async ({config, rows}) => {
  await openWidget('water-sections', {showTitle: true, titleText: '清单', ...config})
  expect(screen.queryAllByRole('link')).toHaveLength(rows)
  // The expression gives 0 without rows and 1 for any other number of them.
  expect(screen.queryAllByText('清单')).toHaveLength(rows && 1)
})
