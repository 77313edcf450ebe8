/*
 * Styles for the card's channel line, its dashed divider and the head of the goods.
 */
import {createStyle} from '@/utils/style'

/**
 * `fold` is 44 high for an easy press, but its margins of -12 above and below leave 44 - 24 = 20
 * in the row. That equals the line height of `goodsTitle`, so the head grows no taller.
 */
export const styles = createStyle({
  channel: {flexDirection: 'row', alignItems: 'center', gap: 6},
  colour: {width: 4, height: 16, borderRadius: 2},
  channelName: {flex: 1, minWidth: 0, fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  dashes: {height: 1, borderWidth: 1, borderStyle: 'dashed', borderColor: '$colorBorder'},

  goodsHead: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  goodsTitle: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: '$colorText'},
  fold: {justifyContent: 'center', height: 44, marginVertical: -12, paddingLeft: 12},
  foldText: {fontSize: 13, lineHeight: 18, color: '$primaryDeep'},
  quiet: {color: '$colorTextSecondary'},
  buttonText: {fontSize: 12},
})
