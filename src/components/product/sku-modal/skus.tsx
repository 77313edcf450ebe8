import {useState} from 'react'
import type {ShopSku, SkuAttribute} from '@/api/item/product'
import {choiceOf, findSku, goesWith, pressValue} from '@/utils/sku'
import {Choice, ChoiceRow} from './choice-row'

interface SkuRow {
  attrKey: string
  attributes?: SkuAttribute[] | null
}

interface Props<Sku> {
  /** The SKU that is chosen at first. Another one replaces the choice, and `undefined` keeps it. */
  selectedSku?: Sku | null | undefined
  skuAttributes: readonly SkuRow[]
  skuList: Sku[]
  /** Called without a SKU while a row has no choice. */
  onChangeSku?: (sku: Sku | undefined) => void
}

/** The values of each attribute, such as colours and sizes. Values that don't go with the choice are greyed. */
export function Skus<Sku extends Pick<ShopSku, 'id' | 'skuStatusDict' | 'skuStatus' | 'attributes'>>({
  selectedSku,
  skuAttributes,
  skuList,
  onChangeSku,
}: Props<Sku>) {
  const [choice, setChoice] = useState(() => choiceOf(selectedSku))
  const [givenId, setGivenId] = useState(selectedSku?.id)
  if (selectedSku?.id !== givenId) {
    setGivenId(selectedSku?.id)
    if (selectedSku?.attributes?.length) setChoice(choiceOf(selectedSku))
  }

  const press = (value: SkuAttribute) => {
    const next = pressValue(choice, value)
    setChoice(next)
    onChangeSku?.(findSku(skuList, next))
  }
  return skuAttributes.map(({attrKey, attributes}) => (
    <ChoiceRow key={attrKey} title={attrKey}>
      {attributes?.map((value) => {
        const isChosen = choice[attrKey] === value.attrVal
        return (
          <Choice
            key={value.attrVal}
            text={value.attrVal}
            picture={value.showImage && value.image}
            isChosen={isChosen}
            // A chosen value can always be removed. If its SKU isn't sold any more, it might keep all the others
            // greyed.
            isGreyed={!isChosen && !goesWith(skuList, choice, value)}
            onPress={() => press(value)}
          />
        )
      })}
    </ChoiceRow>
  ))
}
