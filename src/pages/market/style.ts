/*
 * Styles the market's header, which is white with a grey search box unless `filled` and
 * `whiteSearch` are laid over it. The search box takes the width that the label leaves, and the
 * negative margin lets the top row reach 12 further right.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  header: {paddingTop: '$safeTopInset', paddingBottom: 10, paddingHorizontal: '$pageMargin', backgroundColor: '$white'},
  filled: {backgroundColor: '$linearStart'},
  top: {height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginRight: -12},
  row: {flexDirection: 'row', alignItems: 'center', gap: 10},
  label: {height: 32, flexDirection: 'row', alignItems: 'center', gap: 4},
  courier: {width: 26, height: 26},
  labelText: {fontSize: 17, lineHeight: 24, fontWeight: '700'},
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 2,
    borderRadius: 16,
    backgroundColor: '#F2F4F4',
  },
  whiteSearch: {backgroundColor: '$white'},
})
