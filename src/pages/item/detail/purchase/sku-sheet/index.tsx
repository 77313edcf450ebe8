import {laterSheet} from '@/components/common/later-sheet'
import type {SkuSheetProps} from './sheet'

/** The sheet's code is loaded with the first press on a purchase button. */
export const SkuSheet = laterSheet<SkuSheetProps>(() => import('./sheet'))
