/*
 * Sizes and styles for the panel of product pairs. The component adds the constants up to a page
 * height, so they have to agree with the styles below.
 */
import {createStyle} from '@/utils/style'

export const MARGIN = 12
/**
 * The upper limit for the side of the square pictures.
 */
export const PICTURE_HEIGHT = 160
/** The height that a page needs besides its pictures: the name, the pill, the dots and the space between them. */
export const AROUND_PICTURE = 128
/**
 * Kept free below the cells for the dots. Together with the name (8 + 40) and the pill (12 + 28)
 * this makes 104 of the 128 around a picture; the other 24 are spare space, which centring puts
 * above and below the cells.
 */
const DOTS = 16

export const styles = createStyle({
  panel: {margin: MARGIN, borderRadius: '$radius_common', overflow: 'hidden'},
  header: {paddingHorizontal: MARGIN},
  page: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: MARGIN,
    paddingBottom: DOTS,
  },
  dot: {width: 4, height: 4, borderRadius: 2, marginHorizontal: 1, backgroundColor: '$colorBtnBorder'},
  currentDot: {backgroundColor: '$primaryColor'},

  cell: {alignItems: 'center'},
  picture: {borderRadius: '$radius_common'},
  name: {
    alignSelf: 'stretch',
    height: 40,
    marginTop: 8,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: '$colorText',
  },
  pill: {
    width: 96,
    height: 28,
    marginTop: 12,
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: '$primaryFill',
  },
  pillText: {fontSize: 12, fontWeight: '600', lineHeight: 16, textAlign: 'center', color: '$white'},
  greyName: {marginTop: 11},
  greyPill: {marginTop: 35},
})
