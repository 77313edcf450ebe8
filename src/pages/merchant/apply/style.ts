import {createStyle} from '@/utils/style'

export const styles = createStyle({
  welcome: {
    marginTop: '$cardGap',
    marginHorizontal: '$pageMargin',
    padding: 12,
    borderRadius: '$radius_common',
    fontSize: 13,
    lineHeight: 20,
    color: '#8A5A00', // amber that can be read
    backgroundColor: '$tagYellowBg',
  },
  agreements: {paddingTop: 12, paddingHorizontal: 24},

  // A form's row, of which this is the editor, ends right below it.
  licence: {alignSelf: 'stretch', gap: 8, paddingTop: 2, paddingBottom: 12},
  hint: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  // The tiles bring a margin of 4 each.
  pictures: {padding: 0, margin: -4},
  picture: {width: 96},
})
