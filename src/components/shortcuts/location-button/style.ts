/*
 * Styles the place button and its hint. Padding of 12 makes the 20 high button 44 high for a
 * finger, and the margin of -12 keeps the layout at 20. The bubble covers the lower half of the
 * turned square, leaving a small arrow.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  place: {flexShrink: 1, alignItems: 'flex-start'},
  button: {flexDirection: 'row', alignItems: 'center', gap: 4, padding: 12, margin: -12},
  name: {flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '500'},
  // The bubble is wider than its text, which would otherwise wrap at the button's width.
  hint: {position: 'absolute', top: 20, left: 0, width: 140, alignItems: 'flex-start', pointerEvents: 'none'},
  tip: {
    width: 6,
    height: 6,
    marginLeft: 22,
    marginBottom: -3,
    backgroundColor: '$darkGray',
    transform: [{rotate: '45deg'}],
  },
  bubble: {
    paddingHorizontal: 8,
    borderRadius: '$radius_sm',
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: '$white',
    backgroundColor: '$darkGray',
  },
})
