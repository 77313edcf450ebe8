/*
 * Lays out the header as a row that begins below the safe area's top inset.
 */
import {createStyle} from '@/utils/style'

/**
 * The area that can be pressed is 44 high and the box in its middle 34, so presses up to 5 above
 * or below the box still count.
 */
const HEIGHT = 44
const BOX = 34
const middle = {flexDirection: 'row', alignItems: 'center'} as const

export const styles = createStyle({
  header: {...middle, height: `$safeTopInset + ${HEIGHT}`, paddingTop: '$safeTopInset', backgroundColor: '$white'},
  // Without buttons, the box keeps its distance to the screen's edge.
  right: {...middle, minWidth: '$pageMargin'},
  reach: {flex: 1, minWidth: 0, height: HEIGHT, justifyContent: 'center', borderRadius: HEIGHT / 2},
  box: {
    ...middle,
    height: BOX,
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: BOX / 2,
    backgroundColor: '$colorBackground',
  },
  icon: {color: '$colorIconAssist'},
  word: {flex: 1, fontSize: 14, lineHeight: 20, color: '$colorText'},
  placeholder: {color: '$colorTextSecondary'},
})
