/*
 * Shows the tag without given styles, and at 31 by 16 points.
 */
import type {Demos} from '@/kit/demo'
import {EBaoTag} from '.'

export default {
  一般: () => <EBaoTag />,
  小: () => <EBaoTag styles={{width: 31, height: 16}} />,
} satisfies Demos
