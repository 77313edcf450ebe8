/*
 * The frame's styles; the negative `zIndex` puts the strip behind the page's content.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  page: {flex: 1, backgroundColor: '$colorBackground'},
  bottom: {
    position: 'absolute',
    zIndex: -1000,
    bottom: 0,
    width: '100%',
    height: 100,
    backgroundColor: '$colorBackground',
  },
})
