/*
 * Styles shared by the sheet, its rows of chips and the placeholder that shows while the item
 * loads, so that the placeholder is laid out like the content.
 */
import {createStyle} from '@/utils/style'

/**
 * The placeholder needs this size as a number for its block.
 */
export const PICTURE = 96

export const styles = createStyle({
  body: {paddingHorizontal: '$pageMargin'},
  skeleton: {gap: 0, padding: 0},

  info: {flexDirection: 'row', gap: 12, paddingVertical: 12},
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderWidth: 1,
    borderColor: '$colorBorder',
    borderRadius: '$radius_common',
  },
  facts: {flex: 1, justifyContent: 'center', gap: 6},
  price: {minHeight: 25},
  values: {fontSize: 14, lineHeight: 20, color: '$colorTextSecondary'},

  row: {paddingVertical: 8},
  title: {marginBottom: 8, fontSize: 14, lineHeight: 20, color: '$colorText'},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  offered: {backgroundColor: '$colorBackground'},
  chosenText: {color: '$primaryDeep'},
})
