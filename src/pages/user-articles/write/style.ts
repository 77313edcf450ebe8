import {createStyle} from '@/utils/style'
import {SIDE} from './places'

export const styles = createStyle({
  pictures: {padding: 8, paddingBottom: 12},
  grid: {flexDirection: 'column', padding: 0},
  cell: {position: 'absolute'},
  // Letting go of a dragged picture must not count as a press on it.
  held: {zIndex: 1, pointerEvents: 'none'},
  tile: {width: 'auto', paddingTop: 4, paddingBottom: 0, paddingHorizontal: 4},
  picture: {width: SIDE, borderRadius: '$radius_common'},

  typed: {fontSize: 14, lineHeight: 20},
  // The title is a single line, centred in a field of 44. The negative margin brings it as close to its label as the
  // first line of the text.
  typedTitle: {fontSize: 14, lineHeight: 20, marginVertical: -12},

  products: {flexDirection: 'row', gap: 4},
  product: {borderRadius: '$radius_sm'},

  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: '$pageMargin',
    backgroundColor: '$primaryTint',
  },
  hintText: {flex: 1, fontSize: 13, lineHeight: 18, color: '$colorText'},
  hintReach: {minHeight: 44, justifyContent: 'center'},
  hintLink: {fontSize: 13, lineHeight: 18, fontWeight: '500', color: '$primaryDeep'},
  hintClose: {width: 40, height: 44, alignItems: 'center', justifyContent: 'center'},
  hintCross: {color: '$colorIconBase'},
})
