/*
 * Styles for the shop's page and its band. The band has no padding on the right, so the share pill
 * can reach the edge, while `words` keeps its own distance.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  list: {paddingBottom: '$pageMargin'},
  row: {marginTop: '$cardGap', marginHorizontal: '$pageMargin'},

  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingLeft: '$pageMargin',
    backgroundColor: '$white',
  },
  words: {flex: 1, paddingRight: '$pageMargin'},
  name: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  desc: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},

  share: {alignSelf: 'flex-start'},
})
