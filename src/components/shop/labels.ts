import {postApiItemSearchShopLabel} from '@/api/item/shop'
import {useAnswer} from '@/hooks/use-answer'
import {refresh, useCommonData} from '@/services/common-data'

const loadLabels = async () => refresh('shopLabelEnums', (await postApiItemSearchShopLabel({pageSize: 100})) ?? {})

/** The names of the stores' labels by their codes. They are loaded once for all pages. */
export function useShopLabels() {
  const {shopLabelEnums: data} = useCommonData()
  const {isError, refetch} = useAnswer(data ? null : loadLabels, undefined, {once: true})
  return {data, isError, isOutdated: false, refetch}
}

/** The names of a store's labels. The one for pharmacists is left out, because the card has a button for them. */
export const labelNames = (codes: readonly string[] | null | undefined, labels: Record<string, string> = {}) =>
  (codes ?? []).flatMap((code) => (code !== 'PHARMACIST' && labels[code]) || [])
