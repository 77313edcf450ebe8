/*
 * Holds the looks of the list's frame, its default headers and the letters at the side. `sample`
 * hides the row and header that are being measured, yet gives them the full width so that their
 * heights are right.
 */
import {StyleSheet} from 'react-native'
import {createSheet} from '@/kit/theme'

const letter = {fontSize: '$index_list_letter_font_size', lineHeight: 20} as const
/**
 * Marked and unmarked letters share this circle, so nothing shifts when the mark moves.
 */
const mark = {alignItems: 'center', justifyContent: 'center', width: 20, height: 20, borderRadius: 10} as const

/**
 * Letters are 24 high but may shrink, because the bar can't outgrow the list. In a list 420 high,
 * 23 letters would need 552, so each gets about 18.
 */
export const styles = createSheet({
  wrap: {flex: 1, justifyContent: 'center', height: '100%', minHeight: 0},
  sample: {position: 'absolute', top: 0, right: 0, left: 0, opacity: 0},

  header: {
    marginLeft: 12,
    paddingVertical: '$v_spacing_xs',
    backgroundColor: '#fff',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#f3f3f5',
  },
  headerText: {fontSize: '$font_size_base', lineHeight: 20, color: '$color_link'},

  section: {position: 'absolute', right: 0, zIndex: 1, width: 26, maxHeight: '100%'},
  letter: {flexShrink: 1, alignItems: 'center', justifyContent: 'center', height: 24},
  selectedView: {...mark, backgroundColor: '$color_link'},
  normalView: mark,
  letterSelected: {...letter, color: '$color_text_base_inverse'},
  letterSider: {...letter, color: '$index_list_letter_color'},
  pressed: {opacity: 0.6},
})
