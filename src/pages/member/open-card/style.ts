/*
 * Styles the merchant groups of the store choice: a head with white text above a white box of
 * stores.
 */
import {createStyle} from '@/utils/style'

/**
 * The box hides its overflow, so that the stores in it can't cover its rounded corners.
 */
export const styles = createStyle({
  merchant: {marginTop: '$cardGap', marginHorizontal: '$pageMargin', padding: 6, paddingTop: 0},
  head: {minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 8},
  name: {flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$white'},
  others: {height: 44, flexDirection: 'row', alignItems: 'center', gap: 2, paddingHorizontal: 8},
  othersText: {fontSize: 12, lineHeight: 18, color: '$white'},
  stores: {borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden'},
  next: {borderTopWidth: 1, borderTopColor: '$colorBorder'},
})
