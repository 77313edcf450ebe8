/*
 * Styles for the whole picker: the sheet, its header, the column of steps and the list of
 * districts. Steps and list rows share one height, which the components also use to compute scroll
 * offsets. The numbers for the line between two dots follow from the row height and the dot size.
 */
import {createSheet} from '@/kit/theme'

/**
 * `DistrictList` and `Steps` multiply by this instead of measuring. A row with any other height
 * would make them scroll to the wrong place.
 */
export const ROW_HEIGHT = 44
/**
 * A dot is centred in its row, from 18 to 26. The line belongs to the lower of two steps, so it
 * starts at -18, where the upper dot ends, and is 36 high. Its left edge at 19.5 centres it on the
 * dot, which starts at 16.
 */
const DOT = 8

/**
 * `steps` turns off the growth that a ScrollView has by default, which leaves spare height to the
 * list. The list starts from 88, two rows, and doesn't shrink below that.
 */
export const styles = createSheet({
  sheet: {height: 500, maxHeight: '85%', borderTopLeftRadius: 8, borderTopRightRadius: 8, overflow: 'hidden'},
  pressed: {backgroundColor: '$fill_tap'},

  header: {justifyContent: 'center', height: 44, paddingHorizontal: 44},
  title: {fontSize: 14, lineHeight: 20, color: '$address_picker_title_color', textAlign: 'center'},
  close: {position: 'absolute', right: 0, justifyContent: 'center', alignItems: 'center', width: 44, height: 44},

  // In a low window the steps scroll, and two rows of the list stay in sight.
  steps: {
    flexGrow: 0,
    borderBottomWidth: '$address_picker_step_container_border_bottom_width',
    borderBottomColor: '$address_picker_step_container_border_bottom_color',
  },
  step: {flexDirection: 'row', alignItems: 'center', height: ROW_HEIGHT, paddingHorizontal: 16},
  dot: {
    width: DOT,
    height: DOT,
    marginRight: 12,
    borderWidth: 1,
    borderColor: '$address_picker_dots_border_color',
    borderRadius: DOT / 2,
  },
  activeDot: {backgroundColor: '$address_picker_active_dot_bg_color'},
  line: {
    position: 'absolute',
    top: (DOT - ROW_HEIGHT) / 2,
    left: 16 + DOT / 2 - 0.5,
    width: 1,
    height: ROW_HEIGHT - DOT,
    backgroundColor: '$address_picker_line_color',
  },
  stepTitle: {flex: 1, fontSize: 14, lineHeight: 20, color: '$address_picker_step_title_color'},
  stepPlaceTitle: {color: '$address_picker_step_place_title_color'},
  stepActiveTitle: {color: '$address_picker_step_active_title_color'},

  tips: {
    paddingTop: 12,
    paddingBottom: 4,
    paddingHorizontal: 16,
    fontSize: 12,
    lineHeight: 20,
    color: '$address_picker_tips_color',
  },
  list: {flexBasis: 2 * ROW_HEIGHT, flexShrink: 0},
  retry: {alignSelf: 'center', minHeight: 44, marginTop: 24},
  item: {flexDirection: 'row', alignItems: 'center', height: ROW_HEIGHT, paddingHorizontal: 16},
  letter: {width: 16, marginRight: 20, fontSize: 14, lineHeight: 20, color: '$address_picker_item_letter_color'},
  itemText: {flex: 1, fontSize: 14, lineHeight: 20, color: '$address_picker_item_text_color'},
  itemActiveText: {color: '$address_picker_item_text_active_color'},
  itemIcon: {color: '$address_picker_item_selected_icon_color'},
})
