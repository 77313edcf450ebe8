/*
 * Renders the medicines of a prescription, each with its packs, specification, price and dose, and
 * below them the doctor and the date. Much of the nested data is optional, so gaps turn into "-"
 * or are left out, and the rest still shows.
 */
import {View} from 'react-native'
import type {PrescriptionDemand, PrescriptionDemandLine} from '@/api/item/purchase'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {formatPrice} from '@/utils/price'
import {styles} from './style'

export const Medicines = ({demand}: {demand: PrescriptionDemand}) => (
  <Section title={t('prescription.view.medicines')}>
    {demand.purchaseOrderLineList?.map((line) => (
      <Medicine key={line.id} line={line} />
    ))}
    <View style={styles.rule} />
    <InfoRow label={t('prescription.view.remark')} />
    <InfoRow label={t('prescription.view.doctor')} value={demand.prescriptionRequest?.doctorName} />
    <InfoRow label={t('prescription.view.date')} value={formatDate(demand.openTime, 'day')} />
  </Section>
)

function Medicine({line: {purchaseQty, lineBaseData}}: {line: PrescriptionDemandLine}) {
  // The empty object lets a line without shop data render with "-" as its name and specification.
  // A missing price, or one of 0, is filtered out together with its separator, so "10mg×28片" then
  // stands alone.
  const {skuName, salePrc, shopItem} = lineBaseData?.shopSku ?? {}
  return (
    <View style={styles.medicine}>
      <View style={styles.heading}>
        <Text numberOfLines={4} style={styles.name}>
          {skuName || '-'}
        </Text>
        <Text style={[styles.name, styles.packs]}>{t('prescription.view.packs', {quantity: purchaseQty})}</Text>
      </View>
      <Text style={styles.note}>
        {[shopItem?.specification || '-', salePrc && formatPrice({price: salePrc})].filter(Boolean).join('  ')}
      </Text>
      <View style={styles.usage}>
        <Text style={styles.note}>{t('prescription.view.howToTake')}</Text>
        <Text lang="zh-CN" style={[styles.note, styles.dose]}>
          {usageOf(lineBaseData ?? {})}
        </Text>
      </View>
    </View>
  )
}

/** For example "口服，1片/次，每日1次". Nobody but the doctor may word a dose, so it is the same in every language. */
const usageOf = ({usagem, consume, doseUnit, frequency}: NonNullable<PrescriptionDemandLine['lineBaseData']>) => {
  // Without an amount the whole dose is dropped, even if there is a unit. The amount 1 with the
  // unit "片" gives "1片/次", and without a unit it gives "1/次".
  const dose = consume && `${consume}${doseUnit ?? ''}/次`
  // Only the frequency has a placeholder, so the text is never empty: "口服" alone becomes "口服，-",
  // and no data at all gives "-".
  return [usagem, dose, frequency || '-'].filter(Boolean).join('，')
}
