/*
 * A list padding of 7 and a card margin of 4 put the outer cards 11 from the edge.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  list: {paddingHorizontal: 7},
  card: {marginHorizontal: 4, marginBottom: 8},
})
