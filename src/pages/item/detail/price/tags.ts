import {getMedicineTags} from '@/components/common/name-tags'
import {t} from '@/services/intl'
import {isStimulant} from '@/utils/medicine'
import {getBestDelivery, isDelivered} from '@/utils/product'
import type {BestDelivery} from '@/utils/product'
import {getExtra} from '../data/promotion'
import type {ItemDynamicData, ItemStaticData} from '../data/records'

/**
 * How soon the item is delivered. Cold-chain goods come the same day. Nothing is promised for a presale, because the lines
 * below its name tell when it is sent.
 */
export function getPromise(
  {itemInfo, site}: Pick<ItemStaticData, 'itemInfo' | 'site'>,
  {distributeMode, singlePromotion}: Pick<ItemDynamicData, 'distributeMode' | 'singlePromotion'>,
): BestDelivery {
  if (!isDelivered(itemInfo.businessType) || getExtra({singlePromotion}) === 'presale') return ''
  if (itemInfo.transportMethod === 'COLD_CHAIN') return 'COLD_CHAIN_SELF_RAPID'
  return getBestDelivery(distributeMode.length ? distributeMode : (site.shipType ?? []), site.shopType)
}

export function getTags({itemInfo}: Pick<ItemStaticData, 'itemInfo'>) {
  const {medicineType, transportMethod, isDtp, medicalInsurance, otherAttributes} = itemInfo
  return [
    ...getMedicineTags({medicineType}),
    ...(medicalInsurance ? [{label: t('common.product.mark.medicalInsurance')}] : []),
    ...getMedicineTags({transportMethod, isDtp}),
    ...(isStimulant(otherAttributes) ? [{label: t('common.product.medicineTag.stimulant')}] : []),
  ]
}
