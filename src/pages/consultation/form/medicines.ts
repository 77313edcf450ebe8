import type {Disease, DrugIndications, Inquiry} from '@/api/item/purchase'
import {readJson} from '@/utils/json'

/** What the buyer wants. */
export interface Goods {
  shopSkuId: number
  purchaseQty: number
  generalCode?: string
}

/** Those of a link, which may say anything. */
export const readGoods = (shopSku: string | undefined) =>
  readJson<(Partial<Goods> | null)[]>(shopSku, []).filter((one): one is Goods => !!one?.shopSkuId)

/** Diseases must be named only for what is known to treat some. */
export const withIndications = (answer: readonly DrugIndications[] | null | undefined) =>
  (answer ?? []).filter(({indications}) => !!indications?.length)

/** What each medicine is wanted for, by its place among those that treat something. */
export type ChosenDiseases = Readonly<Record<number, readonly Disease[]>>

/** As they go to the doctor, each with its diseases. */
export const toLines = (
  goods: readonly Goods[],
  medicines: readonly DrugIndications[],
  chosen: ChosenDiseases,
): Inquiry['purchaseOrder']['purchaseOrderLineList'] =>
  goods.map(({shopSkuId, purchaseQty}) => {
    const diseases = medicines.flatMap(({shopSkuVO}, place) =>
      shopSkuVO?.id === shopSkuId ? (chosen[place] ?? []) : [],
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
