import {useState} from 'react'
import type {ShopSku, SkuAttribute} from '@/api/item/product'
import {choiceOf, findSku, goesWith, pressValue} from '@/utils/sku'
import {Choice, ChoiceRow} from './choice-row'

interface SkuRow {
  attrKey: string
  attributes?: SkuAttribute[] | null
}

interface Props<Sku> {
  /** Where the choice begins. Another one replaces it; none leaves it as it is. */
  selectedSku?: Sku | null | undefined
  skuAttributes: readonly SkuRow[]
  skuList: Sku[]
  /** Gets nothing while a row is without a choice. */
  onChangeSku?: (sku: Sku | undefined) => void
}

/** The values of each attribute. What doesn't go with the choice is greyed. */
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
            // A chosen value can always be taken back: of a pack that is gone, it might keep all others greyed.
            isGreyed={!isChosen && !goesWith(skuList, choice, value)}
            onPress={() => press(value)}
          />
        )
      })}
    </ChoiceRow>
  ))
}
