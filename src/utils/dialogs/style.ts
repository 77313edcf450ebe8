/*
 * Button styles of the dialogs. `quiet` sets only a text colour, while the others set a background
 * as well.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  filled: {fontWeight: '600', color: '#fff', backgroundColor: '$primaryFill'},
  main: {color: '$primaryDeep', backgroundColor: 'transparent'},
  mainOnWhite: {color: '$primaryDeep', backgroundColor: '#fff'},
  plain: {color: '#333', backgroundColor: 'transparent'},
  quiet: {color: '$colorTextSecondary'},
})
