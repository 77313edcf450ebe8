/*
 * Styles of the tab bar in `StaffMall`, and of a page top with a row and a rounded search field.
 * `pressed` and `chosen` hold just what differs, since they are laid over `tab` and `label`. The
 * component adds the bar's lower padding, because it depends on the screen's inset.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  body: {flex: 1},
  bar: {flexDirection: 'row', borderTopWidth: 1, borderTopColor: '$colorBorder', backgroundColor: '$white'},
  tab: {flex: 1, height: 50, alignItems: 'center', justifyContent: 'center', gap: 2},
  pressed: {opacity: 0.5},
  label: {fontSize: 11, lineHeight: 14, textAlign: 'center', color: '$colorTextSecondary'},
  chosen: {color: '$primaryDeep'},

  top: {paddingTop: '$safeTopInset + 8'},
  place: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginLeft: '$pageMargin',
  },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: '$pageMargin',
    marginBottom: 8,
    paddingRight: 2,
    borderRadius: 16,
    backgroundColor: '$white',
  },
})
