/*
 * Styles the pill and the area around it that reacts to touch.
 */
import {createStyle} from '@/utils/style'

const HEIGHT = 28
/**
 * (44 - 28) / 2 = 8. The padding adds 8 above and below, and the equal negative margin keeps the
 * height in the layout at 28.
 */
const REACH = (44 - HEIGHT) / 2

export const styles = createStyle({
  reach: {marginVertical: -REACH, paddingVertical: REACH},
  pill: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderTopLeftRadius: HEIGHT / 2,
    borderBottomLeftRadius: HEIGHT / 2,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.16)',
  },
  text: {fontSize: 13, lineHeight: 18, fontVariant: ['tabular-nums'], color: '$amberInk'},
})
