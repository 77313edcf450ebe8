/*
 * Styles for the code panel, its dialog and the view that stands in for a missing card.
 */
import {createStyle} from '@/utils/style'

/**
 * The panel's width of 310 is also that of the wavy border's drawing. The strip takes 15 of the
 * height of 520, which leaves 505 for the scroll view. The negative margin of `close` cancels the
 * padding below its icon.
 */
export const styles = createStyle({
  column: {alignItems: 'center'},
  close: {marginTop: 32, padding: 8, marginBottom: -8},

  panel: {width: 310, height: 520, borderRadius: 15, backgroundColor: '$white', overflow: 'hidden'},
  content: {flexGrow: 1},
  // In a low window the codes scroll, and keep the space between them.
  codes: {flexGrow: 1, minHeight: 420, alignItems: 'center', justifyContent: 'space-evenly', paddingHorizontal: 20},
  names: {maxWidth: '100%', alignItems: 'center', gap: 6},
  title: {maxWidth: '100%', fontSize: 18, lineHeight: 24, fontWeight: '500', color: '$colorText', textAlign: 'center'},
  number: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary', textAlign: 'center'},
  pay: {minWidth: 180, height: 40, paddingVertical: 0, borderRadius: 20},
  payLabel: {flexDirection: 'row', alignItems: 'center', gap: 6},
  payText: {fontSize: 15, lineHeight: 20, fontWeight: '600', color: '$white'},
  strip: {height: 15},
  border: {width: 310, height: 15},

  missing: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16},
})
