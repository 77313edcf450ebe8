/*
 * Holds the looks of the store card in its full and compact forms, and of the logo and tags inside
 * it. Where two texts share a row, one keeps its width and the other gives way: a long name
 * shrinks beside the distance, and a long value wraps beside its caption.
 */
import {themes} from '@/constants/themes'
import {createStyle} from '@/utils/style'

export const BUTTON_COLOUR = themes.$primaryDeep

/**
 * Spread into both `card` and `compact`, so the two forms keep the same corners and background.
 */
const ground = {borderRadius: '$radius_common', backgroundColor: '$white'} as const
const small = {fontSize: 12, lineHeight: 18} as const

/**
 * In `tags`, a second line would begin at 19 + 4 = 23, below the visible 19. A change to the
 * height of a tag has to be made to the row too.
 */
export const styles = createStyle({
  card: {...ground, marginBottom: '$cardGap'},
  compact: {...ground, minHeight: 104, flexDirection: 'row', gap: 12, padding: 8},
  body: {gap: 6, padding: 12},
  head: {flexDirection: 'row', gap: 10, marginBottom: 6},
  logo: {flexShrink: 0, borderWidth: 1, borderColor: '#EDEDED'},
  beside: {flex: 1, justifyContent: 'center', gap: 8},
  nameRow: {flexDirection: 'row', justifyContent: 'space-between', gap: 8},
  name: {flexShrink: 1, minWidth: 0, fontSize: 14, fontWeight: '500', lineHeight: 20, color: '$colorText'},
  distance: {flexShrink: 0, fontSize: 12, lineHeight: 20, color: '$colorTextSecondary'},

  // Tags that don't fit wrap to a second line, which this height hides. So no tag is cut in half.
  tags: {height: 19, flexDirection: 'row', flexWrap: 'wrap', gap: 4, overflow: 'hidden'},
  promise: {height: 19},
  tag: {height: 19, paddingHorizontal: 4, backgroundColor: 'rgba(94, 176, 59, 0.1)'},
  tagText: {fontSize: 12, lineHeight: 19, color: '$colorTextGreen'},

  fact: {flexDirection: 'row', gap: 12},
  caption: {...small, color: '$colorTextSecondary'},
  value: {...small, flex: 1, minWidth: 0, color: '$colorText', textAlign: 'right'},

  footer: {flexDirection: 'row', borderTopWidth: 1, borderTopColor: '$grayBackground'},
  button: {flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4},
  buttonText: {...small, flexShrink: 1, color: BUTTON_COLOUR},
})
