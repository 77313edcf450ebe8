import {createStyle} from '@/utils/style'

const BOX_WIDTH = 28

export const styles = createStyle({
  body: {paddingBottom: '$pageMargin'},
  // As high as the banner that most operators put there.
  banner: {
    height: 'auto',
    aspectRatio: 351 / 132,
    marginTop: 6,
    marginHorizontal: '$pageMargin',
    borderRadius: '$radius_common',
  },

  term: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  goal: {color: '$primaryDeep'},
  reach: {paddingVertical: 12, marginVertical: -12},

  agreement: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingLeft: BOX_WIDTH},
  checkbox: {marginLeft: -BOX_WIDTH}, // a title that doesn't fit beside the text stands below it
  agreementLink: {flexShrink: 1, paddingVertical: 12, marginVertical: -4},
  agreementTitle: {fontSize: 13, lineHeight: 18, color: '$primaryDeep'},
})

export const checkboxStyles = createStyle({
  checkedLabel: {fontSize: 13, lineHeight: 18, color: '$colorText'},
})
