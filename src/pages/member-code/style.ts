/*
 * Centres the code, and lets the page scroll when it is taller than the screen.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  content: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: '$pageMargin'},
})
