import {createStyle} from '@/utils/style'

export const styles = createStyle({
  scan: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  scanIcon: {color: '$colorIconBase'},
  pressed: {opacity: 0.5},
  notice: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24},
  picture: {width: 220, height: 220, marginBottom: 8},
  text: {fontSize: 16, lineHeight: 24, color: 'rgba(7, 10, 26, 0.8)', textAlign: 'center'},
  phone: {paddingVertical: 10, marginVertical: -10},
  retry: {minWidth: 140, marginTop: 32},
})
