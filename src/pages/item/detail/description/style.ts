/*
 * Holds the styles of the tabs, the folding texts and the fact tables, along with the height to
 * which a text folds.
 */
import {createStyle} from '@/utils/style'

/**
 * Serves as the limit, the clipped height and the scroll distance in one. A text of 550 or less
 * doesn't fold.
 */
export const FOLDED_HEIGHT = 550

/**
 * `hidden` takes a closed panel out of the layout, while `waiting` only clips a block to no height
 * until those above it are measured. In the tables each row draws just its upper border and each
 * value its left one, so that lines don't double inside the frame.
 */
export const styles = createStyle({
  tabs: {flexDirection: 'row', backgroundColor: '$tabBarBackground'},
  tab: {flex: 1, height: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4},
  activeTab: {backgroundColor: '$white'},
  tabText: {fontSize: 14, lineHeight: 20, color: '$colorTextSecondary'},
  activeTabText: {fontWeight: 'bold', color: '$colorText'},
  hidden: {display: 'none'},

  waiting: {height: 0, overflow: 'hidden'},
  skeleton: {padding: 12, gap: 12},
  folded: {height: FOLDED_HEIGHT, overflow: 'hidden'},
  toggle: {height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4},
  toggleText: {fontSize: 14, lineHeight: 20, color: '$primaryDeep'},
  further: {gap: 8, paddingTop: 8},

  tables: {padding: 12, gap: 20},
  table: {borderWidth: 1, borderColor: '#DFDFDF'},
  tableTitle: {
    padding: 10,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    color: '$colorText',
    backgroundColor: '$colorBackground',
  },
  fact: {flexDirection: 'row', borderTopWidth: 1, borderTopColor: '#DFDFDF'},
  factName: {flex: 1.6, padding: 10, fontSize: 13, lineHeight: 18, textAlign: 'center', color: '$colorTextSecondary'},
  factValue: {
    flex: 2,
    padding: 10,
    borderLeftWidth: 1,
    borderLeftColor: '#DFDFDF',
    fontSize: 13,
    lineHeight: 18,
    color: '$colorText',
  },
  policy: {padding: 12},
})
