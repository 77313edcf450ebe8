import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {openDirections} from '@/services/map/directions'
import type {Place} from '@/services/map/directions'

/** To a store, from `from` or from the phone. */
export const showWay = (to: Place, from?: Place) =>
  to.latitude ? openDirections(to, from) : Toast.info(t('item.store.noAddress'))
