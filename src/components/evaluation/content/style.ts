import {createStyle} from '@/utils/style'

export const styles = createStyle({
  content: {gap: 8},
  text: {fontSize: 14, lineHeight: 21, color: '$colorText'},
  answer: {padding: 8, borderRadius: '$radius_common', overflow: 'hidden', backgroundColor: '$colorBackground'},
  answerText: {fontSize: 13, lineHeight: 20, color: '$colorTextSecondary'},
  // The row reaches the card's edge, so that pictures are cut off there while scrolling.
  row: {marginRight: -12},
  pictures: {gap: 8, paddingRight: 12},
  picture: {borderRadius: '$radius_sm'},
})
