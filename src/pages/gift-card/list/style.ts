/*
 * Styles for the usage button in a card and for the placeholders of the list.
 */
import {createStyle} from '@/utils/style'

/**
 * The button's outline is 24 high, its touch area 44. The negative margins let that take only 36
 * in the layout, which just fits the card's band.
 */
export const styles = createStyle({
  reach: {justifyContent: 'center', height: 44, marginVertical: -4},
  uses: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingVertical: 3,
    paddingLeft: 8,
    paddingRight: 4,
    borderWidth: 1,
    borderColor: '$white',
    borderRadius: '$radius_sm',
  },
  usesText: {color: '$white', fontSize: 12, lineHeight: 16},
  skeleton: {gap: 12, paddingHorizontal: '$pageMargin', paddingVertical: 0},
  cardSkeleton: {alignSelf: 'stretch', width: 'auto', height: 148, borderRadius: '$radius_common'},
})
