/*
 * Shows the pill at the right edge, with a toast on press.
 */
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {EarnPill} from '.'

export default {
  一般: () => <EarnPill text="赚¥4.50" style={{alignSelf: 'flex-end'}} onPress={() => void Toast.info('分享')} />,
} satisfies Demos
