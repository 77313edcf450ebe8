/*
 * Checks the masks with ordinary names and numbers and at the edges, where short or unusual input
 * must neither fail nor grow wrong characters.
 */
import {maskAllButLastFour, maskIdNumber, maskRealName, maskEvaluator, maskMobile, maskForDistributors} from './mask'

// "𠮷" has a length of 2, and "👧🏻" is a girl followed by a skin tone. The masks split by code
// points, so the first stays whole, and the tone is hidden like a letter.
test.each([
  [maskIdNumber, '310101199002301234', '310101******234'],
  [maskIdNumber, '310101900215123', '310101******'],
  [maskRealName, '欧阳娜娜', '欧**娜'],
  [maskRealName, '𠮷明', '𠮷*'],
  [maskRealName, '王', '王'],
  [maskRealName, undefined, ''],
  [maskMobile, '13800001234', '138****1234'],
  [maskMobile, '+86 13800001234', '+86 138****1234'],
  [maskMobile, '123456', '123456'],
  [maskAllButLastFour, '13800001234', '*******1234'],
  [maskAllButLastFour, '+8613800001234', '+8613800001234'],
  [maskEvaluator, 'A', 'A****'],
  [maskEvaluator, 'ABCDE', 'A****E'],
  [maskEvaluator, 'ABCDEF', 'A****F'],
  [maskEvaluator, 'ABCDEFG', 'A****FG'],
  [maskEvaluator, 'ABCDEFGHIJ', 'ABC****HIJ'],
  [maskEvaluator, '👧🏻小鹿🦌', '👧****🦌'],
  [maskEvaluator, null, ''],
  [maskForDistributors, '𠮷明', '𠮷***'],
  [maskForDistributors, null, ''],
])('%p hides %s as %s', (mask, text, masked) => expect(mask(text)).toBe(masked))
