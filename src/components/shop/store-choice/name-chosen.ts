import {t} from '@/services/intl'

/** For the bar whose button acts on the chosen store: after another search that store isn't in the list any more. */
export const nameChosen = (store: {name?: string | null} | undefined) =>
  store && `${t('trade.itemDetail.Selected')} ${store.name ?? ''}`
