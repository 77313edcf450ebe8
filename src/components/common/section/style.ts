import {createStyle} from '@/utils/style'

export const styles = createStyle({
  body: {flexGrow: 1, paddingBottom: '$pageMargin'},
  card: {
    marginTop: '$cardGap',
    marginHorizontal: '$pageMargin',
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  padded: {padding: 12, gap: 12},
  flush: {overflow: 'hidden'},
  flushHead: {padding: 12, paddingBottom: 6},
  head: {flexDirection: 'row', alignItems: 'center', gap: 8},
  // The area that can be pressed reaches to the card's edge, and down to the middle of the gap below.
  reach: {paddingTop: 12, marginTop: -12, paddingBottom: 6, marginBottom: -6},
  titleBox: {flex: 1},
  title: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  extra: {maxWidth: '50%', fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  // The arrow's drawing has empty space at its sides. The margins put its tip in line with the values above and below.
  arrow: {marginLeft: -6, marginRight: -4},
})
