/*
 * Blocks with a theme background, rounded or fully round, and the rows, columns and tiles that
 * arrange them. The radius of 999 turns a square block into a circle and a flat one into a pill.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  shapes: {overflow: 'hidden'},
  page: {flex: 1},
  block: {borderRadius: '$radius_sm', backgroundColor: '$skeletonBackground'},
  round: {borderRadius: 999},
  line: {marginVertical: 3},
  pair: {height: 20, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  beside: {flexDirection: 'row', gap: 12},
  lines: {flex: 1, gap: 12, paddingVertical: 3},
  last: {marginTop: 'auto'},
  end: {alignSelf: 'flex-end'},
  tiles: {flexDirection: 'row', gap: '$cardGap', marginHorizontal: '$pageMargin'},
  tile: {flex: 1, marginHorizontal: 0},
  square: {width: '100%', aspectRatio: 1},
})
