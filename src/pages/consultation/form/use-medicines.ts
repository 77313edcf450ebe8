/*
 * Reads the goods from the link's text, asks which diseases their medicines treat, and keeps the
 * diseases that the buyer chooses. `isKnown` is true at once without goods, as there is nothing to
 * ask.
 */
import {useState} from 'react'
import {purchaseDrugsIndicationsApi} from '@/api/item/purchase'
import type {Disease} from '@/api/item/purchase'
import {useAnswer} from '@/hooks/use-answer'
import {readGoods, withIndications} from './medicines'
import type {ChosenDiseases} from './medicines'

export function useMedicines(shopSku: string | undefined) {
  const goods = readGoods(shopSku)
  const indications = useAnswer(
    goods.length ? purchaseDrugsIndicationsApi : null,
    {
      shopSkuIdList: goods.map(({shopSkuId}) => shopSkuId),
      generalCodeList: goods.flatMap(({generalCode}) => generalCode ?? []),
    },
    {once: true},
  )
  const [chosen, setChosen] = useState<ChosenDiseases>({})
  return {
    goods,
    indications,
    isKnown: !goods.length || indications.data !== undefined,
    medicines: withIndications(indications.data),
    chosen,
    // `place` is an index in `medicines`, where `toLines` looks it up. The updater keeps the other
    // medicines' choices.
    choose: (place: number, diseases: readonly Disease[]) => setChosen((now) => ({...now, [place]: diseases})),
  }
}
