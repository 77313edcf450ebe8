/*
 * Styles for a membership card of fixed height with a tilted crown, a row for the person, and a
 * wrapping grid of rights.
 */
import {createStyle} from '@/utils/style'

/**
 * The name and the date line share this colour, so both change together.
 */
const PRINT = '#5C3D0A'

/**
 * The card clips the crown, which reaches 24 beyond its right edge. A right takes a quarter of the
 * width, so a fifth one wraps to a new row. The badge's radius of 9 is half its line height of 18,
 * which rounds its ends fully.
 */
export const styles = createStyle({
  card: {
    height: 140,
    marginHorizontal: '$pageMargin',
    padding: 16,
    justifyContent: 'space-between',
    borderRadius: 12,
    overflow: 'hidden',
  },
  crown: {position: 'absolute', top: 24, right: -24, transform: [{rotate: '-14deg'}]},
  person: {flexDirection: 'row', alignItems: 'center', gap: 12},
  ring: {borderWidth: 2, borderRadius: 22, borderColor: '#B8862F'},
  expired: {borderColor: '$white'},
  names: {flex: 1, alignItems: 'flex-start', gap: 2},
  name: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: PRINT},
  badge: {
    paddingHorizontal: 8,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    fontWeight: '700',
    color: '$vipColor',
    backgroundColor: '#1F2A2C',
  },
  until: {fontSize: 13, lineHeight: 18, color: PRINT},

  rights: {flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -8},
  right: {width: '25%', maxWidth: '25%'},
  open: {height: 44, paddingVertical: 0, marginTop: 16, marginBottom: 8, marginHorizontal: '$pageMargin'},
})
