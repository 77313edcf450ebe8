import {createStyle} from '@/utils/style'

/** The size of a title that the operator has drawn. */
export const OWN_TITLE = {width: 100, height: 47}

export const styles = createStyle({
  card: {overflow: 'hidden'},
  list: {paddingHorizontal: 6, paddingBottom: 4},

  header: {height: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8},
  title: {flexDirection: 'row', alignItems: 'center', gap: 3, paddingLeft: 2},
  ownTitle: {...OWN_TITLE, maxWidth: '30%'}, // On the narrowest phones, the countdown needs the rest of the row.
  bolt: {width: 12, height: 19},
  titleText: {fontSize: 17, lineHeight: 24, fontWeight: '900', fontStyle: 'italic', color: '$colorTextRed'},

  band: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6},
  countdown: {flexShrink: 1},
  time: {flexDirection: 'row', alignItems: 'center', gap: 1},
  // On narrow phones, the days stand below the label.
  labels: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: 2,
    marginRight: 3,
  },
  label: {fontSize: 11, lineHeight: 14, textAlign: 'right', color: '$colorTextSecondary'},
  box: {
    width: 15,
    height: 19,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: '$colorTextRed',
  },
  digit: {fontSize: 12, lineHeight: 16, fontWeight: '800', color: '$white'},
  colon: {width: 6, fontSize: 12, lineHeight: 16, fontWeight: '800', textAlign: 'center', color: '$colorTextRed'},
  more: {flexShrink: 0, fontSize: 12, lineHeight: 16, color: '$gray'},
})
