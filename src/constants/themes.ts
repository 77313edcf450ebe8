// The app's own look, which replaces the kit's defaults. themes.test.ts lists the colours that may lie on each other.

/** For buttons with bold white text, and for icons that stand without a text. */
const FILL = '#17A094'
/** For teal text, and behind white text that isn't bold. */
const PRINT = '#0C7A70'
const TINT = '#E0F3F1'
const INK = '#222'

export const themes = {
  /** For marks, tints and pictures. This colour is too pale for text, and for white text to lie on it. */
  $primaryColor: '#31B7AA',
  $primaryFill: FILL,
  $primaryDeep: PRINT,
  $primaryTint: TINT,
  // The same colours under the kit's names
  $color_primary: FILL,
  $color_primary_dark: PRINT,
  $color_link: PRINT,

  $white: '#fff',
  $darkGray: '#333',
  $gray: '#666',
  $yellow: '#E57700',
  $vipColor: '#F4E097',

  $colorText: INK,
  /** The palest grey for text that must be read. */
  $colorTextSecondary: '#6B6B6B',
  $colorTextPlaceholder: '#8C8C8C',
  $colorTextRed: '#D61B17',
  $colorTextAmber: '#A85400',
  $colorTextGreen: '#0E8050',
  /** For text on buttons and banners in bright amber, on which white can't be read. */
  $amberInk: '#4A3200',

  $colorBorder: '#e5e5e5',
  $colorBtnBorder: '#c2c2c2',

  $colorBackground: '#f7f7f7',
  $grayBackground: '#E5E5E5',
  $unavailableBackgroundLighter: 'rgba(255,236,235,0.5)',
  $btnBackground: '#efefef',
  $tabBarBackground: '#f0f0f0',
  /** For content that is still loading. The colour is dark enough to be seen on the page's grey too. */
  $skeletonBackground: '#EDEDED',
  $badgeYellowBackground: '#fffaf0',

  $colorIconBase: '#6B6B6B',
  $colorIconAssist: '#8C8C8C',
  $searchInputHeight: 32,

  $tagYellowBg: '#FFF2D9',
  $tagRedBg: '#ffebea',
  $tagInvalidBg: '#f0f0f0',
  $promotionTagBg: 'rgba(255, 153, 51, 0.1)',
  // Campaigns: backgrounds for white text
  $tagStraightDownBg: '#C94F0A',
  $tagPresell: '#DB350A',
  $groupPurchasing: '#DE2350',

  /** The height of the status bar, over which pages are drawn. `app/providers` sets it before the first page shows. */
  $safeTopInset: 0,
  $pageMargin: 12,
  $cardGap: 8,

  $radius_sm: 4,
  $radius_common: 8,
  $radius_large: 16,
  // The gradient behind a banner's white text, from left to right
  $linearStart: '#0E8379',
  $linearEnd: '#00857A',
  /** For a banner from $linearStart to $primaryFill. Its text may take up two thirds of the width, beside a picture. */
  $linearLocations: [0.6, 1] as number[],

  // These replace the kit's own red and pink, and colours that are too pale to be read
  $address_picker_active_dot_bg_color: FILL,
  $address_picker_dots_border_color: FILL,
  $address_picker_item_selected_icon_color: FILL,
  $address_picker_item_text_active_color: PRINT,
  $address_picker_line_color: FILL,
  $address_picker_step_active_title_color: PRINT,
  $address_picker_title_color: INK,
  $button_primary_disabled_fill: '#BFE6E2',
  $button_primary_disabled_text_color: '#2A857C',
  $button_secondary_disabled_fill: '#A9DFDA',
  $button_secondary_disabled_text_color: '#2A857C',
  $button_secondary_fill_tap: TINT,
  $button_secondary_tap_border_color: '#A9DFDA',
  $button_secondary_tap_text_color: PRINT,
  $chips_active_wrap_bg_color: TINT,
  $switch_active_color: FILL,
  $tag_normal_wrap_bg_color: TINT,
}
