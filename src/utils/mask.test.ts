import {maskAllButLastFour, maskIdNumber, maskName, maskNickname, maskMobile, maskAfterFirstLetter} from './mask'

test.each([
  [maskIdNumber, '310101199002301234', '310101******234'],
  [maskIdNumber, '310101900215123', '310101******'],
  [maskName, '欧阳娜娜', '欧**娜'],
  [maskName, '𠮷明', '𠮷*'],
  [maskName, '王', '王'],
  [maskName, undefined, ''],
  [maskMobile, '13800001234', '138****1234'],
  [maskMobile, '+86 13800001234', '+86 138****1234'],
  [maskMobile, '123456', '123456'],
  [maskAllButLastFour, '13800001234', '*******1234'],
  [maskAllButLastFour, '+8613800001234', '+8613800001234'],
  [maskNickname, 'A', 'A****'],
  [maskNickname, 'ABCDE', 'A****E'],
  [maskNickname, 'ABCDEF', 'A****F'],
  [maskNickname, 'ABCDEFG', 'A****FG'],
  [maskNickname, 'ABCDEFGHIJ', 'ABC****HIJ'],
  [maskNickname, '👧🏻小鹿🦌', '👧****🦌'],
  [maskNickname, null, ''],
  [maskAfterFirstLetter, '𠮷明', '𠮷***'],
  [maskAfterFirstLetter, null, ''],
])('%p hides %s as %s', (mask, text, masked) => expect(mask(text)).toBe(masked))
