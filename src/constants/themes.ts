// The app's own look, laid over the kit's defaults. themes.test.ts says which colours stand on each other.

export const themes = {
  // Brand
  /** Of marks, tints and pictures. It is too pale to be read, and for white print. */
  $primaryColor: '#31B7AA',
  /** Of buttons, whose white print is bold, and of icons that are the only sign of something. */
  $primaryFill: '#17A094',
  /** Where print is teal, or white print that isn't bold stands on teal. */
  $primaryDeep: '#0C7A70',
  $primaryTint: '#E0F3F1',
  // The same by the kit's names
  $color_primary: '#17A094',
  $color_primary_dark: '#0C7A70',
  $color_link: '#0C7A70',
  // Base colours
  $white: '#fff',
  $darkGray: '#333',
  $gray: '#666',
  /** Of stars. */
  $yellow: '#D97F00',
  /** Of buttons with dark print. */
  $warningColor: '#f9bd10',
  $vipColor: '#F4E097',
  // Text
  $colorText: '#222',
  $colorTextBase: '#222',
  /** The palest grey for what must be read. */
  $colorTextSecondary: '#6B6B6B',
  /** Also of what can't be pressed. */
  $colorTextPlaceholder: '#8C8C8C',
  $colorBtnText: '#6B6B6B',
  $colorTextRed: '#D61B17',
  $colorTextAmber: '#A85400',
  $colorTextGreen: '#0E8050',
  /** On buttons and banners in bright amber, where white can't be read. */
  $amberInk: '#4A3200',
  // Borders
  $colorBorder: '#e5e5e5',
  $colorBtnBorder: '#c2c2c2',
  // Backgrounds
  $colorBackground: '#f7f7f7',
  $grayBackground: '#E5E5E5',
  $unavailableBackgroundLighter: 'rgba(255,236,235,0.5)',
  $btnBackground: '#efefef',
  $tabBarBackground: '#f0f0f0',
  /** Of what is still loading. Dark enough to be seen on the page's grey too. */
  $skeletonBackground: '#EDEDED',
  $badgeBackgroundLighter: '#ffeceb',
  $badgeYellowBackground: '#fffaf0',
  // Icons
  $colorIconBase: '#6B6B6B',
  $colorIconAssist: '#8C8C8C',
  // Search bar
  $searchBarFillAssist: '#f7f7f7',
  $searchInputHeight: 32,
  // Tags
  $tagYellowBg: '#FFF2D9',
  $tagRedBg: '#ffebea',
  $tagInvalidBg: '#f0f0f0',
  $promotionTagBg: 'rgba(255, 153, 51, 0.1)',
  // Campaigns. White print stands on them.
  $tagStraightDownBg: '#C94F0A',
  $tagPresell: '#DB350A',
  $groupPurchasing: '#DE2350',
  // Between a card and the screen's edge, and between two cards
  $pageMargin: 12,
  $cardGap: 8,
  // Radii
  $radius_sm: 4,
  $radius_common: 8,
  $radius_large: 16,
  // From left to right, behind a banner's white print
  $linearStart: '#0E8379',
  $linearEnd: '#00857A',
  /** Of a banner from $linearStart to $primaryColor: print may reach two thirds of it, and a picture stands beside it. */
  $linearLocations: [0.7, 1] as number[],

  // What the kit would draw in its own red and pink, or too pale to read
  $address_picker_active_dot_bg_color: '#17A094',
  $address_picker_dots_border_color: '#17A094',
  $address_picker_item_selected_icon_color: '#17A094',
  $address_picker_item_text_active_color: '#0C7A70',
  $address_picker_line_color: '#17A094',
  $address_picker_step_active_title_color: '#0C7A70',
  $address_picker_title_color: '#222',
  $button_primary_disabled_fill: '#BFE6E2',
  $button_primary_disabled_text_color: '#2A857C',
  $button_secondary_disabled_fill: '#A9DFDA',
  $button_secondary_disabled_text_color: '#2A857C',
  $button_secondary_fill_tap: '#E0F3F1',
  $button_secondary_tap_border_color: '#A9DFDA',
  $button_secondary_tap_text_color: '#0C7A70',
  $chips_active_wrap_bg_color: '#E0F3F1',
  $switch_active_color: '#17A094',
  $tag_normal_wrap_bg_color: '#E0F3F1',
}
