import {createStyle} from '@/utils/style'

export const styles = createStyle({
  button: {width: 30, height: 33, alignItems: 'center', justifyContent: 'center'},
  icon: {width: 26, height: 26, color: '$colorIconBase'},
  // The badge grows to the right, away from the icon.
  count: {top: -6, right: undefined, left: 15},
})
