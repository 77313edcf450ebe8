/*
 * Styles for the saved addresses on the picker page.
 */
import {createStyle} from '@/utils/style'

/**
 * `address` is inset by a margin, not by padding, so the rule between two addresses also stops 12
 * short of the edges.
 */
export const styles = createStyle({
  address: {gap: 4, paddingVertical: 12, marginHorizontal: 12},
  ruled: {borderTopWidth: 1, borderTopColor: '$colorBorder'},
  unplaced: {opacity: 0.75},
  head: {flexDirection: 'row', alignItems: 'center', gap: 8},
  receiver: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: '$colorText'},
  tag: {height: 18, paddingHorizontal: 4, backgroundColor: '$tagRedBg'},
  tagText: {fontSize: 11, lineHeight: 18, color: '$colorTextRed'},
  text: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  toggle: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderTopWidth: 1,
    borderTopColor: '$colorBorder',
  },
})
