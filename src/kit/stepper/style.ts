import {createSheet} from '@/kit/theme'

// Entries that begin with "m_" belong to the size "middle", those with "s_" to "small".
export const styles = createSheet({
  commonWrap: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: '$stepper_padding_horizontal',
    borderWidth: '$stepper_border_width',
    borderColor: '$stepper_border_color',
    backgroundColor: '$stepper_background_color',
  },
  m_wrapper: {height: '$stepper_height_m', borderRadius: '$stepper_border_radius_m'},
  s_wrapper: {height: '$stepper_height_s', borderRadius: '$stepper_border_radius_s'},

  m_btnWrap: {width: '$stepper_button_size_m', height: '$stepper_button_size_m'},
  s_btnWrap: {width: '$stepper_button_size_s', height: '$stepper_button_size_s'},
  // The icons are small, so the area that can be pressed is larger than the button.
  button: {paddingVertical: 16, marginVertical: -16},
  reduceButton: {paddingLeft: 32, marginLeft: -32},
  addButton: {paddingRight: 32, marginRight: -32},
  pressed: {opacity: 0.4},

  input: {
    height: 44,
    marginVertical: -16,
    fontSize: 14,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    color: '$stepper_input_text_color',
  },
  m_input: {padding: '$stepper_input_padding', minWidth: '$stepper_input_width_m'},
  s_input: {padding: '$stepper_input_padding', minWidth: '$stepper_input_width_s'},

  m_unitText: {fontSize: 14, lineHeight: '$stepper_unit_size_m + 4', color: '$stepper_input_text_color'},
  s_unitText: {fontSize: 12, lineHeight: '$stepper_unit_size_s + 4', color: '$stepper_input_text_color'},
  frontUnit: {marginLeft: 4},
  behindUnit: {marginRight: 4},

  subIconColor: {color: '$stepper_sub_icon_color'},
  subIconDisabledColor: {color: '$stepper_sub_icon_disabled_color'},
  addIconColor: {color: '$stepper_add_icon_color'},
  addIconDisabledColor: {color: '$stepper_add_icon_disabled_color'},
})
