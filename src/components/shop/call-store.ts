/*
 * Calls a store, or shows a message if its number is missing or empty.
 */
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {callPhone} from '@/utils/call-phone'

export const callStore = (mobile?: string | null) => (mobile ? callPhone(mobile) : Toast.info(t('item.store.noPhone')))
