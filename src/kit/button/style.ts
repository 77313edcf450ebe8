/*
 * Holds the button's styles: shared parts such as the container and the icon, then the sizes, the
 * transparent look and the types. Each type has six entries, a box and a text style for rest,
 * press and disabled. They are merged in that order, so the later ones only name what changes:
 * `ghostHighlight` sets just a background and leaves the border of `ghostRaw` alone. A new type
 * needs entries under the same pattern of names. `look.ts` looks them up by string, so a misspelt
 * name raises no error and simply adds no style.
 */
import {createSheet} from '@/kit/theme'

/**
 * Goes into the resting box style of each type, next to a border width. The press and disabled
 * styles don't repeat it, because they are merged over the resting one: a disabled secondary
 * button has its border's style and width from `secondaryRaw` and its colour from
 * `secondaryDisabledRaw`. The width can still change later, since `full` is merged after the type
 * and brings its own width and radius. An ordinary transparent button skips the type's box styles
 * and so has no border at all.
 */
const solid = {borderStyle: 'solid'} as const

// `look.ts` picks the entries of a button's type and size by their names, such as `primaryDisabledRaw`.
export const styles = createSheet({
  wrapperStyle: {alignItems: 'center', justifyContent: 'center', borderRadius: '$radius_md'},
  container: {flexDirection: 'row', alignItems: 'center', maxWidth: '100%'},
  text: {flexShrink: 1},
  indicator: {marginRight: '$h_spacing_md'},
  icon: {marginRight: 4},
  faded: {opacity: 0.6},
  // The area that can be pressed. It reaches to the middle of the gap between two buttons, which is about 8.
  reach: {position: 'absolute', top: -5, right: 0, bottom: -5, left: 0},
  full: {height: '$full_height', borderWidth: '$full_border_width', borderRadius: '$full_border_radius'},
  circleRaw: {width: 44, height: 44, borderRadius: 22, position: 'absolute', borderWidth: 0},

  largeRaw: {paddingHorizontal: '$h_spacing_lg', paddingVertical: '$button_large_padding_vertical'},
  largeRawText: {lineHeight: '$button_large_text_line_height'},
  capsuleLarge: {borderRadius: '$button_capsule_large_border_radius'},
  mediumRaw: {paddingHorizontal: '$h_spacing_md', paddingVertical: '$button_medium_padding_vertical'},
  mediumRawText: {lineHeight: '$button_medium_text_line_height'},
  capsuleMedium: {borderRadius: '$button_capsule_medium_border_radius'},
  smallRaw: {paddingHorizontal: '$h_spacing_sm', paddingVertical: '$button_small_padding_vertical'},
  smallRawText: {lineHeight: '$button_small_text_line_height'},
  capsuleSmall: {borderRadius: '$button_capsule_small_border_radius'},

  transparent: {borderWidth: 0, backgroundColor: '#fff'},
  transparentRawText: {color: '$color_link'},
  transparentActiveRawText: {color: '$color_primary_dark'},
  transparentDisabledRawText: {color: '$button_secondary_disabled_text_color'},
  transparentLargeRawText: {fontSize: 16},
  transparentMediumRawText: {fontSize: 14, lineHeight: 22},
  transparentSmallRawText: {fontSize: 12, lineHeight: 22},

  defaultRaw: {
    ...solid,
    borderWidth: '$button_default_border_width',
    borderColor: '$button_border_color_base',
    backgroundColor: '$button_default_fill',
  },
  defaultRawText: {color: '$button_base_text_color'},
  defaultHighlight: {
    borderColor: '$button_default_tap_border_color',
    backgroundColor: '$button_default_fill_tap',
  },
  defaultHighlightText: {color: '$button_default_tap_text_color'},
  defaultDisabledRaw: {
    borderColor: '$button_default_disabled_border_color',
    backgroundColor: '$button_default_disabled_fill',
  },
  defaultDisabledRawText: {color: '$button_default_disabled_text_color'},

  primaryRaw: {...solid, borderWidth: 1, borderColor: '$color_primary', backgroundColor: '$color_primary'},
  primaryRawText: {fontWeight: '600', color: '$color_text_base_inverse'},
  primaryHighlight: {borderColor: '$color_primary_dark', backgroundColor: '$color_primary_dark'},
  primaryHighlightText: {color: '$button_primary_tap_text_color'},
  primaryDisabledRaw: {
    borderColor: '$button_primary_disabled_fill',
    backgroundColor: '$button_primary_disabled_fill',
  },
  primaryDisabledRawText: {color: '$button_primary_disabled_text_color'},

  warningRaw: {
    ...solid,
    borderWidth: '$button_warning_border_width',
    borderColor: '$button_warning_color_base',
    backgroundColor: '$button_warning_fill',
  },
  warningRawText: {fontWeight: '600', color: '$color_text_base_inverse'},
  warningHighlight: {borderColor: '$button_warning_fill_tap', backgroundColor: '$button_warning_fill_tap'},
  warningHighlightText: {color: '$button_warning_tap_text_color'},
  warningDisabledRaw: {
    borderColor: '$button_warning_disabled_fill',
    backgroundColor: '$button_warning_disabled_fill',
  },
  warningDisabledRawText: {color: '$button_warning_disabled_text_color'},

  secondaryRaw: {
    ...solid,
    borderWidth: '$button_secondary_border_width',
    borderColor: '$color_primary',
    backgroundColor: '$button_secondary_fill',
  },
  secondaryRawText: {color: '$color_link'},
  secondaryHighlight: {
    borderColor: '$button_secondary_tap_border_color',
    backgroundColor: '$button_secondary_fill_tap',
  },
  secondaryHighlightText: {color: '$button_secondary_tap_text_color'},
  secondaryDisabledRaw: {
    borderColor: '$button_secondary_disabled_fill',
    backgroundColor: '$button_secondary_fill',
  },
  secondaryDisabledRawText: {color: '$button_secondary_disabled_text_color'},

  ghostRaw: {...solid, borderWidth: '$button_ghost_border_width', borderColor: '$button_ghost_border_color'},
  ghostRawText: {color: '$button_ghost_text_color'},
  ghostHighlight: {backgroundColor: '$button_ghost_fill_tap'},
  ghostHighlightText: {color: '$button_ghost_text_color'},
  ghostDisabledRaw: {
    borderColor: '$button_ghost_disabled_border_color',
    backgroundColor: '$button_ghost_disabled_fill',
  },
  ghostDisabledRawText: {color: '$button_ghost_disabled_text_color'},
})
