import {sumBy} from 'es-toolkit/math/sumBy'
import {TABS_HEIGHT} from '../../header/style'
import type {ItemTab} from '../../header/tab-strip'

const SECTIONS = ['item', 'evaluation', 'detail'] as const

/** The heights of the sections that have a tab. Everything below them belongs to the tab "recommend". */
export type Heights = Record<(typeof SECTIONS)[number], number>

export function topOf(tab: ItemTab, heights: Heights) {
  const before = tab === 'recommend' ? SECTIONS : SECTIONS.slice(0, SECTIONS.indexOf(tab))
  return sumBy(before, (section) => heights[section])
}

export function tabAt(offset: number, heights: Heights): ItemTab {
  // A screen may round the offset at which it stops.
  const y = offset + TABS_HEIGHT + 1
  return SECTIONS.find((section) => y < topOf(section, heights) + heights[section]) ?? 'recommend'
}
