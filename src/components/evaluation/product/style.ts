/*
 * Styles for the product row, whose facts fill the width beside the picture and spread over its
 * height, so that the amounts stay at the bottom.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  row: {flexDirection: 'row', gap: 8},
  picture: {borderRadius: '$radius_sm'},
  facts: {flex: 1, justifyContent: 'space-between', gap: 4},
  name: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  pack: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  amounts: {flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 8},
  quantity: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
})
