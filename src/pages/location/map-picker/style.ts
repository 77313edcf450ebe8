import {deviceHeight} from '@/constants/settings'
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // On short phones, half of the page is left for the list of places.
  map: {height: Math.min(340, deviceHeight * 0.45), backgroundColor: '#F3F1EB'},
  pin: {position: 'absolute', top: '50%', left: '50%', marginTop: -35, marginLeft: -21, pointerEvents: 'none'},
  drawing: {width: 42, height: 42},
  locate: {
    position: 'absolute',
    bottom: 28,
    left: 10,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '$white',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.16)',
  },
  list: {flex: 1, backgroundColor: '$white'},
  places: {flexGrow: 1},
})
