import {createStyle} from '@/utils/style'

/** The picture of a note's card. */
export const NOTE = {width: 148, height: 111}

export const styles = createStyle({
  // They are cut off at the card's edge, not before it.
  notes: {marginHorizontal: -12},
  noteRow: {gap: 8, paddingHorizontal: 12},
  note: {width: NOTE.width, marginBottom: 0, borderWidth: 1, borderColor: '$colorBorder'},
})
