/*
 * Styles the group page: the item at the top, the card with state, tip and button, and the row of
 * portraits.
 */
import {createStyle} from '@/utils/style'

/**
 * `members.tsx` repeats this size as 60 for the portraits, and 56 for the sponsor inside a border
 * of 2. Change them together.
 */
const FACE = 60

/**
 * Five seats take 5 × 60 - 4 × 16 = 236 in width. The `zIndex` of 0 on `seats` keeps the negative
 * ones of the single seats inside the row, and its top padding of 8 makes room for `sponsorTag`,
 * which sticks out by 8.
 */
export const styles = createStyle({
  item: {flexDirection: 'row'},
  picture: {borderRadius: 4},
  facts: {flex: 1, gap: 4},
  name: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  pack: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
  prices: {flexDirection: 'row', alignItems: 'baseline', gap: 6, marginTop: 'auto'},

  group: {alignItems: 'center', gap: 16, paddingVertical: 20},
  state: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8},
  stateText: {fontSize: 16, lineHeight: 24, fontWeight: '500', color: '$colorText'},
  tip: {fontSize: 14, lineHeight: 20, textAlign: 'center', color: '$colorText'},
  left: {color: '$primaryDeep'},
  button: {alignSelf: 'stretch', height: 44},

  // The first portrait covers the next one, and so on.
  seats: {flexDirection: 'row', zIndex: 0, paddingTop: 8},
  seat: {alignItems: 'center'},
  behind: {marginLeft: -16},
  face: {width: FACE, height: FACE, alignItems: 'center', justifyContent: 'center', borderRadius: FACE / 2},
  free: {borderWidth: 1, borderStyle: 'dashed', borderColor: '$colorIconAssist', backgroundColor: '$white'},
  others: {backgroundColor: '$grayBackground'},
  sign: {fontSize: 24, lineHeight: 30, color: '$colorTextSecondary'},
  sponsor: {borderWidth: 2, borderColor: '$primaryColor'},
  sponsorTag: {
    position: 'absolute',
    top: -8,
    paddingHorizontal: 6,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 16,
    color: '$white',
    backgroundColor: '$primaryDeep',
  },
})
