/*
 * Styles for the order card, where a long shop name shrinks beside its icon.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  shop: {flexDirection: 'row', alignItems: 'center', gap: 4},
  name: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  evaluate: {alignSelf: 'flex-end', minWidth: 84, paddingHorizontal: 12},
})
