import {getMedicineTags} from '@/components/common/name-tags'
import {t} from '@/services/intl'
import {isStimulant} from '@/utils/medicine'
import {getBestDelivery, isDelivered} from '@/utils/product'
import type {BestDelivery} from '@/utils/product'
import type {ItemDynamicData, ItemStaticData} from '../data/records'

/** How soon the item is delivered. Cold-chain goods come the same day. */
export function getPromise(
  {itemInfo, site}: Pick<ItemStaticData, 'itemInfo' | 'site'>,
  {distributeMode}: Pick<ItemDynamicData, 'distributeMode'>,
): BestDelivery {
  if (!isDelivered(itemInfo.businessType)) return ''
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
