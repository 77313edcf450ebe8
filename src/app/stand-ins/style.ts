/*
 * Styles of the question sheet, which takes at most 90% of the height and scrolls beyond that. The
 * sheet overrides the bottom padding of `content` with the safe area's inset plus 16.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  sheet: {maxHeight: '90%', borderTopLeftRadius: '$radius_large', borderTopRightRadius: '$radius_large'},
  content: {padding: 16, gap: 12},
  title: {fontSize: 18, lineHeight: 24, fontWeight: '500', color: '$colorText', textAlign: 'center'},
  picture: {height: 240},
  text: {fontSize: 14, lineHeight: 20, color: '$colorTextSecondary', textAlign: 'center'},
  label: {paddingBottom: 4, fontSize: 13, lineHeight: 20, color: '$colorTextSecondary'},
  field: {
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '$colorBorder',
    borderRadius: '$radius_common',
    fontSize: 16,
    color: '$colorText',
  },
})
