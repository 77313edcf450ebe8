/*
 * Shows the chosen pack and quantity, and opens the SKU sheet on a press. The source found for the
 * visit sets the range of the quantity and is also handed to the sheet, so both work with the same
 * one.
 */
import {createContext, use} from 'react'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {Bar} from '../bar'
import {useItemDetail} from '../data/context'
import type {OpenSkuSheet} from '../data/context'
import {packOf} from '../data/pack'
import {quantityIn, rangeOf} from '../data/quantity'
import type {ChosenQuantity} from '../data/quantity'
import {sourceOf} from './rules'
import {styles} from './style'

/**
 * The quantity chosen in the SKU sheet. It has its own context, so that a press in the sheet redraws `SkuBar` alone.
 */
export const ChosenQuantityContext = createContext<ChosenQuantity | undefined>(undefined)

export function SkuBar({openSkuSheet}: {openSkuSheet: OpenSkuSheet}) {
  const item = useItemDetail()
  const {staticData, dynamicData, visit} = item
  const source = sourceOf(dynamicData, visit)
  const range = rangeOf(dynamicData, staticData.itemInfo.businessType, source)
  const count = quantityIn(range, use(ChosenQuantityContext))
  // A count of 0 gives `false`, which the filter below drops. If the pack is empty too, the
  // default text stands in.
  const quantity = count > 0 && (range.unit ? `${count}${range.unit}` : t('trade.itemDetail.chosenCount', {count}))
  return (
    <Bar label={t('trade.itemDetail.Selected')} onPress={() => openSkuSheet(source)}>
      <Text numberOfLines={2} style={styles.text}>
        {[packOf(item), quantity].filter(Boolean).join(' · ') || t('trade.itemDetail.default')}
      </Text>
    </Bar>
  )
}
