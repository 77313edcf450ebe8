/*
 * Styles a logo row whose pictures have set sizes. `online` and `title` may shrink, so long words
 * give way before the fixed-size mark does.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  row: {flexDirection: 'row', alignItems: 'center', gap: 7},
  logo: {minWidth: 138, height: 38},
  mark: {width: 32, height: 32},
  name: {fontSize: 16, lineHeight: 21, fontWeight: '700', letterSpacing: 0.5, color: '$white'},
  slogan: {fontSize: 10, lineHeight: 13, letterSpacing: 1.5, color: '$white'},
  online: {flexShrink: 1},
  title: {flexShrink: 1, fontSize: 15, lineHeight: 20, fontWeight: '600', color: '$white'},
})
