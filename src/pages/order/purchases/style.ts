/*
 * Styles for a card in the list of purchases.
 */
import {createStyle} from '@/utils/style'

/**
 * `facts` is laid over `row` and lets the order number wrap under a long total, since `text`
 * doesn't shrink.
 */
export const styles = createStyle({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  pictures: {flexDirection: 'row', gap: 6},
  picture: {borderRadius: '$radius_sm', backgroundColor: '$colorBackground'},
  facts: {flexWrap: 'wrap', rowGap: 2},
  total: {fontSize: 14, lineHeight: 20, color: '$colorText', fontVariant: ['tabular-nums']},
  text: {flexShrink: 0, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
  invoice: {alignSelf: 'flex-end'},
})
