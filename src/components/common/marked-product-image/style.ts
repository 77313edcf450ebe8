/*
 * Places the marks over a product's picture. The small styles are also read as numbers by
 * `widthOfMarks`, so the widths of the marks must not become percentages.
 */
import {createStyle} from '@/utils/style'

/**
 * Counted once for each mark: an insured prescription medicine covers 38 + 5 + 64 + 5 = 112, or 31
 * + 5 + 52 + 5 = 93 with small marks.
 */
export const MARK_GAP = 5

/**
 * `smallMark` replaces only the width and height, so these margins stay.
 */
const mark = {marginTop: 4, marginRight: MARK_GAP}

export const styles = createStyle({
  picture: {width: 172, height: 172},
  filling: {width: '100%', height: '100%'},
  campaign: {position: 'absolute', bottom: 0, left: 0, right: 0, height: 18, borderRadius: 0},
  campaignText: {fontSize: 10},
  soldOut: {position: 'absolute', top: '50%', left: '50%'},
  // On a sold-out prescription medicine, the disc stands between the marks in the corner and the band.
  stack: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'hidden'},
  aboveBand: {flex: 1, marginTop: 22, marginBottom: 2, alignItems: 'center', justifyContent: 'center'},
  shrinking: {maxHeight: '100%'},
  bandBelow: {position: 'relative', top: 0, transform: [{translateY: 0}]},
  tightBand: {paddingVertical: 1, paddingHorizontal: 0},
  corner: {position: 'absolute', top: 0, right: 0, maxWidth: '100%', flexDirection: 'row'},
  insurance: {width: 38, height: 19},
  smallInsurance: {width: 31, height: 16},
  prescription: {...mark, flexShrink: 1, width: 64, height: 22},
  customMark: {...mark, width: 64, height: 64},
  smallMark: {width: 52, height: 16},
})
