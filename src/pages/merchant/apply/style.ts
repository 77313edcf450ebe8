import {createStyle} from '@/utils/style'

export const styles = createStyle({
  welcome: {
    marginTop: '$cardGap',
    marginHorizontal: '$pageMargin',
    padding: 12,
    borderRadius: '$radius_common',
    fontSize: 13,
    lineHeight: 20,
    color: '#8A5A00', // This amber is dark enough to read.
    backgroundColor: '$tagYellowBg',
  },
  agreements: {paddingTop: 12, paddingHorizontal: 24},

  // The form's row ends right below this field, so the field brings its own padding.
  licence: {alignSelf: 'stretch', gap: 8, paddingTop: 2, paddingBottom: 12},
  hint: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  // Each tile has a margin of 4.
  pictures: {padding: 0, margin: -4},
  picture: {width: 96},
})
