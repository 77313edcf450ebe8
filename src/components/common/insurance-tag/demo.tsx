/*
 * Shows the tag at its own 38 by 22 and, through `styles`, at 31 by 16.
 */
import type {Demos} from '@/kit/demo'
import {InsuranceTag} from '.'

export default {
  一般: () => <InsuranceTag />,
  小: () => <InsuranceTag styles={{width: 31, height: 16}} />,
} satisfies Demos
