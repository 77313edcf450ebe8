import {createStyle} from '@/utils/style'

export const styles = createStyle({
  card: {height: 104, padding: 8},
  // Without a margin, three lines and the price fit beside the picture.
  right: {marginVertical: 0},
  names: {marginBottom: 0},
  picture: {width: 88, height: 88},
  pale: {opacity: 0.4},
  over: {position: 'absolute', top: 8, left: 8, backgroundColor: '$tagInvalidBg'},
  overText: {fontSize: 12, color: '$colorTextSecondary'},
})
