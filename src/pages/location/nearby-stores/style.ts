/*
 * Styles for the page of nearby stores: its top bar, label filter, drawer, map and cards. Values
 * that begin with `$` name theme values instead of literal ones.
 */
import {createStyle} from '@/utils/style'

/**
 * Some sizes depend on each other. `tags` is 43 high because the filter's 44 include a border of
 * 1. Three chips of 30% leave 10% of the row for two gaps of 9. `here` is a circle, as its radius
 * of 10 is half its width.
 */
export const styles = createStyle({
  top: {flexDirection: 'row', backgroundColor: '$white'},
  search: {flex: 1, paddingRight: 0},
  mode: {height: 44, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12},
  modeText: {fontSize: 13, lineHeight: 18, color: '$colorText'},

  filter: {
    height: 44,
    flexDirection: 'row',
    backgroundColor: '$white',
    borderTopWidth: 1,
    borderTopColor: '$colorBorder',
  },
  tags: {height: 43, alignItems: 'center', gap: 8, paddingHorizontal: 12},
  tag: {alignSelf: 'center', height: 24, paddingHorizontal: 8, borderRadius: 12, backgroundColor: '$primaryTint'},
  tagText: {fontSize: 12, lineHeight: 24, color: '$primaryDeep'},
  open: {flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12},

  drawer: {width: '80%'},
  drawerTitle: {padding: 12, fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  choices: {flex: 1},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 9, paddingHorizontal: 12},
  chip: {width: '30%', paddingHorizontal: 4},
  free: {backgroundColor: '$colorBackground'},

  map: {height: 250},
  here: {
    width: 20,
    height: 20,
    borderWidth: 3,
    borderColor: '$white',
    borderRadius: 10,
    backgroundColor: '#1296FB',
    boxShadow: '0 0 0 6px rgba(18, 150, 251, 0.2), 0 1px 4px rgba(0, 0, 0, 0.3)',
  },

  list: {paddingTop: 8},
  card: {marginHorizontal: '$pageMargin'},
})
