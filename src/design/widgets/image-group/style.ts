/*
 * Sizes and styles for a picture carousel with a caption strip laid over its lower edge, and for
 * lines of small icons with titles.
 */
import {createStyle} from '@/utils/style'

/**
 * The padding of 8 above and below leaves 72, of which an icon of 48 and a title line of 16 take
 * 64.
 */
export const CELL_HEIGHT = 88
export const ICON = {width: 48, height: 48}

export const styles = createStyle({
  carousel: {backgroundColor: '$white'},
  round: {borderRadius: 8, overflow: 'hidden'},
  strip: {position: 'absolute', right: 0, bottom: 0, left: 0, alignItems: 'center', height: 36},
  caption: {width: 158, fontSize: 14, lineHeight: 20, color: '$white', textAlign: 'center'},

  line: {flexDirection: 'row'},
  cell: {alignItems: 'center', height: CELL_HEIGHT, paddingVertical: 8},
  roundIcon: {borderRadius: 16},
  iconDot: {top: 8}, // This moves the dots below the titles.
  title: {width: 48, fontSize: 12, lineHeight: 16, color: '$colorTextSecondary', textAlign: 'center'},
})
