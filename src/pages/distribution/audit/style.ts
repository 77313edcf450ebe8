/*
 * Styles of the audit result; `halo` and `disc` are circles because each radius is half the width,
 * 64 of 128 and 42 of 84.
 */
import {createStyle} from '@/utils/style'

const centred = {alignItems: 'center', justifyContent: 'center'} as const

export const styles = createStyle({
  halo: {...centred, width: 128, height: 128, borderRadius: 64},
  disc: {...centred, width: 84, height: 84, borderRadius: 42},
  title: {fontSize: 17, lineHeight: 24, fontWeight: '600', color: '$colorText'},
  reason: {fontSize: 14, lineHeight: 20, textAlign: 'center', color: '$colorTextRed'},
})
