/*
 * Styles for a centred column with a row of round dots and a close button beneath; `shownDot`
 * recolours the current dot.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  column: {alignItems: 'center'},
  dots: {flexDirection: 'row', gap: 6, marginTop: 18},
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: '$colorBtnBorder'},
  shownDot: {backgroundColor: '$primaryColor'},
  close: {marginTop: 20, padding: 10},
})
