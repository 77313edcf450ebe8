/*
 * Styles for the evaluation card, where the title of an addition may shrink and the date may not,
 * so that a long nickname is cut off and the date stays whole.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  product: {padding: 8, borderRadius: '$radius_common', backgroundColor: '$colorBackground'},
  addition: {gap: 8, paddingTop: 12, borderTopWidth: 1, borderTopColor: '$colorBorder'},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  title: {flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$colorText'},
  date: {flexShrink: 0, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  addMore: {alignSelf: 'flex-end', minWidth: 84, paddingHorizontal: 12},
})
