/*
 * Gives the scan page a black background that fills the screen.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  page: {flex: 1, backgroundColor: '#000'},
})
