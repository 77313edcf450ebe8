/*
 * Styles the reward banner, a box of fixed height with two pale discs. The larger one lies partly
 * outside, and the banner's `overflow` cuts it off.
 */
import {createStyle} from '@/utils/style'

const disc = {position: 'absolute', backgroundColor: 'rgba(255, 255, 255, 0.16)'} as const

/**
 * The smaller disc takes 24 + 80 = 104 on the right, so the padding of 116 keeps the words 12 away
 * from it.
 */
export const styles = createStyle({
  banner: {
    width: 'auto',
    height: 130,
    marginTop: '$cardGap',
    marginHorizontal: '$pageMargin',
    justifyContent: 'center',
    borderRadius: '$radius_common',
    overflow: 'hidden',
  },
  largeDisc: {...disc, top: -46, right: -36, width: 200, height: 200, borderRadius: 100},
  disc: {
    ...disc,
    top: 25,
    right: 24,
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
  },
  words: {gap: 6, paddingLeft: 20, paddingRight: 116},
  title: {fontSize: 20, lineHeight: 26, fontWeight: '600', color: '$white'},
  hint: {fontSize: 13, lineHeight: 18, color: '$white'},
})
