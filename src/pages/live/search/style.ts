/*
 * Spacing for the list of rooms that a search finds.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  rooms: {paddingTop: '$cardGap'},
  room: {marginHorizontal: '$pageMargin', marginBottom: '$cardGap'},
})
