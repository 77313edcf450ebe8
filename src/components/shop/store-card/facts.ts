import type {ShopRecord} from '@/api/item/shop'
import {formateStoresTime} from '@/utils/date'

// What the cards say of a store. Each is empty where the record doesn't tell.

export const hoursOf = ({openTime, closeTime}: ShopRecord) =>
  openTime || closeTime ? `${formateStoresTime(openTime ?? '')}-${formateStoresTime(closeTime ?? '')}` : ''

export const addressOf = ({address, detailAddress}: ShopRecord) => `${address ?? ''}${detailAddress ?? ''}`
