/*
 * Styles the popover's box, its arrow and the rows in it. The arrow is a square without content,
 * made of its borders alone, and each side of the box has an entry that moves and turns it.
 */
import {StyleSheet} from 'react-native'
import {createSheet} from '@/kit/theme'
import {POPOVER_TRIANGLE_WIDTH as SIZE} from './place'

/**
 * White fills the square's upper right half, so its point faces 45 degrees clockwise from straight
 * up. A turn of 135deg makes that 180, which is down, as needed on the box's lower edge. In the
 * same way -45deg points up, 45deg right and -135deg left.
 */
const turned = (rotate: string) => ({transform: [{rotate}]})

/**
 * The square measures twice `SIZE` each way, so an offset of `-SIZE` puts its centre on the box's
 * edge, with half of it outside. Where it starts at 50%, a margin of `-SIZE` centres it along that
 * edge.
 */
export const styles = createSheet({
  // The anchor is only as wide as its content, because the box stands right beside it.
  anchor: {alignItems: 'flex-start'},
  box: {position: 'absolute', borderRadius: '$radius_md', backgroundColor: '#fff'},
  unplaced: {opacity: 0},

  // Two of the four borders are white. Turned, they make the point of the arrow.
  triangleStyle: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderWidth: SIZE,
    borderTopColor: '#fff',
    borderRightColor: '#fff',
    borderBottomColor: 'transparent',
    borderLeftColor: 'transparent',
    borderTopRightRadius: 2,
    boxShadow: '1px -1px 1px rgba(0, 0, 0, 0.06)',
  },
  top: {left: '50%', bottom: -SIZE, marginLeft: -SIZE, ...turned('135deg')},
  topLeft: {left: 12, bottom: -SIZE, ...turned('135deg')},
  topRight: {right: 12, bottom: -SIZE, ...turned('135deg')},
  bottom: {left: '50%', top: -SIZE, marginLeft: -SIZE, ...turned('-45deg')},
  bottomLeft: {left: 12, top: -SIZE, ...turned('-45deg')},
  bottomRight: {right: 12, top: -SIZE, ...turned('-45deg')},
  left: {top: '50%', right: -SIZE, marginTop: -SIZE, ...turned('45deg')},
  right: {top: '50%', left: -SIZE, marginTop: -SIZE, ...turned('-135deg')},

  scrollView: {borderRadius: '$radius_md'},
  pressed: {backgroundColor: '#f0f0f0'},
  popoverItem: {flexDirection: 'row', alignItems: 'center', marginHorizontal: 12, paddingVertical: 12},
  itemText: {flexShrink: 1, fontSize: '$font_size_base', lineHeight: 20, color: '$color_text_base'},
  marginRightStyle: {marginRight: 12},
  redDotStyle: {width: 6, height: 6, marginLeft: 2, borderRadius: 3, backgroundColor: '#df3409'},
  thinLineStyle: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: StyleSheet.hairlineWidth,
    backgroundColor: '#e5e5e5',
  },
})
