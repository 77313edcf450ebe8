/*
 * Sets the spacing of the thread's head and the band below it.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  head: {padding: '$pageMargin', paddingBottom: 12},
  band: {height: 8, backgroundColor: '$colorBackground'},
})
