import {Loading} from '@/kit/loading'
import {later} from '@/platform/later'
import type {SkuSheetProps} from './sheet'

/** The sheet's code is loaded with the first press on a purchase button. */
export const SkuSheet = later<SkuSheetProps>(() => import('./sheet'), {loading: () => <Loading toast visible />})
