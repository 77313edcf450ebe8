import {sumBy} from 'es-toolkit/math/sumBy'
import {STRIP} from '../../header/style'
import type {ItemTab} from '../../header/tab-strip'

const SECTIONS = ['item', 'comment', 'detail'] as const

/** Of the sections with a tab. What follows the last of them is recommended. */
export type Heights = Record<(typeof SECTIONS)[number], number>

/** Where a tab's section begins. */
export function topOf(tab: ItemTab, heights: Heights) {
  const before = tab === 'recommend' ? SECTIONS : SECTIONS.slice(0, SECTIONS.indexOf(tab))
  return sumBy(before, (section) => heights[section])
}

/** The tab of what stands below the tabs, once the page has scrolled so far. */
export function tabAt(offset: number, heights: Heights): ItemTab {
  // Screens round where they stop.
  const y = offset + STRIP + 1
  return SECTIONS.find((section) => y < topOf(section, heights) + heights[section]) ?? 'recommend'
}
