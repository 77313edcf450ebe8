import {encodePhone, encryptId, encryptName, maskNickname, mobileWithSecret, nickNameWithSecret} from './mask'

test.each([
  [encryptId, '310101199002301234', '310101******234'],
  [encryptId, '310101900215123', '310101******'],
  [encryptName, '欧阳娜娜', '欧**娜'],
  [encryptName, '𠮷明', '𠮷*'],
  [encryptName, '王', '王'],
  [encryptName, undefined, ''],
  [mobileWithSecret, '13800001234', '138****1234'],
  [mobileWithSecret, '+86 13800001234', '+86 138****1234'],
  [mobileWithSecret, '123456', '123456'],
  [encodePhone, '13800001234', '*******1234'],
  [encodePhone, '+8613800001234', '+8613800001234'],
  [maskNickname, 'A', 'A****'],
  [maskNickname, 'ABCDE', 'A****E'],
  [maskNickname, 'ABCDEF', 'A****F'],
  [maskNickname, 'ABCDEFG', 'A****FG'],
  [maskNickname, 'ABCDEFGHIJ', 'ABC****HIJ'],
  [maskNickname, '👧🏻小鹿🦌', '👧****🦌'],
  [maskNickname, null, ''],
  [nickNameWithSecret, '𠮷明', '𠮷***'],
  [nickNameWithSecret, null, ''],
])('%p hides %s as %s', (mask, text, masked) => expect(mask(text)).toBe(masked))
