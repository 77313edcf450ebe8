import type {ShopRecord} from '@/api/item/shop'
import {withoutSeconds} from '@/utils/date'

// These texts are empty if the record lacks the values.

export const hoursOf = ({openTime, closeTime}: Pick<ShopRecord, 'openTime' | 'closeTime'>) =>
  openTime || closeTime ? `${withoutSeconds(openTime)}-${withoutSeconds(closeTime)}` : ''

export const addressOf = ({address, detailAddress}: ShopRecord) => `${address ?? ''}${detailAddress ?? ''}`
