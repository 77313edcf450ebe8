import {createStyle} from '@/utils/style'

export const NOTE_COVER = {width: 148, height: 111}

export const styles = createStyle({
  // The row scrolls as far as the card's edge.
  notes: {marginHorizontal: -12},
  noteRow: {gap: 8, paddingHorizontal: 12},
  note: {width: NOTE_COVER.width, marginBottom: 0, borderWidth: 1, borderColor: '$colorBorder'},
})
