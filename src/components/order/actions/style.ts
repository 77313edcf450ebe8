import {createStyle} from '@/utils/style'

export const styles = createStyle({
  bar: {flexDirection: 'row', alignItems: 'flex-start', gap: 8},
  inBottomBar: {flex: 1},
  // The negative margin takes back a part of the card's own padding.
  inCard: {marginVertical: -7},
  more: {fontSize: 13, lineHeight: 44, color: '$colorTextSecondary'},
})
