/*
 * Styles of the prescription page: the banner with status and disc, the medicines and the closing
 * notice. The banner is 134 high, but its lowest 24 are padding that the first card covers, so its
 * content is centred in the upper 110.
 */
import {createStyle} from '@/utils/style'

/** The first card covers this much of the banner's lower end. */
const OVERLAP = 24

/**
 * In a medicine's heading the name may shrink, while the number of packs keeps its width. The disc
 * is round because its radius of 34 is half its side.
 */
export const styles = createStyle({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 134,
    paddingHorizontal: 24,
    paddingBottom: OVERLAP,
    marginBottom: -OVERLAP,
  },
  status: {fontSize: 20, lineHeight: 28, fontWeight: '600', color: '$white'},
  disc: {
    width: 68,
    height: 68,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 34,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },

  medicine: {gap: 4},
  heading: {flexDirection: 'row', justifyContent: 'space-between', gap: 12},
  name: {flexShrink: 1, minWidth: 0, fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$colorText'},
  packs: {flexShrink: 0},
  note: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  usage: {flexDirection: 'row', gap: 4},
  dose: {flexShrink: 1},
  rule: {height: 1, backgroundColor: '$colorBorder'},

  notice: {paddingTop: 12, paddingHorizontal: 24, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
})
