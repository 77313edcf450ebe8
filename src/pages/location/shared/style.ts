/*
 * Styles shared by the pages that choose a place: search results, rows of places and the position
 * bar.
 */
import {createStyle} from '@/utils/style'

/**
 * `results` fills `body` from edge to edge. Its white background is needed, because the children
 * beneath it stay mounted. The bar has a minimum height only, so it can grow with larger text.
 */
export const styles = createStyle({
  body: {flex: 1},
  results: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: '$white'},

  place: {gap: 4, paddingVertical: 12, marginHorizontal: 12},
  ruled: {borderTopWidth: 1, borderTopColor: '$colorBorder'},
  name: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: '$colorText'},
  nearest: {color: '$primaryDeep', fontWeight: '400'},
  address: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},

  waiting: {margin: 12},

  bar: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 12,
    backgroundColor: '$white',
  },
  here: {flex: 1, paddingVertical: 10, fontSize: 14, lineHeight: 20, color: '$colorText'},
  action: {height: 44, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12},
  actionText: {fontSize: 13, lineHeight: 18, color: '$primaryDeep'},
})
