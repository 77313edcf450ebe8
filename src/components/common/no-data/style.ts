/*
 * Styles an empty state in a large and a small form. The small block and disc are laid over the
 * large ones and hold only what differs, while the icon's style is swapped completely.
 */
import {createStyle} from '@/utils/style'

/**
 * Without `as const`, the values would widen to `string`, which style types don't accept.
 */
const centred = {alignItems: 'center', justifyContent: 'center'} as const

export const styles = createStyle({
  // The block grows but doesn't shrink, because cards and lists give it no height.
  block: {...centred, flexGrow: 1, gap: 20, paddingHorizontal: 24, paddingVertical: 40},
  smallBlock: {gap: 12, paddingVertical: 16},
  disc: {...centred, width: 160, height: 160, borderRadius: 80, backgroundColor: '$primaryTint'},
  smallDisc: {width: 88, height: 88},
  icon: {width: 96, height: 96},
  smallIcon: {width: 52, height: 52},
  words: {alignSelf: 'stretch', alignItems: 'center', gap: 6},
  text: {maxWidth: '100%', fontSize: 15, lineHeight: 22, color: '$gray', textAlign: 'center'},
  hint: {maxWidth: '100%', fontSize: 13, lineHeight: 18, color: '$colorTextSecondary', textAlign: 'center'},
  actions: {alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12},
  button: {minWidth: 120, maxWidth: '100%', height: 40, paddingVertical: 0, paddingHorizontal: 16},
})
