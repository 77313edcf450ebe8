import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {openDirections} from '@/services/map/directions'
import type {Place} from '@/services/map/directions'

/** Opens the directions to a store. Without `from` they begin at the phone's position. */
export const showDirections = (to: Place, from?: Place) =>
  to.latitude ? openDirections(to, from) : Toast.info(t('item.store.noAddress'))
