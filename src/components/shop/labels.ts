import {postApiItemSearchShopLabel} from '@/api/item/shop'
import {useAnswer} from '@/hooks/use-answer'
import {refresh, useCommonData} from '@/services/common-data'

const loadLabels = async () => refresh('shopLabelEnums', (await postApiItemSearchShopLabel({pageSize: 100})) ?? {})

/** The names of the stores' labels by their codes. The first page that needs them asks, for all that follow. */
export function useShopLabels() {
  const {shopLabelEnums: data} = useCommonData()
  const {isError, refetch} = useAnswer(data ? null : loadLabels, undefined, {once: true})
  return {data, isError, isOutdated: false, refetch}
}

/** What a card shows of a store's codes. The pharmacist has a button in place of a tag. */
export const labelNames = (codes: readonly string[] | null | undefined, labels: Record<string, string> = {}) =>
  (codes ?? []).flatMap((code) => (code !== 'PHARMACIST' && labels[code]) || [])
