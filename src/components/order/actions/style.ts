import {createStyle} from '@/utils/style'

export const styles = createStyle({
  bar: {flexDirection: 'row', alignItems: 'flex-start', gap: 8},
  inBottomBar: {flex: 1},
  // A card has room above and below already.
  inCard: {marginVertical: -7},
  more: {fontSize: 13, lineHeight: 44, color: '$colorTextSecondary'},
})
