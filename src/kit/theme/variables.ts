// Sizes are in points. The app replaces some of these values with its own.

import {StyleSheet} from 'react-native'

/** The palest grey for text that must be read. */
const QUIET = '#6B6B6B'
/** For placeholders, icons, and text on disabled elements. */
const PALE = '#8C8C8C'
/**
 * Badges, warning buttons, alert notices and errors share this red. The tints that go with it,
 * such as '#B02705' for a pressed warning button and '#FFF3F0' behind an error message, are
 * written out, so they must be changed by hand.
 */
const WRONG = '#CE3008'

/**
 * The groups below don't read these values. They write '#CC342C' out again or take the greys
 * above, so a new color_primary here leaves the action sheet, the address picker and others in the
 * old red. Only a change of QUIET, PALE or WRONG reaches several groups at once.
 */
const base = {
  color_text_base: '#000000',
  color_text_base_inverse: '#ffffff',
  color_text_secondary: QUIET,
  color_text_placeholder: PALE,
  color_text_disabled: PALE,
  color_text_caption: QUIET,
  color_text_paragraph: '#333333',
  /** For text in the brand's colour. */
  color_link: '#CC342C',
  color_primary: '#CC342C',
  color_primary_dark: '#A3211A',
  color_icon_base: PALE,
  fill_grey: '#f7f7f7',
  fill_base: '#ffffff',
  fill_body: '#f5f5f9',
  fill_tap: '#dddddd',
  fill_disabled: '#dddddd',
  fill_mask: 'rgba(0, 0, 0, .4)',
  border_color_base: '#dddddd',
  font_size_icontext: 10,
  font_size_caption_sm: 12,
  font_size_base: 14,
  font_size_subhead: 15,
  font_size_caption: 16,
  font_size_heading: 17,
  radius_xs: 2,
  radius_sm: 3,
  radius_md: 4,
  radius_lg: 7,
  h_spacing_sm: 5,
  h_spacing_md: 8,
  h_spacing_lg: 15,
  v_spacing_xs: 4,
  v_spacing_sm: 8,
  v_spacing_md: 12,
  v_spacing_lg: 16,
  v_spacing_xl: 20,
  v_spacing_xxl: 24,
}

/**
 * The keys start with according_, and a style finds a value by its key, not by the name of this
 * constant.
 */
const accordion = {
  according_line_height: 56,
  according_content_text_color: QUIET,
  according_content_text_font_size: 12,
  according_border_color_base: '#E5E5E5',
}

/**
 * '#222' is short for '#222222', the form that other groups use for the same dark grey. A search
 * for one form misses the other.
 */
const actionSheet = {
  action_sheet_border_radius: 8,
  action_sheet_operated_font_color: '#222',
  action_sheet_assist_font_color: QUIET,
  action_sheet_main_font_color: '#CC342C',
}

/**
 * The image's radius of 30 is half of its 60, which makes it a circle, so the three values have to
 * change together. The cancel row comes to 16 + 24 + 16 = 56 with its padding and line height.
 */
const shareSheet = {
  activity_view_wrap_bottom: 12,
  activity_view_base_background_color: '#ffffff',
  activity_view_border_radius: 8,
  activity_view_margin_top: 8,
  activity_view_header_margin: 4,
  activity_view_title_font_size: 16,
  activity_view_title_padding_vertical: 4,
  activity_view_share_padding_vertical: 12,
  activity_view_underline_color: '#dddddd',
  activity_view_underline_width: 1,
  activity_view_image_margin_horizontal: 8,
  activity_view_image_width: 60,
  activity_view_image_height: 60,
  activity_view_image_border_radius: 30,
  activity_view_image_margin: 8,
  activity_view_share_title_font_size: 14,
  activity_view_share_title_font_color: '#5A6071',
  activity_view_cancel_padding_vertical: 16,
  activity_view_cancel_font_size: 16,
  activity_view_cancel_font_color: '#222222',
  activity_view_cancel_line_height: 24,
}

/**
 * The name and the mobile number have a height equal to their line height, 20, so there is room
 * for one line only. The name's maximum width is a share of its parent, which leaves the rest of
 * the row to what stands beside it. Such percentages are strings, so no code can calculate with
 * them.
 */
const addressCard = {
  address_container_padding_left: 12,
  address_container_padding_right: 12,
  address_container_padding_top: 12,
  address_container_padding_bottom: 8,
  address_container_border_radius: 8,
  address_container_background_color: '#fff',
  address_header_margin_bottom: 8,
  address_default_border_radius: 2,
  address_default_padding_left: 4,
  address_default_padding_right: 4,
  address_default_border_width: 1,
  address_default_font_size: 12,
  address_default_height: 16,
  address_default_line_height: 16,
  address_name_text_color: '#222',
  address_name_text_height: 20,
  address_name_text_line_height: 20,
  address_name_text_font_size: 14,
  address_name_text_max_width: '65%',
  address_mobile_color: '#222',
  address_mobile_font_size: 14,
  address_mobile_line_height: 20,
  address_mobile_height: 20,
  address_mobile_margin_left: 8,
  address_detail_color: QUIET,
  address_detail_font_size: 12,
  address_detail_line_height: 16,
  address_detail_letter_spacing: 0,
  address_line_width: '100%',
  address_line_border_color: '#EEE',
  address_line_margin_top: 7,
  address_line_margin_bottom: 8,
  address_text_padding_left: 4,
  address_text_line_height: 16,
  address_text_font_size: 14,
  address_text_color: '#222',
  address_radio_margin_right: 10,
}

/**
 * The hairline is the thinnest line that the device can draw, for example a third of a point on a
 * screen with three pixels per point. It is read when this module loads, and it is the one size
 * here that differs between devices. What is active or selected has the brand's red, written out
 * in each key.
 */
const addressPicker = {
  address_picker_title_color: QUIET,
  address_picker_tips_color: QUIET,
  address_picker_dots_border_color: '#CC342C',
  address_picker_active_dot_bg_color: '#CC342C',
  address_picker_line_color: '#CC342C',
  address_picker_step_container_border_bottom_width: StyleSheet.hairlineWidth,
  address_picker_step_container_border_bottom_color: '#dfdfdf',
  address_picker_step_title_color: '#222222',
  address_picker_step_active_title_color: '#CC342C',
  address_picker_step_place_title_color: QUIET,
  address_picker_item_text_color: '#222222',
  address_picker_item_text_active_color: '#CC342C',
  address_picker_item_selected_icon_color: '#CC342C',
  address_picker_item_letter_color: QUIET,
}

/**
 * The steps are uneven (8, 16, 12 and 12), so no size can be calculated from its neighbour.
 */
const avatar = {
  avatar_size_xs: 24,
  avatar_size_sm: 32,
  avatar_size_md: 48,
  avatar_size_lg: 60,
  avatar_size_xl: 72,
}

/**
 * The radius of 10 is more than half of the height of 14, so the ends are fully round. The line
 * height equals the height, which keeps the text in the middle; change both together.
 */
const badge = {
  badge_height: 14,
  badge_line_height: 14,
  badge_border_radius: 10,
  badge_border_color: '#FFFFFF',
  badge_background_color: WRONG,
  badge_font_size: 10,
}

/**
 * The height of a button follows from its padding, line height and border: a large one has 2 × 9 +
 * 20 + 2 × 1 = 40, a medium one 36 and a small one 32. The capsule radii are these same numbers,
 * more than the half that round ends need. If the padding grows, the radii can stay until the
 * height is more than twice the radius. The base font size and line height are the string 'auto',
 * so code that reads them can't expect a number. The full_ keys lack the button_ prefix, but they
 * share one namespace with all the others.
 */
const button = {
  full_height: 44,
  full_border_width: 0,
  full_border_radius: 0,
  button_large_padding_vertical: 9,
  button_large_text_line_height: 20,
  button_small_padding_vertical: 5,
  button_small_text_line_height: 20,
  button_medium_padding_vertical: 7,
  button_medium_text_line_height: 20,
  button_default_border_width: 1,
  button_default_fill: '#ffffff',
  button_border_color_base: '#C2C2C2',
  button_base_text_color: QUIET,
  button_base_font_size: 'auto',
  button_base_line_height: 'auto',
  button_default_fill_tap: '#EEEEEE',
  button_default_tap_border_color: '#C2C2C2',
  button_warning_border_width: 1,
  button_warning_fill: WRONG,
  button_warning_color_base: WRONG,
  button_warning_fill_tap: '#B02705',
  button_secondary_border_width: 1,
  button_secondary_fill: '#ffffff',
  button_secondary_fill_tap: '#FFECEB',
  button_secondary_tap_border_color: '#F5C2BF',
  button_secondary_tap_text_color: '#CC342C',
  button_ghost_border_width: 1,
  button_ghost_border_color: '#F0F0F0',
  button_ghost_text_color: '#fff',
  button_ghost_fill_tap: 'rgba(255, 255, 255, 0.1)',
  button_capsule_small_border_radius: 32,
  button_capsule_medium_border_radius: 36,
  button_capsule_large_border_radius: 40,
  button_default_disabled_fill: '#F7F7F7',
  button_default_disabled_border_color: '#E5E5E5',
  button_default_disabled_text_color: PALE,
  button_primary_disabled_fill: '#F5C2BF',
  button_primary_disabled_text_color: '#B0362E',
  button_warning_disabled_fill: '#FCCCC0',
  button_warning_disabled_text_color: '#B0472E',
  button_secondary_disabled_fill: '#F5C2BF',
  button_secondary_disabled_text_color: '#B0362E',
  button_ghost_disabled_border_color: '#A1A1A1',
  button_ghost_disabled_fill: 'rgba(255, 255, 255, 0)',
  button_ghost_disabled_text_color: 'rgba(255, 255, 255, 0.5)',
  button_default_tap_text_color: QUIET,
  button_primary_tap_text_color: 'rgba(255, 255, 255, 0.8)',
  button_warning_tap_text_color: 'rgba(255, 255, 255, 0.8)',
}

/**
 * The header image is a circle, because its radius of 20 is more than half of its size of 36. An
 * image larger than 40 would need a larger radius too.
 */
const card = {
  card_border_radius: 10,
  card_padding_horizontal: 12,
  card_padding_vertical: 12,
  card_background_color: '#FFFFFF',
  card_header_padding_bottom: 12,
  card_header_image_size: 36,
  card_header_image_border_radius: 20,
  card_header_image_margin_right: 8,
  card_header_title_color: '#000000',
  card_header_font_size: 17,
  card_body_min_height: 48,
  card_body_margin_bottom: 12,
  card_body_border_color: '#DDDDDD',
  card_footer_font_size: 14,
  card_color: QUIET,
}

/**
 * A point is round as long as its radius is at least half of its size, here 4. Margins don't
 * collapse in React Native, so two neighbours are 3 + 3 = 6 apart, and their centres 14.
 */
const carousel = {
  carousel_pagination_height_x: 30,
  carousel_pagination_width_y: 30,
  carousel_point_size: 8,
  carousel_point_border_radius: 8,
  carousel_point_background_color: '#CCCCCC',
  carousel_point_active_background_color: '#888888',
  carousel_point_space_margin_horizontal: 3,
  carousel_point_space_margin_vertical: 3,
}

/**
 * Disabled text and the unchecked icon are equally pale, but have a key each, so a theme can tell
 * them apart. The capital in unChecked belongs to the key.
 */
const checkbox = {
  checkbox_icon_margin_right: 10,
  checkbox_text_font_size: 14,
  checkbox_checked_text_color: '#222222',
  checkbox_disabled_text_color: PALE,
  checkbox_unChecked_color: PALE,
}

/**
 * The large and medium heights are the sum of padding and line height: 2 × 6 + 20 = 32 and 2 × 6 +
 * 16 = 28. The small one is 24 although its sum is only 2 × 1.5 + 16 = 19, so there the height
 * decides, and the text needs centring. The normal border is transparent, yet it takes up its half
 * point of room on each side. The normal_ and icon_view_ keys have no chips_ prefix, so another
 * group must not use the same names.
 */
const chips = {
  normal_wrap_padding_vertical: 4,
  normal_wrap_padding_herizontal: 8,
  normal_wrap_bg_color: '#fff',
  normal_wrap_border_radius: 4,
  normal_wrap_border_width: 0.5,
  normal_wrap_border_color: 'transparent',
  normal_text_color: QUIET,
  chips_active_wrap_padding_vertical: 4,
  chips_active_wrap_padding_horizontal: 8,
  chips_active_wrap_bg_color: '#FFECEB',
  chips_active_wrap_border_radius: 4,
  chips_active_wrap_border_width: 1,
  chips_disabled_wrap_padding_vertical: 4,
  chips_disabled_wrap_padding_herizontal: 8,
  chips_disabled_wrap_border_radius: 4,
  chips_disabled_wrap_border_width: 1,
  chips_disabled_wrap_border_color: '#E5E5E5',
  chips_disabled_wrap_border_style: 'dashed',
  chips_disabled_text_color: PALE,
  chips_large_wrap_padding_vertical: 6,
  chips_large_wrap_padding_horizontal: 8,
  chips_large_wrap_height: 32,
  chips_large_text_font_size: 14,
  chips_large_text_line_height: 20,
  chips_medium_wrap_padding_vertical: 6,
  chips_medium_wrap_padding_herizontal: 8,
  chips_medium_wrap_height: 28,
  chips_medium_text_font_size: 12,
  chips_medium_text_line_height: 16,
  chips_small_wrap_padding_vertical: 1.5,
  chips_small_wrap_padding_herizontal: 8,
  chips_small_wrap_height: 24,
  chips_small_text_font_size: 12,
  chips_small_text_line_height: 16,
  icon_view_margin_right: 4,
  icon_view_size: 16,
}

/**
 * These button_ keys stand next to those of the button group in the merged theme. This group is
 * spread later, so a button_width added there would be lost to the one here. A line of the verify
 * text takes 5 + 22 + 5 = 32 with its padding.
 */
const countdown = {
  button_width: 116,
  button_text_color: '#FFFFFF',
  verify_text_color: QUIET,
  verify_text_font_size: 12,
  verify_text_line_height: 22,
  verify_text_padding_vertical: 5,
}

/**
 * Both sizes are shares of the parent, so the drawer follows the screen. A parent 375 wide gives a
 * sidebar of 336 and leaves 39 of the page in view.
 */
const drawer = {
  drawer_sidebar_default_width: '89.6%',
  drawer_sidebar_default_height: '100%',
  drawer_sidebar_background_color: '#fff',
}

/**
 * PingFang SC comes with Apple's systems. Elsewhere the text falls back to another font, so its
 * width can differ.
 */
const emptyState = {
  empty_state_image_size: 160,
  empty_state_title_line_height: 24,
  empty_state_title_color: QUIET,
  empty_state_assist_line_height: 20,
  empty_state_assist_font_color: QUIET,
  empty_state_assist_font_family: 'PingFangSC-Regular',
  empty_state_assist_font_width: 248,
}

/**
 * This is the same colour as '#222222', since 22 in hexadecimal is 34. A search for the
 * hexadecimal form won't find it.
 */
const formInput = {
  form_input_color: 'rgb(34, 34, 34)',
  form_input_font_size: 14,
}

/**
 * A padding of 0 is not the same as none: Android gives text inputs a padding of their own, which
 * only an explicit value removes. The label's line height equals its font size, so a label of two
 * lines would be set very tight.
 */
const formBuilder = {
  form_builder_require_font_size: 14,
  form_builder_label_font_size: 16,
  form_builder_label_color: '#222222',
  form_builder_label_line_height: 16,
  form_builder_input_padding: 0,
  form_builder_height: 44,
  form_builder_extra_margin_left: 5,
  form_builder_extra_font_size: 14,
  form_builder_extra_color: QUIET,
  form_builder_text_input_background_color: '#FFFFFF',
  form_builder_text_input_padding: 12,
}

/**
 * The steps are uneven here too: md is only one point larger than sm, while lg is 14 larger than
 * md.
 */
const icon = {
  icon_size_xxs: 15,
  icon_size_xs: 18,
  icon_size_sm: 21,
  icon_size_md: 22,
  icon_size_lg: 36,
}

/**
 * With the wrap's padding an image takes up 4 + 72 + 4 = 80, so four in a row need 320, and 336
 * with the container's padding. The offsets of the close icon exist twice, with and without _mp,
 * and a change to one pair doesn't move the other.
 */
const imagePicker = {
  image_picker_container_padding: 8,
  image_picker_image_wrap_padding: 4,
  image_picker_image_size: 72,
  image_picker_image_border_radius: 4,
  image_picker_close_icon_wrap_top: 2,
  image_picker_close_icon_wrap_top_mp: 10,
  image_picker_close_icon_wrap_right: 4,
  image_picker_close_icon_wrap_right_mp: 8,
  image_picker_upload_icon_wrap_bg_color: '#F2F2F2',
  image_picker_upload_icon_wrap_border_radius: 4,
}

/**
 * The close and operation wraps mirror each other: both are 35 large and 38 from the top, one 12
 * from the left and the other 12 from the right. Change them together, or they no longer stand
 * level. The description has more padding below, 24, than the 12 of its other sides.
 */
const imageViewer = {
  image_view_desc_wrap_padding: 12,
  image_view_desc_wrap_padding_bottom: 24,
  image_viewer_header_top: 20,
  image_viewer_header_height: 40,
  image_viewer_page_num_font_family: 'PingFangSC-Regular',
  image_viewer_page_num_font_size: 14,
  image_viewer_page_num_color: '#FFFFFF',
  image_viewer_desc_font_size: 12,
  image_viewer_desc_font_family: 'PingFangSC-Regular',
  image_viewer_desc_text_color: '#FFFFFF',
  image_viewer_desc_line_height: 18,
  image_viewer_close_wrap_left: 12,
  image_viewer_close_wrap_top: 38,
  image_viewer_close_wrap_size: 35,
  image_viewer_operation_wrap_right: 12,
  image_viewer_operation_wrap_top: 38,
  image_viewer_operation_wrap_size: 35,
}

const indexList = {
  index_list_letter_color: QUIET,
  index_list_letter_font_size: 14,
}

/**
 * A message of one line is 4 + 16 + 4 = 24 high. The error's top border adds one point, so what
 * lies below moves by that much when a message turns into an error.
 */
const inlineTextMessage = {
  inline_text_message_font_size: 12,
  inline_text_message_color: QUIET,
  inline_text_message_line_height: 16,
  inline_text_message_padding_horizontal: 12,
  inline_text_message_padding_vertical: 4,
  inline_text_error_message_color: WRONG,
  inline_text_error_message_background_color: '#FFF3F0',
  inline_text_error_message_border_top_width: 1,
  inline_text_error_message_border_top_color: WRONG,
}

/**
 * An input of one line comes to 12 + 20 + 12 = 44 with the container's padding, the same as
 * form_builder_height and list_item_height. The count text has the same distance of 12 from the
 * edges, so it lines up with the content.
 */
const inputItem = {
  input_item_container_padding: 12,
  input_item_container_background_color: '#FFFFFF',
  input_item_label_font_size: 14,
  input_item_label_color: QUIET,
  input_item_label_color_error: WRONG,
  input_item_label_margin_right: 24,
  input_item_label_padding_bottom: 2,
  input_item_input_height: 20,
  input_item_input_font_size: 14,
  input_item_input_color: '#222222',
  input_item_input_background_color: '#FFFFFF',
  input_item_count_text_bottom: 12,
  input_item_count_text_right: 12,
  input_item_count_text_font_size: 12,
  input_item_count_text_color: QUIET,
  input_item_count_text_line_height: 16,
}

/**
 * The item height of 44 suits rows of text. A row with a thumb needs 12 + 48 + 12 = 72, so it must
 * be free to grow beyond that.
 */
const list = {
  list_title_height: 30,
  list_font_size_base: 12,
  list_h_spacing: 12,
  list_v_spacing: 12,
  list_header_footer_font_color: QUIET,
  list_item_height: 44,
  list_item_arrow_fill: PALE,
  list_item_font_size_head: 16,
  list_item_brief_font_size: 14,
  list_item_brief_font_color: QUIET,
  list_item_thumb_width: 48,
  list_item_thumb_height: 48,
  list_item_thumb_border_radius: 5,
  list_item_h_spacing: 12,
  list_item_v_spacing: 12,
}

/**
 * The width is fixed, so the header's padding leaves 270 - 2 × 16 = 238 for the title and the
 * remark. Longer texts wrap.
 */
const modalAlert = {
  modal_alert_container_border_radius: 12,
  modal_alert_container_width: 270,
  modal_alert_container_fill: '#fff',
  modal_alert_title_font_size: 16,
  modal_alert_title_line_height: 24,
  modal_alert_title_font_color: '#222',
  modal_alert_remark_font_color: '#222',
  modal_alert_remark_line_height: 16,
  modal_alert_remark_font_size: 12,
  modal_alert_remark_margin_top: 12,
  modal_alert_header_margin_top: 20,
  modal_alert_header_padding_horizontal: 16,
  modal_alert_cancel_font_color: QUIET,
}

/**
 * Text and background belong together as pairs. Whoever replaces one colour of a pair should check
 * that the text can still be read on the other.
 */
const noticeBar = {
  notice_normal_text_color: '#A85400',
  notice_normal_bg_color: '#FFF6E5',
  notice_alert_bg_color: '#FCEBE7',
  notice_alert_text_color: WRONG,
}

const picker = {
  picker_border_radius: 8,
}

/**
 * The bar has a green of its own, so a new brand colour leaves it as it is.
 */
const progress = {
  progress_outer_background_color: '#EBEBEB',
  progress_bar_background_color: '#09BB07',
}

/**
 * A disabled radio fades by an opacity, a factor from 0 to 1, while a disabled checkbox has a text
 * colour instead.
 */
const radio = {
  radio_wrap_margin_horizontal: 5,
  radio_item_font_color: '#222',
  radio_item_font_size: 14,
  radio_opacity_disabled: 0.3,
  radio_unChecked_color: PALE,
}

/**
 * Negative offsets put an element outside the box it is positioned in: the intro text, with a
 * bottom of -40, ends 40 below the lower edge. The shift of 100 is half of the container's 200, so
 * the two have to change together, and the offsets need a look as well.
 */
const scan = {
  scan_flash_icon_size: 30,
  scan_pick_image_right: -120,
  scan_pick_image_bottom: -190,
  scan_line_height: 5,
  scan_wrapper_background: '#000000',
  scan_border_container_size: 200,
  scan_border_container_transformY: 100,
  scan_border_corner_width: 40,
  scan_border_corner_height: 40,
  scan_border_corner_border_width: 2,
  scan_intro_text_bottom: -40,
  scan_intro_text_font_size: 14,
  scan_intro_text_color: '#FFFFFF',
}

/**
 * The bar is 8 + 28 + 8 = 44 high with its padding. The input's radius of 17 is more than half of
 * its height, which makes the ends round.
 */
const searchBar = {
  search_bar_padding_horizontal: 12,
  search_bar_padding_vertical: 8,
  search_bar_color: '#222222',
  search_bar_font_size: 14,
  search_bar_input_height: 28,
  search_bar_input_border_radius: 17,
  search_bar_input_padding_right: 20,
  search_bar_item_padding: 12,
}

/**
 * The key starts with switch_, a reserved word that can't name a constant. Its red is slightly
 * darker than color_primary and doesn't follow it.
 */
const toggle = {switch_active_color: '#C52E27'}

const skeleton = {
  skeleton_text_color: '#F7F7F7',
  skeleton_icon_fill_color: '#E5E5E5',
  skeleton_image_bg_color: '#F0F0F0',
}

/**
 * Both sizes follow the same sums: 2 × 6 + 20 = 32 for m and 2 × 3 + 18 = 24 for s. The radii are
 * half of these heights, which makes the ends round. So a new height also needs a new padding and
 * a new radius.
 */
const stepper = {
  stepper_height_m: 32,
  stepper_height_s: 24,
  stepper_background_color: '#FFFFFF',
  stepper_padding_horizontal: 8,
  stepper_padding_vertical_m: 6,
  stepper_padding_vertical_s: 3,
  stepper_border_color: '#E5E5E5',
  stepper_border_width: 1,
  stepper_border_radius_m: 16,
  stepper_border_radius_s: 12,
  stepper_button_size_m: 16,
  stepper_button_size_s: 12,
  stepper_sub_icon_color: QUIET,
  stepper_sub_icon_disabled_color: '#A1A1A1',
  stepper_add_icon_color: QUIET,
  stepper_add_icon_disabled_color: '#A1A1A1',
  stepper_input_width_m: 36,
  stepper_input_width_s: 32,
  stepper_input_line_height_m: 20,
  stepper_input_line_height_s: 18,
  stepper_input_text_color: '#222222',
  stepper_input_padding: 0,
  stepper_unit_size_m: 16,
  stepper_unit_size_s: 12,
}

/**
 * The thickness of a line is its height in the _h key and its width in the _v key. The three line
 * colours are equal, but separate keys let a theme colour the part around a waiting step
 * differently.
 */
const steps = {
  step_icon_wrap_size: 24,
  step_line_height_h: 1,
  step_line_width_v: 1,
  step_line_height_v: 50,
  step_line_background_color: '#E5E5E5',
  step_wait_top_line_bg_color: '#E5E5E5',
  step_wait_bottom_line_bg_color: '#E5E5E5',
  step_desc_wrap_margin_left: 50,
  step_title_font_size: 12,
  step_title_text_color: '#222222',
  step_wait_title_text_color: QUIET,
  step_error_title_text_color: WRONG,
  step_error_desc_text_color: WRONG,
  step_desc_font_size: 12,
  step_desc_text_color: QUIET,
}

/**
 * The two active lines swap their axes: the _v one is 2 wide and 28 high, half of the tab's 56,
 * and the _h one is 24 wide and 2 high. An active _v tab is white and stands out only because its
 * bar is '#F7F7F7', so these two colours have to stay different.
 */
const tabs = {
  tabs_bar_width: 98,
  tabs_bar_background_color: '#FFFFFF',
  tabs_bar_background_color_v: '#F7F7F7',
  tabs_bar_padding_horizontal_s: 12,
  tabs_bar_padding_vertical_s: 6,
  tabs_bar_border_radius: 4,
  tabs_underline_border_bottom_color: '#C2C2C2',
  tabs_underline_border_bottom_width: 1,
  tab_bar_more_margin_horizontal: 12,
  tab_bar_image_more_margin_horizontal: 8,
  tab_height_v: 56,
  tab_padding_horizontal_v: 12,
  tab_padding_vertical_v: 8,
  tab_active_background_color_v: '#FFFFFF',
  tab_active_text_color_s: '#FFFFFF',
  tab_line_width_v: 2,
  tab_line_height_v: 28,
  tab_line_width_h: 24,
  tab_line_height_h: 2,
  tab_text_font_size: 14,
  tab_text_color: QUIET,
  tab_text_font_size_image: 10,
  tab_image_size: 40,
  tab_image_border_color: 20,
  tab_chip_wrap_padding: 4,
  tab_chip_background_color: '#E5E5E5',
  tab_chip_text_color: QUIET,
}

/**
 * The pale red '#FFECEB' is also that of an active chip and of a pressed secondary button. All
 * three are written out, so a new tint has to be set in each place.
 */
const tag = {
  tag_normal_wrap_bg_color: '#FFECEB',
  tag_normal_wrap_height: 16,
  tag_normal_wrap_border_radius: 2,
  tag_normal_wrap_padding_horizontal: 4,
  tag_normal_text_font_size: 12,
  tag_subscript_image_height: 50,
  tag_subscript_image_width: 38,
  tag_banner_wrap_bg_color: '#E07670',
  tag_banner_wrap_height: 24,
  tag_banner_wrap_padding_horizontal: 20,
  tag_banner_text_font_size: 12,
  tag_banner_text_color: '#fff',
}

/**
 * The icon size must stay a number, because the toast also hands it to its icon and spinner. The
 * minimum height may be 'auto', since it only goes into a style. With the padding in the toast's
 * styles, a single line of text gives a box 8 + 20 + 8 = 36 high, and one with an icon 24 + 36 + 8
 * + 20 + 24 = 112.
 */
const toast = {
  toast_icon_size: 36,
  toast_icon_gap: 8,
  toast_min_width: 108,
  toast_max_width: 248,
  toast_min_height: 'auto',
  toast_border_radius: 4,
  toast_text_font_size: 14,
  toast_text_line_height: 20,
}

/**
 * The head has the same top and height as the header of the image viewer, and the description the
 * same paddings, but nothing ties the two groups together.
 */
const videoViewer = {
  video_viewer_container_background_color: '#000000',
  video_viewer_head_wrap_height: 40,
  video_viewer_head_wrap_top: 20,
  video_viewer_close_wrap_left: 12,
  video_viewer_page_num_font_size: 14,
  video_viewer_desc_wrap_bottom: 0,
  video_viewer_desc_wrap_padding_horizontal: 12,
  video_viewer_desc_wrap_padding_top: 12,
  video_viewer_desc_wrap_padding_bottom: 24,
  video_viewer_desc_font_size: 12,
  video_viewer_desc_text_color: '#FFFFFF',
}

/**
 * All groups end up in one flat object, in which a style names a value by its key alone, such as
 * '$toast_min_width'. If two groups had the same key, the later spread would win, and TypeScript
 * wouldn't complain. So a new key needs a name that no other group has, best with the prefix of
 * its component. The values are copied when the module loads: replacing color_primary in the
 * result changes that one key, not the others with the same red.
 */
export const DEFAULT_THEME_VARIABLES = {
  ...base,
  ...accordion,
  ...actionSheet,
  ...shareSheet,
  ...addressCard,
  ...addressPicker,
  ...avatar,
  ...badge,
  ...button,
  ...card,
  ...carousel,
  ...checkbox,
  ...chips,
  ...countdown,
  ...drawer,
  ...emptyState,
  ...formInput,
  ...formBuilder,
  ...icon,
  ...imagePicker,
  ...imageViewer,
  ...indexList,
  ...inlineTextMessage,
  ...inputItem,
  ...list,
  ...modalAlert,
  ...noticeBar,
  ...picker,
  ...progress,
  ...radio,
  ...scan,
  ...searchBar,
  ...skeleton,
  ...toggle,
  ...stepper,
  ...steps,
  ...tabs,
  ...tag,
  ...toast,
  ...videoViewer,
}
