/*
 * Holds the frame shapes, the ground behind a text and three entries for each named size. The
 * component builds the names of those entries from the size, as in `mdSizeWrap`, `mdSizeText` and
 * `mdSingleSizeText`, so a new size needs all three.
 */
import {createSheet} from '@/kit/theme'

const centred = {justifyContent: 'center', alignItems: 'center'} as const

/**
 * A radius beyond half the side gives a full circle, so 999 serves all the named sizes alike.
 */
export const styles = createSheet({
  avatarCircleWrap: {...centred, borderRadius: 999},
  avatarSquareWrap: {...centred, borderRadius: 5},
  ground: {backgroundColor: '$color_text_caption'},

  xsSizeWrap: {width: '$avatar_size_xs', height: '$avatar_size_xs'},
  xsSizeText: {fontSize: 10, textAlign: 'center'},
  xsSingleSizeText: {fontSize: 16},
  smSizeWrap: {width: '$avatar_size_sm', height: '$avatar_size_sm'},
  smSizeText: {fontSize: 13, textAlign: 'center'},
  smSingleSizeText: {fontSize: 21},
  mdSizeWrap: {width: '$avatar_size_md', height: '$avatar_size_md'},
  mdSizeText: {fontSize: 19, textAlign: 'center'},
  mdSingleSizeText: {fontSize: 32},
  lgSizeWrap: {width: '$avatar_size_lg', height: '$avatar_size_lg'},
  lgSizeText: {fontSize: 24, textAlign: 'center'},
  lgSingleSizeText: {fontSize: 36},
  xlSizeWrap: {width: '$avatar_size_xl', height: '$avatar_size_xl'},
  xlSizeText: {fontSize: 28, textAlign: 'center'},
  xlSingleSizeText: {fontSize: 44},
})
