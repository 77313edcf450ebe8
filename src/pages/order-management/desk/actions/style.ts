import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // A card has room above and below already.
  bar: {flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: -7},
  busy: {opacity: 0.6},
  more: {minHeight: 44, justifyContent: 'center'},
  moreText: {fontSize: 13, color: '$colorTextSecondary'},
  /** The first at the right end. What finds no room goes below it. */
  buttons: {
    flex: 1,
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    alignContent: 'center',
    columnGap: 6,
    rowGap: 8,
    minHeight: 44,
    paddingVertical: 7,
  },
  button: {paddingHorizontal: 10},
  text: {fontSize: 13, color: '$colorTextSecondary'},
  nextText: {fontSize: 13, color: '$primaryDeep'},

  reasons: {height: 464},
})
