/*
 * Places the cart button and its badge. The padding of 2 widens the area for presses, and the
 * margin of -2 cancels it, so the disc still stands 11 from the right.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  button: {position: 'absolute', right: 11, bottom: 200, padding: 2, margin: -2},
  disc: {
    width: 41,
    height: 41,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 21,
    backgroundColor: '$white',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.18)',
  },
  badge: {
    position: 'absolute',
    top: -1,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: '#f72323',
  },
  count: {fontSize: 10, lineHeight: 13, color: '$white', fontVariant: ['tabular-nums']},
})
