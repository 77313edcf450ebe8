import {createStyle} from '@/utils/style'

/**
 * The banner of a promotion is as high as the price that it replaces, so the name doesn't move when the promotion ends.
 */
export const PRICE_HEIGHT = 56

export const styles = createStyle({
  head: {paddingBottom: 12, backgroundColor: '$white'},
  // The price stands nearer to the name than to the picture.
  prices: {height: PRICE_HEIGHT, justifyContent: 'center', paddingTop: 10, paddingHorizontal: 12},
  member: {height: PRICE_HEIGHT, marginTop: 0, marginHorizontal: 12},
  row: {flexDirection: 'row', alignItems: 'baseline', gap: 4},
  unit: {flexShrink: 1, fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},

  memberBar: {flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingHorizontal: 12},
  memberTexts: {flex: 1, gap: 2},
  memberLine: {flexDirection: 'row', alignItems: 'center', gap: 4},
  memberMark: {width: 29, height: 16},
  memberPrice: {flexShrink: 1, fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: '$colorText'},
  saving: {fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums'], color: '$gray'},

  facts: {gap: 6, paddingTop: 10, paddingHorizontal: 12},
  name: {fontSize: 16, lineHeight: 24, fontWeight: '600', color: '$colorText'},
  promise: {paddingRight: 4},
  quiet: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  tags: {height: 'auto'},
})
