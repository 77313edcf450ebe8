/*
 * Checks which message `getFault` gives for a balance and its limits.
 */
import {getFault} from './fault'

// The order of the checks matters: 7 is above 5 and below 10, and the maximum is reported.
test.each([
  {available: 6000, withdrawLimit: 6000, fault: undefined},
  {available: 6000, withdrawLimit: 5000, fault: '单次发放不可高于5,000.00元'},
  {available: 0, withdrawThreshold: 10, fault: '单次发放不可低于10.00元'},
  {available: 7, withdrawLimit: 5, withdrawThreshold: 10, fault: '单次发放不可高于5.00元'},
  {available: 10.005, withdrawLimit: 5, fault: '请输入正确格式的数字，最多两位小数'},
  {available: -3, fault: '请输入正确格式的数字，最多两位小数'},
  {available: 0, withdrawLimit: null, fault: undefined},
])('%j', ({fault, ...terms}) => expect(getFault(terms)).toBe(fault))
