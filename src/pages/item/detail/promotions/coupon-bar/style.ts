import {createStyle} from '@/utils/style'

export const styles = createStyle({
  card: {flexDirection: 'row', alignItems: 'center'},
  bar: {flex: 1},
  // Long names stand below each other, because the end of a name tells what the coupon is worth.
  names: {flexDirection: 'row', flexWrap: 'wrap', gap: 6},
  ticket: {maxWidth: '100%', paddingHorizontal: 6, borderRadius: '$radius_sm', backgroundColor: '$colorTextRed'},
  name: {fontSize: 12, lineHeight: 20, color: '$white'},
  // The button takes presses up to the card's edge.
  reach: {height: 44, justifyContent: 'center', marginVertical: -12, marginRight: -12},
  all: {
    height: 24,
    paddingLeft: 10,
    paddingRight: 8,
    borderTopLeftRadius: 12,
    borderBottomLeftRadius: 12,
    backgroundColor: '$colorTextRed',
  },
  allText: {fontSize: 12, lineHeight: 24, color: '$white'},
})
