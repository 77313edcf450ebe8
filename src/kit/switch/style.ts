import {createSheet} from '@/kit/theme'

// The sizes and colours of bar and knob are props of the switch.
export const styles = createSheet({
  wrap: {flexDirection: 'row'},
  reach: {position: 'absolute', top: -10, right: -4, bottom: -10, left: -4},
  active: {color: '$switch_active_color'},
  container: {overflow: 'hidden'},
  animatedContainer: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  // The text lies outside of the row's layout, where it would push the knob off the bar.
  beforeKnob: {position: 'absolute', top: 0, bottom: 0, alignItems: 'flex-end', justifyContent: 'center'},
  circle: {alignItems: 'center', justifyContent: 'center'},
  text: {color: '#fff', backgroundColor: 'transparent'},
  paddingRight: {paddingRight: 5},
  paddingLeft: {paddingLeft: 5},
})
