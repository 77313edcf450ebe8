/*
 * Styles a header and its buttons. The header's height is 44 plus the top inset, which the padding
 * keeps free: an inset of 47 makes it 91 high.
 */
import {createStyle} from '@/utils/style'

/**
 * Shared by the title, the sides and the buttons, so that they stay in one line.
 */
const HEIGHT = 44

/**
 * The sides are placed absolutely, so the header's padding doesn't move them and they need the
 * inset as their `top`. One wider than 70 reaches into the title's area.
 */
export const styles = createStyle({
  header: {height: `$safeTopInset + ${HEIGHT}`, paddingTop: '$safeTopInset', backgroundColor: '$colorBackground'},
  // Equal margins keep the title in the middle of the screen, whatever stands at the sides.
  title: {height: HEIGHT, marginHorizontal: 70, alignItems: 'center', justifyContent: 'center'},
  titleText: {fontSize: 17, lineHeight: 24, fontWeight: 'bold', color: '$colorText'},
  subtitle: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
  side: {
    position: 'absolute',
    top: '$safeTopInset',
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
  },
  left: {left: 0},
  right: {right: 0},

  iconButton: {width: HEIGHT, height: HEIGHT, alignItems: 'center', justifyContent: 'center'},
  icon: {color: '$colorIconBase'},
  wordButton: {height: HEIGHT, justifyContent: 'center', paddingHorizontal: 12},
  word: {fontSize: 14, lineHeight: 20, color: '$colorText'},
})
