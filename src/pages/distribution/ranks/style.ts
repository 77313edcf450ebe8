/*
 * Styles for the whole ranking page, from the banner to the medals. Some work only in combination:
 * medalText is laid over placeText, and count has neither font size nor color because Score adds
 * them.
 */
import {createStyle} from '@/utils/style'

/**
 * The const assertion keeps the literal types, as a plain string wouldn't fit these style
 * properties.
 */
const middle = {flexDirection: 'row', alignItems: 'center'} as const

/**
 * The medal's number must sit on its coin, whose center is at 15 of 24 units, or 17.5 of 28. With
 * a margin of 7 and a line of 14, centering puts the number's middle at 17.5 too.
 */
export const styles = createStyle({
  banner: {gap: 4, paddingVertical: 20, paddingHorizontal: 16, overflow: 'hidden'},
  picture: {position: 'absolute', right: -8, bottom: -24},
  title: {fontSize: 24, lineHeight: 32, fontWeight: '600', color: '$white'},
  span: {fontSize: 12, lineHeight: 18, color: '$white', fontVariant: ['tabular-nums']},

  own: {...middle, marginBottom: '$cardGap'},
  ownWords: {flex: 1, gap: 2},
  ownName: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  ownRank: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  ownNumber: {fontWeight: '600', color: '$primaryDeep'},

  row: {
    ...middle,
    height: 64,
    gap: 12,
    marginHorizontal: '$pageMargin',
    paddingHorizontal: 12,
    borderBottomColor: '$colorBorder',
    backgroundColor: '$white',
  },
  first: {borderTopLeftRadius: '$radius_common', borderTopRightRadius: '$radius_common'},
  last: {borderBottomLeftRadius: '$radius_common', borderBottomRightRadius: '$radius_common'},
  divided: {borderBottomWidth: 0.5},
  name: {flex: 1, fontSize: 14, lineHeight: 20, color: '$colorText'},
  count: {lineHeight: 22, fontVariant: ['tabular-nums']},

  place: {width: 28, height: 28, alignItems: 'center', justifyContent: 'center'},
  medal: {position: 'absolute', width: 28, height: 28},
  placeText: {fontSize: 14, lineHeight: 20, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
  medalText: {marginTop: 7, fontSize: 11, lineHeight: 14, fontWeight: '700', color: '#6B4300'},
})
