/*
 * Gives cards and placeholders the same gap below them.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  row: {marginBottom: '$cardGap'},
  skeleton: {marginBottom: '$cardGap', padding: 12},
})
