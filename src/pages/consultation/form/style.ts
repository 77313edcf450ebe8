/*
 * Holds the styles of the consultation form, together with the sizes that its layout and its
 * calculations share. `GAP` and `MORE` go into the styles and into `CHIPS_WIDTH`, so the
 * calculated width follows when one of them changes.
 */
import {deviceWidth} from '@/constants/settings'
import {themes} from '@/constants/themes'
import {createStyle} from '@/utils/style'

export const PICTURE = 55
/**
 * In `moreReach` this is added as padding and taken away again as margin. A child 28 wide can so
 * be pressed over 28 + 2 * 8 = 44 without moving its neighbours.
 */
const GAP = 8
const MORE = 28

/**
 * The room left for chips beside the `more` button. On a screen 375 wide it is 315 less two page
 * margins. It is calculated once, when the module loads.
 */
export const CHIPS_WIDTH = deviceWidth - 2 * themes.$pageMargin - 2 * 12 - GAP - MORE

/**
 * Two patients of 48.5% share a row, and `space-between` puts the remaining 3% between them. Much
 * wider cards would wrap into one column.
 */
export const styles = createStyle({
  mark: {color: '$primaryDeep'},
  remark: {fontSize: 12, fontWeight: 'normal', color: '$colorTextSecondary'},
  note: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  notice: {paddingTop: '$cardGap', paddingHorizontal: 24},

  way: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  step: {flexShrink: 1, fontSize: 11, lineHeight: 18, color: '$colorTextSecondary'},
  currentStep: {fontWeight: '600', color: '$primaryDeep'},

  patients: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: GAP, padding: 0},
  patient: {
    width: '48.5%',
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: '$colorBackground',
    borderRadius: '$radius_common',
    backgroundColor: '$colorBackground',
  },
  chosenPatient: {borderColor: '$primaryColor', backgroundColor: '$primaryTint'},
  patientSkeleton: {width: '48.5%', height: 62, borderRadius: '$radius_common'},
  who: {flex: 1, minWidth: 0, gap: 2, paddingVertical: 9, paddingLeft: 9},
  person: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4},
  name: {flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$colorText'},
  facts: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  edit: {width: 28, alignItems: 'center', justifyContent: 'center'},
  health: {fontSize: 13, lineHeight: 20, color: '$colorText'},
  toCheck: {alignSelf: 'center'},

  proof: {paddingBottom: 0},

  submit: {flex: 1, flexDirection: 'row'},

  medicine: {gap: GAP},
  product: {flexDirection: 'row', alignItems: 'center', gap: GAP},
  picture: {borderRadius: 4},
  productName: {flex: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: '$colorText'},
  diseases: {flexDirection: 'row', alignItems: 'flex-end', gap: GAP},
  chips: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: GAP},
  chip: {paddingHorizontal: 7}, // `countFitting` calculates with this padding.
  offered: {backgroundColor: '$colorBackground'},
  chosenText: {color: '$primaryDeep'},
  moreReach: {padding: GAP, margin: -GAP},
  more: {
    width: MORE,
    height: MORE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MORE / 2,
    backgroundColor: '$primaryTint',
  },
})
