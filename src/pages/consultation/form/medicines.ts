import type {Disease, DrugIndications, Inquiry} from '@/api/item/purchase'
import {readJson} from '@/utils/json'

export interface Goods {
  shopSkuId: number
  purchaseQty: number
  generalCode?: string
}

export const readGoods = (shopSku: string | undefined) =>
  readJson<(Partial<Goods> | null)[]>(shopSku, []).filter((one): one is Goods => !!one?.shopSkuId)

/** The medicines that are known to treat something. Only for these does the buyer have to name diseases. */
export const withIndications = (answer: readonly DrugIndications[] | null | undefined) =>
  (answer ?? []).filter(({indications}) => !!indications?.length)

/** The chosen diseases, by the medicine's index in the result of `withIndications`. */
export type ChosenDiseases = Readonly<Record<number, readonly Disease[]>>

export const toLines = (
  goods: readonly Goods[],
  medicines: readonly DrugIndications[],
  chosen: ChosenDiseases,
): Inquiry['purchaseOrder']['purchaseOrderLineList'] =>
  goods.map(({shopSkuId, purchaseQty}) => {
    const diseases = medicines.flatMap(({shopSkuVO}, place) =>
      String(shopSkuVO?.id) === String(shopSkuId) ? (chosen[place] ?? []) : [],
    )
    return {
      shopSkuId,
      purchaseQty,
      lineBaseData: {
        diseases_codes: diseases.map(({code}) => code),
        diseases_names: diseases.map(({name}) => name),
      },
    }
  })
