import {createStyle} from '@/utils/style'

export const styles = createStyle({
  label: {fontSize: 14, lineHeight: 20},
  chosen: {color: '$colorText'},
  placeholder: {flex: 1, fontSize: 14, textAlign: 'right', color: '$colorTextPlaceholder'},
  // The arrow looks like those in the rows of a `Section`.
  arrow: {marginLeft: 2, marginRight: -4, color: '$colorIconAssist'},
  choice: {alignSelf: 'stretch', minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4},
  choiceText: {flex: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: '$colorText', textAlign: 'right'},
  nothing: {color: '$colorTextPlaceholder'},
  // Four choices wrap to two lines on narrow phones. The negative margin removes the 5 points that the kit adds beside
  // each radio button.
  inRow: {
    minHeight: 44,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 16,
    marginHorizontal: -5,
    paddingVertical: 8,
  },
  listed: {alignSelf: 'stretch', gap: 24, marginHorizontal: -5, paddingVertical: 4},
  note: {paddingTop: '$cardGap', paddingHorizontal: 24, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  line: {height: 1, marginHorizontal: 12, backgroundColor: '$colorBorder'},
  /** Each card has its own white background. */
  cards: {overflow: 'visible', backgroundColor: 'transparent'},
})
