import {createStyle} from '@/utils/style'

/** The first card covers this much of the banner's lower end. */
const OVERLAP = 24

export const styles = createStyle({
  banner: {
    minHeight: 134,
    justifyContent: 'center',
    gap: 6,
    paddingTop: 16,
    paddingHorizontal: 24,
    paddingBottom: OVERLAP + 16,
    marginBottom: -OVERLAP,
  },
  heading: {flexDirection: 'row', alignItems: 'center', gap: 8},
  status: {fontSize: 20, lineHeight: 28, fontWeight: '600', color: '$white'},
  tip: {fontSize: 13, lineHeight: 18, color: '$white'},
  licence: {width: 72, height: 72, borderRadius: 4},
})
