/*
 * Styles the map, its refresh button and the round markers; `rider` is laid over `marker` and
 * changes nothing but the background, so size and shadow stay the same for whoever is on the map.
 */
import {createStyle} from '@/utils/style'

const shadow = {boxShadow: '0 1px 6px rgba(0, 0, 0, 0.16)'} as const

export const styles = createStyle({
  map: {height: 348},
  // The button stands above the zoom buttons that browsers show.
  refresh: {
    ...shadow,
    position: 'absolute',
    right: 10,
    bottom: 110,
    width: 40,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  marker: {
    ...shadow,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: '$white',
  },
  rider: {backgroundColor: '$primaryDeep'},
})
