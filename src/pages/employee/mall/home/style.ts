/*
 * Styles for the quota card, a row in which the person takes the space that the quota leaves.
 */
import {createStyle} from '@/utils/style'

/**
 * The link to the rules is 18 high, and its padding of 13 above and below makes 44 to press on.
 * The equal negative margin takes those 26 back, so the card doesn't grow.
 */
export const styles = createStyle({
  card: {marginTop: 0, marginBottom: 8},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  person: {flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 4},
  name: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    maxWidth: '100%',
    paddingHorizontal: 5,
    borderRadius: 9,
    backgroundColor: '$primaryTint',
  },
  badgeText: {flexShrink: 1, fontSize: 11, lineHeight: 18, color: '$primaryDeep'},
  quota: {minWidth: 130, alignItems: 'flex-end', gap: 4},
  label: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  balance: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$primaryDeep', fontVariant: ['tabular-nums']},
  track: {alignSelf: 'stretch', borderRadius: 2, overflow: 'hidden'},
  bar: {borderRadius: 2, backgroundColor: '$primaryColor'},
  rules: {flexDirection: 'row', alignItems: 'center', gap: 2, paddingVertical: 13, marginVertical: -13},
})
