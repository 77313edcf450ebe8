/*
 * Holds the styles for the agreement to the promotion rules and for the consultation note.
 */
import {createStyle} from '@/utils/style'

/**
 * The row is indented by this width and the checkbox pulled back by it, so rules that wrap start
 * 28 further in than the box.
 */
const BOX_WIDTH = 28

export const styles = createStyle({
  agreement: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingLeft: BOX_WIDTH},
  checkbox: {marginLeft: -BOX_WIDTH},
  rule: {flexDirection: 'row', alignItems: 'center'},
  separator: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  link: {paddingVertical: 8},
  linkText: {fontSize: 12, lineHeight: 18, color: '$primaryDeep'},

  note: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
})

export const checkboxStyles = createStyle({
  checkedLabel: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
})
