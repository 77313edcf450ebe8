/*
 * Checks the titles of the days directly through getDayLabel, and editing and deleting on the
 * opened page. The shopper's history has 23 items and loads 10 at a time, which explains the
 * counts below. Rows are counted by their checkboxes, so the helpers work only in edit mode.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {mobiles, openPage, pass, press, scrollToEnd} from '@/testing/open-page'
import {getDayLabel} from './days'

const as = mobiles.shopper
const DELETE = '*/content/up/batch-cancel'
const boxes = () => screen.getAllByRole('checkbox').slice(0, -1) // The last checkbox is "select all".
/**
 * The state is read from `aria-checked` or, if that is missing, from the older accessibilityState.
 */
const ticked = () => boxes().filter((box) => box.props['aria-checked'] ?? box.props.accessibilityState?.checked)

/**
 * A time without a zone is read as local time, which is also what getDayLabel compares by.
 */
const at = (text: string) => ({id: 1, shopItemId: 1, shopId: 1, updatedAt: new Date(text).getTime()})

// The clock stands at 08:00 on June 14. The first two items are only 20 minutes apart, but
// midnight lies between them. The last two differ only in the day of the item before.
test.each([
  {seen: '2026-06-14T00:10', label: '今天'},
  {seen: '2026-06-13T23:50', label: '昨天'},
  {seen: '2026-06-12T12:00', label: '2026-06-12'},
  {seen: '2026-06-12T12:00', before: '2026-06-12T18:00', label: ''},
  {seen: '2026-06-12T12:00', before: '2026-06-11T18:00', label: '2026-06-12'},
])('an item seen at $seen has the title "$label" above it', ({seen, before, label}) => {
  const now = new Date('2026-06-14T08:00').getTime()
  expect(getDayLabel(at(seen), before ? at(before) : undefined, now)).toBe(label)
})

test('"select all" also ticks the rows that load later, until a row is unticked', async () => {
  const {sent} = await openPage('BrowseRecord', {}, {as})
  await press('编辑')
  await press('全选')
  await scrollToEnd()
  // The 10 rows of the first page, and 10 that came ticked.
  expect(ticked()).toHaveLength(20)

  await press(boxes()[0]!)
  await scrollToEnd()
  expect(boxes()).toHaveLength(23)
  // Unticking one left 19 of 20, and the last 3 rows came unticked.
  expect(ticked()).toHaveLength(19)

  await press('删除(19)')
  expect(sent(DELETE)).toHaveLength(1)
  screen.getByText('删除成功')
  // 23 - 19 = 4 rows remain.
  expect([boxes().length, ticked().length]).toEqual([4, 0])
})

test('leaving the edit mode removes all ticks', async () => {
  await openPage('BrowseRecord', {}, {as})
  await press('编辑')
  await press('全选')
  await press('完成')
  await press('编辑')
  await scrollToEnd()
  // The second page has loaded too, so "select all" itself is off, not just the ticks it had set.
  expect([boxes().length, ticked().length]).toEqual([20, 0])
})

test('a second row can be deleted while the first is still being deleted', async () => {
  const {sandbox, sent} = await openPage('BrowseRecord', {}, {as})
  await sandbox.trouble(DELETE, {does: 'slow', ms: 1000})
  await pass(1000)
  const buttons = screen.getAllByText('删除', {includeHiddenElements: true})
  // The first row's button is pressed twice and the second's once, with no wait between. Three
  // presses make two requests, since a row that is being deleted ignores another press.
  for (const button of [buttons[0]!, buttons[0]!, buttons[1]!]) fireEvent.press(button)
  await pass(2000)
  expect(sent(DELETE)).toHaveLength(2)
})

test('rows that could not be deleted stay in the list, and stay ticked', async () => {
  await openPage('BrowseRecord', {}, {as, before: ({trouble}) => trouble(DELETE, {does: 'fail'})})
  await press('编辑')
  await press(boxes()[1]!)
  await press('删除(1)')
  expect(screen.queryByText('删除成功')).toBeNull()
  expect([boxes().length, ticked().length]).toEqual([10, 1])
})
