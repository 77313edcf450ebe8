import {createStyle} from '@/utils/style'

export const styles = createStyle({
  content: {gap: 8},
  text: {fontSize: 14, lineHeight: 21, color: '$colorText'},
  answer: {padding: 8, borderRadius: '$radius_common', backgroundColor: '$colorBackground'},
  answerText: {fontSize: 13, lineHeight: 20, color: '$colorTextSecondary'},
  pictures: {gap: 8},
  picture: {borderRadius: '$radius_sm'},
})
