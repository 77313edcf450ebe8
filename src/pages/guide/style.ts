/*
 * Styles for the slides, their dots and the closing button of the guide.
 */
import {SafeBottomInset} from '@/constants/settings'
import {createStyle} from '@/utils/style'

/**
 * `current` has to follow `dot` in the style array, as it overrides width and colour and makes the
 * dot a pill of 20 by 8. With the padding of 7, the visible button sits 80 above the safe inset.
 */
export const styles = createStyle({
  slide: {flex: 1, alignItems: 'center', justifyContent: 'space-between', paddingTop: 92, paddingBottom: 40},
  text: {paddingHorizontal: 24, fontSize: 20, lineHeight: 28, fontWeight: '500', color: '#333', textAlign: 'center'},
  dots: {flexDirection: 'row', gap: 8},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: 'rgba(0, 0, 0, 0.2)'},
  current: {width: 20, backgroundColor: '$primaryColor'},
  // The button is 30 high. The padding makes it 44, so that a thumb hits it.
  finish: {position: 'absolute', right: 20, bottom: SafeBottomInset + 73, paddingVertical: 7},
  finishShape: {
    justifyContent: 'center',
    alignItems: 'center',
    minWidth: 70,
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  finishText: {fontSize: 16, lineHeight: 20, color: '$white'},
  pressed: {opacity: 0.6},
})
