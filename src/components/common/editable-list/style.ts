/*
 * Styles for the rows of an editable list and for the delete button in its footer. The card takes
 * the width that the checkbox leaves, and the content clips it to the rounded corners.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  row: {marginTop: '$cardGap', marginHorizontal: '$pageMargin', borderRadius: '$radius_common'},
  content: {flexDirection: 'row', borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden'},
  box: {flexShrink: 0, paddingLeft: 12},
  card: {flex: 1},
  // A press anywhere on the card ticks the box.
  cover: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 44},
  delete: {backgroundColor: '$colorTextRed'},
  deleteText: {color: '$white'},

  deleteTicked: {borderColor: '$colorTextRed'},
  deleteTickedText: {color: '$colorTextRed'},
})
