import {SafeTopInset} from '@/constants/settings'
import {createStyle} from '@/utils/style'

const HEADER = 44
const BOX = 32
const middle = {flexDirection: 'row', alignItems: 'center'} as const

export const styles = createStyle({
  header: {
    ...middle,
    height: HEADER + SafeTopInset,
    paddingTop: SafeTopInset,
    paddingRight: '$pageMargin',
    backgroundColor: '$white',
  },
  reach: {flex: 1, height: HEADER, justifyContent: 'center', borderRadius: HEADER / 2},
  box: {
    ...middle,
    height: BOX,
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: BOX / 2,
    backgroundColor: '$searchBarFillAssist',
  },
  searchIcon: {color: '$colorIconAssist'},
  word: {flex: 1, fontSize: 14, lineHeight: 20, color: '$colorTextBase'},
  placeholder: {color: '$colorTextNote'},
  rooms: {paddingTop: '$cardGap'},
  room: {marginHorizontal: '$pageMargin', marginBottom: '$cardGap'},
})

export const panelStyles = createStyle({
  sheet: {height: '100%', maxHeight: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0},
  header: {...middle, height: HEADER, paddingLeft: '$pageMargin'},
  cancel: {height: HEADER, justifyContent: 'center', paddingHorizontal: '$pageMargin'},
  cancelText: {fontSize: 14, lineHeight: 20, color: '$colorTextBase'},

  suggestion: {height: 44, justifyContent: 'center', marginHorizontal: '$pageMargin'},
  suggestionText: {fontSize: 14, lineHeight: 20, color: '$colorTextBase'},

  historyHead: {...middle, height: 44, justifyContent: 'space-between', paddingLeft: '$pageMargin'},
  historyTitle: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$colorTextBase'},
  delete: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  // Each word can be hit as far as the middle of the gaps around it.
  words: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 7},
  wordReach: {maxWidth: '100%', padding: 5},
  word: {
    height: BOX,
    paddingHorizontal: 14,
    borderRadius: BOX / 2,
    fontSize: 13,
    lineHeight: BOX,
    color: '$colorTextBase',
    backgroundColor: '$searchBarFillAssist',
  },
})

/** Laid over the kit's search bar. */
export const searchBarStyles = createStyle({
  wrapper: {flex: 1, height: HEADER, paddingVertical: 6, paddingHorizontal: 0},
  inputWrapper: {paddingLeft: 12, paddingRight: 0, borderRadius: BOX / 2, backgroundColor: '$searchBarFillAssist'},
  reach: {top: -6, bottom: -6},
  input: {height: BOX, paddingRight: 30, fontSize: 14, color: '$colorTextBase'},
})
