/*
 * One sentence has 34 characters, more than 3 × 7, so even the text that fits is measured.
 */
import type {Demos} from '@/kit/demo'
import {ReadMoreText} from '.'

const sentence = '药师把用法讲得很清楚，送来的路上还打了电话，提醒放在阴凉干燥的地方。'

export default {
  放得下: () => <ReadMoreText numberOfLines={3}>{sentence}</ReadMoreText>,
  放不下: () => <ReadMoreText numberOfLines={3}>{sentence.repeat(6)}</ReadMoreText>,
} satisfies Demos
