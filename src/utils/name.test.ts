/*
 * Checks that the dots and spaces people type end in one form, while Latin initials keep their
 * dots.
 */
import {toName} from './name'

test.each([
  ['阿依古丽•买买提', '阿依古丽·买买提'],
  ['阿依古丽 ・ 买买提', '阿依古丽·买买提'],
  ['阿依古丽.买买提 。江．艾', '阿依古丽·买买提·江·艾'],
  ['J.R. Smith.', 'J.R. Smith.'],
  [' 王 　䶮 ', '王䶮'],
  ['John   Smith ', 'John Smith'],
  ['王 John', '王John'],
])('"%s" is sent as "%s"', (typed, sent) => expect(toName(typed)).toBe(sent))
