/*
 * Styles the dark header of the pages about rights, and the tiles with their skeleton.
 */
import {createStyle} from '@/utils/style'

/**
 * The skeleton is as high as a tile, 6 + 48 + 8 + 18 + 6 = 86, so nothing jumps when the tiles
 * replace it.
 */
export const styles = createStyle({
  dark: {backgroundColor: '#1F2A2C'},
  onDark: {color: '$white'},
  band: {paddingTop: 12, paddingBottom: 20},

  tile: {width: 76, maxWidth: 88, flexGrow: 1, alignItems: 'center', gap: 8, paddingVertical: 6},
  disc: {width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center'},
  skeleton: {height: 86, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around'},
  tileText: {maxWidth: '100%', paddingHorizontal: 2, fontSize: 12, lineHeight: 18, color: '$colorText'},
})
