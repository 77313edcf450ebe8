/*
 * Holds the styles that the parts of the order card share. The warehouse, hint and platform notes
 * start from one common box, so a change there reaches all three.
 */
import {createStyle} from '@/utils/style'

/**
 * It is spread first, so later values win: `warehouse` ends with a vertical padding of 2, not 6.
 */
const box = {
  paddingVertical: 6,
  paddingHorizontal: 8,
  borderRadius: '$radius_sm',
  fontSize: 12,
  lineHeight: 18,
} as const

/**
 * The shop link is 44 high with margins of -11 above and below, so it takes up 44 - 22 = 22 in the
 * row, the line height of the shop's name.
 */
export const styles = createStyle({
  seller: {flexDirection: 'row', alignItems: 'center', gap: 8},
  // The area to press reaches the card's edge and the middle of the gap below.
  shop: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 44,
    marginVertical: -11,
  },
  shopName: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  licences: {flexShrink: 0, height: 44, marginVertical: -11, justifyContent: 'center'},
  licencesText: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  warehouse: {
    ...box,
    alignSelf: 'flex-start',
    paddingVertical: 2,
    backgroundColor: '$primaryTint',
    color: '$primaryDeep',
  },

  summary: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'flex-end'},
  summaryText: {fontSize: 13, lineHeight: 20, color: '$colorText', fontVariant: ['tabular-nums']},
  hint: {...box, backgroundColor: '#FFF3F0', color: '$colorTextRed', fontVariant: ['tabular-nums']},
  platform: {...box, backgroundColor: '#FCF6E9', color: '$colorTextSecondary'},
})
