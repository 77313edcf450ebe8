import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // The card has room above and below already.
  bar: {flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: -7},
  more: {minHeight: 44, justifyContent: 'center'},
  moreText: {fontSize: 13, color: '$colorTextSecondary'},

  reasons: {height: 464},
})
