import type {ShopRecord} from '@/api/item/shop'
import {withoutSeconds} from '@/utils/date'

// What the cards say of a store. Each is empty where the record doesn't tell.

export const hoursOf = ({openTime, closeTime}: ShopRecord) =>
  openTime || closeTime ? `${withoutSeconds(openTime ?? '')}-${withoutSeconds(closeTime ?? '')}` : ''

export const addressOf = ({address, detailAddress}: ShopRecord) => `${address ?? ''}${detailAddress ?? ''}`
