import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // The buttons begin at the right, and wrap to rows below. The gaps make each row high enough for a thumb.
  row: {
    flex: 1,
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    columnGap: 6,
    rowGap: 14,
    minHeight: 44,
    paddingVertical: 7,
  },
  highRow: {paddingVertical: 0},
  button: {paddingHorizontal: 10},
  apart: {marginRight: 'auto'},
  mainButton: {minWidth: 76},
  highButton: {height: 44, minWidth: 104, paddingHorizontal: 20},
  main: {fontSize: 13},
  highMain: {fontSize: 14},
  plain: {fontSize: 13, color: '$colorTextSecondary'},
})
