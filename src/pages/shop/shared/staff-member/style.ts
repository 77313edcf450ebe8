/*
 * Styles for the row of a person. The portrait is a circle because its radius of 26 is half its
 * side of 52. The name can shrink, so a long one is cut and leaves room for the tag.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  person: {flexDirection: 'row', gap: 12},
  portrait: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: '$primaryTint',
  },
  beside: {flex: 1, gap: 4},
  nameRow: {flexDirection: 'row', alignItems: 'center', gap: 6},
  name: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  tag: {height: 18, paddingHorizontal: 5, borderRadius: 4, backgroundColor: '$primaryTint'},
  tagText: {fontSize: 11, lineHeight: 18, color: '$primaryDeep'},
  text: {fontSize: 13, lineHeight: 19, color: '$colorTextSecondary'},
})
