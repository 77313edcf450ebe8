import {createStyle} from '@/utils/style'

export const styles = createStyle({
  page: {flex: 1, backgroundColor: '$white'},
  picture: {position: 'absolute', top: 0, left: 0, width: '100%', height: '100%'},
  // The button is 30 high. The padding makes it 44, so that a thumb hits it.
  skip: {position: 'absolute', top: '$safeTopInset + 3', right: 20, paddingVertical: 7},
  skipShape: {
    justifyContent: 'center',
    alignItems: 'center',
    width: 70,
    height: 30,
    borderRadius: 15,
    backgroundColor: 'rgba(0, 0, 0, .3)',
  },
  skipText: {fontSize: 16, lineHeight: 20, color: '$white', fontVariant: ['tabular-nums']},
  pressed: {opacity: 0.6},
})
