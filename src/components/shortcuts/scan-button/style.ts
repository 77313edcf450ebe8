/*
 * Styles of the scan button's pill, to which the component adds the variant's height and font
 * size.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  pill: {
    width: 96,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 46,
    backgroundColor: '$primaryFill',
  },
  text: {lineHeight: 20, fontWeight: '600', color: '$white'},
})
