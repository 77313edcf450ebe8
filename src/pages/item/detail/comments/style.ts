/*
 * Holds the look of the comments section: the shop's row, the row of note cards and the bar of
 * filters. The size of a note's picture stands apart from the styles, so that the card's width
 * follows from it.
 */
import {createStyle} from '@/utils/style'

/** The picture of a note's card. */
export const NOTE = {width: 148, height: 111}

/**
 * A filter's label is 30 high (a line of 20, padding of 4 and a border of 1 on both sides), so the
 * radius of 15 makes its ends round. `chosenFilter` holds colours alone and needs `filter` beneath
 * it.
 */
export const styles = createStyle({
  comment: {gap: 8},
  all: {alignSelf: 'center', minWidth: 96},

  shop: {flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12},
  logo: {borderWidth: 1, borderColor: '$grayBackground', borderRadius: '$radius_sm'},
  shopName: {flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '500', color: '$colorText'},

  // They are cut off at the card's edge, not before it.
  notes: {marginHorizontal: -12},
  noteRow: {gap: 8, paddingHorizontal: 12},
  note: {width: NOTE.width, marginBottom: 0, borderWidth: 1, borderColor: '$colorBorder'},

  cover: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  filters: {height: 52, backgroundColor: '$white'},
  filterRow: {alignItems: 'center', flexDirection: 'row', paddingHorizontal: 8},
  filterReach: {height: 52, justifyContent: 'center', paddingHorizontal: 4},
  filter: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: '$colorBackground',
    borderRadius: 15,
    fontSize: 13,
    lineHeight: 20,
    color: '$colorTextSecondary',
    backgroundColor: '$colorBackground',
    overflow: 'hidden',
  },
  chosenFilter: {borderColor: '$primaryColor', color: '$primaryDeep', backgroundColor: '$primaryTint'},
})
