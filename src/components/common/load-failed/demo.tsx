/*
 * Shows the failure view with a retry that answers with a toast.
 */
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {LoadFailed} from '.'

export default {加载失败: () => <LoadFailed onRetry={() => Toast.info('再试一次')} />} satisfies Demos
