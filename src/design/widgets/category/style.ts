/*
 * Holds the looks of the category widget in three sheets: the frame with its pane, the row of top
 * categories, and the search row. All three use the same mint background, so they look like one
 * surface.
 */
import {CHIP_ROW_HEIGHT} from '@/components/product/category/style'
import {createStyle} from '@/utils/style'

const MINT = '#DDFCF8'

/**
 * The pane hides its overflow, or the lists in it would cover the rounded corner.
 */
export const styles = createStyle({
  fill: {flex: 1},
  body: {flex: 1, flexDirection: 'row', backgroundColor: MINT},
  pane: {flex: 1, borderTopRightRadius: 12, backgroundColor: '$white', overflow: 'hidden'},
  // The hint is as high as the chips that replace it, so nothing moves when they come.
  hint: {
    height: CHIP_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 12,
  },
  hintText: {flexShrink: 1, fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
})

/**
 * The ring has a transparent border until it is selected, so a selection changes only the colour
 * and moves nothing. The logo's 48 and a border of 1 on each side make up its 50.
 */
export const topStyle = createStyle({
  bar: {backgroundColor: MINT},
  row: {justifyContent: 'flex-start', alignItems: 'flex-start', paddingHorizontal: 4},
  entry: {width: 75, alignItems: 'center', gap: 5, paddingVertical: 10},
  ring: {width: 50, height: 50, borderRadius: 25, borderWidth: 1, borderColor: 'transparent'},
  selectedRing: {borderColor: '$primaryDeep'},
  logo: {width: 48, height: 48, borderRadius: 24, backgroundColor: '#F5F9F9'},
  label: {maxWidth: 74, paddingVertical: 1, paddingHorizontal: 6, borderRadius: 9},
  selectedLabel: {backgroundColor: '$primaryDeep'},
  name: {fontSize: 12, lineHeight: 16, color: '$darkGray', textAlign: 'center'},
  selectedName: {color: '$white'},
  greyRow: {flexDirection: 'row', overflow: 'hidden'},
  grey: {backgroundColor: '#C9F0EA'},
})

/**
 * The pill's radius is more than half its height of 44, so its ends are fully round.
 */
export const searchStyle = createStyle({
  row: {height: 63, justifyContent: 'center', paddingHorizontal: 12, backgroundColor: MINT},
  pill: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 4,
    borderRadius: 46,
    backgroundColor: '$colorBackground',
  },
  field: {flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 12},
  word: {flex: 1, fontSize: 14, lineHeight: 20, color: '$colorTextPlaceholder'},
})
