import {t} from '@/services/intl'

/** A note for the bottom bar. After another search the list may lack the chosen store, so the bar names it. */
export const chosenStoreNote = (store: {name?: string | null} | undefined) =>
  store && `${t('trade.itemDetail.Selected')} ${store.name ?? ''}`
