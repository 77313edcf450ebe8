/*
 * Checks that `tabAt` and `topOf` agree on where each section begins, once with whole offsets and
 * once with rounded ones.
 */
import {TABS_HEIGHT} from '../../header/style'
import type {ItemTab} from '../../header/tab-strip'
import {tabAt, topOf} from './tabs'

/**
 * The sections after the first thus begin at 900, 1200 and 2400, the last being "recommend".
 */
const heights = {item: 900, evaluation: 300, detail: 1200}

test.each<{offset: number; tab: ItemTab; why: string}>([
  {offset: 0, tab: 'item', why: 'at the top'},
  {offset: 860, tab: 'item', why: 'the evaluations are still covered by the tabs'},
  {offset: 868, tab: 'evaluation', why: 'they begin right below'},
  {offset: 1168, tab: 'detail', why: 'the description'},
  {offset: 2368, tab: 'recommend', why: 'all that follows'},
])('$why: $tab', ({offset, tab}) => expect(tabAt(offset, heights)).toBe(tab))

test('a press on a tab scrolls to where that tab is active, even if the screen rounds the offset', () => {
  // Rounding down loses less than 1, and `tabAt` adds 1, so a top of 900.6 is still reached.
  // "item" is left out because its top is 0, and less the tabs it would be negative.
  for (const tab of ['evaluation', 'detail', 'recommend'] as const) {
    expect(tabAt(Math.floor(topOf(tab, {...heights, item: 900.6}) - TABS_HEIGHT), {...heights, item: 900.6})).toBe(tab)
  }
})
