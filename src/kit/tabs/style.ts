import {createSheet} from '@/kit/theme'

// Entries that begin with "h_" belong to tabs across the top, "v_" to those at the side, "s_" to the segmented control.
export const styles = createSheet({
  rowLayout: {flexDirection: 'row'},
  columnLayout: {flexDirection: 'column'},
  // The list of all tabs lies over the rest of the page.
  raised: {zIndex: 1},
  page: {flexGrow: 1, flexShrink: 1},

  h_tabBarContainer: {backgroundColor: '$tabs_bar_background_color'},
  s_tabBarContainer: {
    paddingHorizontal: '$tabs_bar_padding_horizontal_s',
    paddingVertical: '$tabs_bar_padding_vertical_s',
    backgroundColor: '$tabs_bar_background_color',
  },
  v_tabBarContainer: {width: '$tabs_bar_width', backgroundColor: '$tabs_bar_background_color_v'},
  underline: {
    borderBottomWidth: '$tabs_underline_border_bottom_width',
    borderBottomColor: '$tabs_underline_border_bottom_color',
  },

  h_tabBarContent: {flexGrow: 1},
  s_tabBarContent: {flex: 1},
  v_tabBarContent: {},
  h_tabBarContentContainer: {flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around'},
  s_tabBarContentContainer: {
    flexGrow: 1,
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: '$color_primary',
    borderRadius: '$tabs_bar_border_radius',
  },
  v_tabBarContentContainer: {},
  many: {justifyContent: 'flex-start'},
  besideButton: {paddingRight: 44},

  h_tab: {flexGrow: 1, minWidth: 44},
  oneOfMany: {flexGrow: 0},
  s_tab: {flex: 1, paddingVertical: 7, marginVertical: -7}, // The area that can be pressed includes the bar's padding.
  v_tab: {},
  h_tabContainer: {alignItems: 'center', paddingVertical: 12, paddingHorizontal: 8},
  s_tabContainer: {
    flexGrow: 1,
    justifyContent: 'center',
    alignItems: 'center',
    paddingVertical: 5,
    paddingHorizontal: 2,
    borderLeftWidth: 1,
    borderColor: '$color_primary',
  },
  v_tabContainer: {
    justifyContent: 'center',
    width: '100%',
    height: '$tab_height_v',
    paddingHorizontal: '$tab_padding_horizontal_v',
    paddingVertical: '$tab_padding_vertical_v',
  },
  imageTabContainer: {paddingVertical: 5.5, paddingHorizontal: 4},
  moreTabContainer: {paddingHorizontal: 0, marginHorizontal: '$tab_bar_more_margin_horizontal'},
  moreTabImageContainer: {marginHorizontal: '$tab_bar_image_more_margin_horizontal'},
  firstTabContainer: {borderLeftWidth: 0, borderTopLeftRadius: 3, borderBottomLeftRadius: 3},
  lastTabContainer: {borderTopRightRadius: 3, borderBottomRightRadius: 3},
  h_activeTabContainer: {},
  s_activeTabContainer: {backgroundColor: '$color_primary'},
  v_activeTabContainer: {backgroundColor: '$tab_active_background_color_v'},
  pressed: {opacity: 0.6},

  tabText: {
    fontSize: '$tab_text_font_size',
    lineHeight: 20,
    fontWeight: '500',
    color: '$tab_text_color',
    textAlign: 'center',
  },
  tabSegText: {color: '$color_link'},
  tabImageText: {fontSize: '$tab_text_font_size_image', lineHeight: 14},
  h_activeTabText: {color: '$color_link'},
  s_activeTabText: {fontWeight: '600', color: '$tab_active_text_color_s'},
  v_activeTabText: {color: '$color_link'},

  tabImage: {
    width: '$tab_image_size',
    height: '$tab_image_size',
    marginBottom: 4,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: '$tab_image_border_color',
  },
  activeImage: {borderColor: '$color_primary'},

  h_lineWrap: {position: 'absolute', right: 0, bottom: 0, left: 0, alignItems: 'center'},
  v_lineWrap: {position: 'absolute', top: 0, bottom: 0, left: 0, justifyContent: 'center'},
  h_tabBarLine: {width: '$tab_line_width_h', height: '$tab_line_height_h', backgroundColor: '$color_primary'},
  v_tabBarLine: {width: '$tab_line_width_v', height: '$tab_line_height_v', backgroundColor: '$color_primary'},

  iconWrap: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'center',
    paddingHorizontal: 12,
    backgroundColor: '#FFFFFF',
    boxShadow: '-1px 0 2px #E5E5E5',
  },
  dropModal: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    padding: 8,
    backgroundColor: '$tabs_bar_background_color',
    boxShadow: '0 6px 8px rgba(0, 0, 0, 0.08)',
  },
  chipWrap: {minWidth: '25%', maxWidth: '100%', padding: '$tab_chip_wrap_padding'},
  chip: {backgroundColor: '$tab_chip_background_color'},
  chipText: {color: '$tab_chip_text_color'},

  '@media (max-width: 359)': {
    chipWrap: {minWidth: '33.33%'},
    // Each part is as wide as its title, and the bar scrolls.
    s_tabBarContent: {flexShrink: 0, flexBasis: 'auto'},
    s_tab: {flexShrink: 0, flexBasis: 'auto'},
  },
})
