import {createStyle} from '@/utils/style'

export const styles = createStyle({
  content: {gap: 8},
  text: {fontSize: 14, lineHeight: 21, color: '$colorText'},
  answer: {padding: 8, borderRadius: '$radius_common', overflow: 'hidden', backgroundColor: '$colorBackground'},
  answerText: {fontSize: 13, lineHeight: 20, color: '$colorTextSecondary'},
  // They are cut off at the card's edge, not before it.
  row: {marginRight: -12},
  pictures: {gap: 8, paddingRight: 12},
  picture: {borderRadius: '$radius_sm'},
})
