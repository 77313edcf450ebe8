import {Loading} from '@/kit/loading'
import {later} from '@/platform/later'
import type {SkuSheetProps} from './sheet'

/** Comes with the first press on a way to buy. */
export const SkuSheet = later<SkuSheetProps>(() => import('./sheet'), {loading: () => <Loading toast visible />})
