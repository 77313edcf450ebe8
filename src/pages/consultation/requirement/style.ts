import {createStyle} from '@/utils/style'

export const styles = createStyle({
  steps: {paddingBottom: 2},
  refused: {
    marginTop: '$cardGap',
    marginHorizontal: '$pageMargin',
    padding: 12,
    borderRadius: '$radius_common',
    fontSize: 13,
    lineHeight: 18,
    color: '$colorTextRed',
    backgroundColor: '$white',
  },
  people: {backgroundColor: '$colorBackground'},
})
