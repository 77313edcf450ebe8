/*
 * Styles for text in blocks that lie 20 apart, with questions set in a heavier weight.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  blocks: {gap: 20},
  text: {fontSize: 14, lineHeight: 22, color: '$colorText'},
  question: {fontWeight: '500', color: '$primaryDeep'},
})
