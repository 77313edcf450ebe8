/*
 * Shows the two buttons, each answering with its own toast.
 */
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {BtnGroup} from '.'

export default {
  一般: () => <BtnGroup onCancel={() => Toast.info('重置')} onSubmit={() => Toast.info('确定')} />,
} satisfies Demos
