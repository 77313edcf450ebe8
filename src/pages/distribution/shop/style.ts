import {createStyle} from '@/utils/style'

const PILL = 28
const REACH = (44 - PILL) / 2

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

  reach: {alignSelf: 'flex-start', marginVertical: -REACH, paddingVertical: REACH},
  pill: {
    height: PILL,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderTopLeftRadius: PILL / 2,
    borderBottomLeftRadius: PILL / 2,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.16)',
  },
  share: {fontSize: 13, lineHeight: 18, color: '$colorTextBaseInverse'},
})
