/*
 * Styles for the card offer: a tip, a square that can be pressed, a button to go on without a
 * card, and a cross.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  column: {alignItems: 'center'},
  tip: {fontSize: 16, lineHeight: 22, color: '$white', textAlign: 'center'},
  offer: {alignItems: 'center', justifyContent: 'center'},
  picture: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  standIn: {flexGrow: 0, width: 240, borderRadius: 16, backgroundColor: '$white'},
  // This only looks like a button: the whole card can be pressed.
  get: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 20,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    color: '$white',
    textAlign: 'center',
    backgroundColor: '$primaryFill',
  },
  skip: {
    justifyContent: 'center',
    height: 44,
    paddingHorizontal: 36,
    borderWidth: 1,
    borderColor: '$white',
    borderRadius: 22,
  },
  skipText: {fontSize: 16, lineHeight: 22, color: '$white'},
  close: {marginTop: 15, padding: 7},
})
