/*
 * Shows both buttons, each with a toast that names it.
 */
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {FilterButtons} from '.'

export default {
  一般: () => <FilterButtons onCancel={() => Toast.info('重置')} onSubmit={() => Toast.info('确定')} />,
} satisfies Demos
