/*
 * Draws the rows that explain a promotion further: price, balance, process and shipping for a
 * presale, just the current price for another extra. getExtra decides between them, and without an
 * extra nothing is drawn. Row puts a label before its values, and Amount writes a price together
 * with the former one.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {PRESALE_TYPE} from '@/constants/campaign'
import {FormerPrice} from '@/components/common/former-price'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {formatPrice} from '@/utils/price'
import {Bar} from '../../bar'
import {useItemDetail} from '../../data/context'
import {getExtra, promotionPriceOf} from '../../data/promotion'
import type {ItemDynamicData, ItemPromotion, SinglePromotion} from '../../data/records'
import {styles} from './style'

export function PromotionExtra() {
  const {dynamicData} = useItemDetail()
  const {singlePromotion, price, sku} = dynamicData
  const extra = getExtra(dynamicData)
  if (!extra || !singlePromotion) return null
  return (
    <View style={styles.extra}>
      {extra === 'presale' ? (
        <Presale promotion={singlePromotion} sku={sku} />
      ) : (
        <Row label={t('trade.itemDetail.currentPrice')}>
          <Amount price={price} former={sku?.originalPrc} />
        </Row>
      )}
    </View>
  )
}

function Presale({promotion, sku}: {promotion: SinglePromotion; sku: ItemDynamicData['sku']}) {
  const {activity, activityPrice} = promotion
  // Both times must be set for the period to appear behind the balance.
  const {balancePaymentStartTime, balancePaymentEndTime} = activity
  // In a presale with a deposit, this is the part paid first, and the balance is the rest: 10000
  // with a deposit of 2000 leaves 8000. If either is missing the balance is null, while a deposit
  // of 0 still counts as known.
  const deposit = promotionPriceOf(promotion)
  const shipping = getShipping(activity)
  // Any other way of paying is treated as payment in full, without a row for the balance.
  const isDeposit = activity.preSellPayTypeDict === PRESALE_TYPE.deposit
  // The former price falls back to salePrc when originalPrc is 0 as well as when it is missing.
  return (
    <>
      <Row label={t('trade.itemDetail.PreSalePrice')}>
        <Amount price={activityPrice} former={sku?.originalPrc || sku?.salePrc} />
      </Row>
      {isDeposit && (
        <Row label={t('trade.itemDetail.endOfParagraph')}>
          <Amount price={activityPrice != null && deposit != null ? activityPrice - deposit : null} />
          {!!balancePaymentStartTime && !!balancePaymentEndTime && (
            <Text style={styles.value}>
              ({formatMinute(balancePaymentStartTime)} ~ {formatMinute(balancePaymentEndTime)})
            </Text>
          )}
        </Row>
      )}
      <Row label={t('trade.itemDetail.Process')}>
        <Text style={styles.value}>
          {t(isDeposit ? 'trade.itemDetail.DepositBalancePaymentDelivery' : 'trade.itemDetail.fullDepositDelivery')}
        </Text>
      </Row>
      {!!shipping && (
        <Row label={t('trade.itemDetail.ship')}>
          <Text style={styles.value}>{shipping}</Text>
        </Row>
      )}
    </>
  )
}

/**
 * The period for the balance is written to the minute, the shipping date below only to the day.
 */
const formatMinute = (time: number) => formatDate(time, 'custom', 'yy-MM-dd HH:mm')

/**
 * A relative time puts deliveryDay into the text as it is, an absolute one formats deliveryTime.
 * Other values give an empty text, and Presale then leaves out the row.
 */
function getShipping({deliveryTimeTypeDict, deliveryDay, deliveryTime}: ItemPromotion) {
  if (deliveryTimeTypeDict === 'RELATIVE_TIME') return t('trade.itemDetail.preSaleShippingAfter', {date: deliveryDay})
  if (deliveryTimeTypeDict !== 'ABSOLUTE_TIME') return ''
  return t('trade.itemDetail.preSaleShippingTip', {date: formatDate(deliveryTime, 'day')})
}

/**
 * The values wrap, so a long period can move below its amount.
 */
const Row = ({label, children}: {label: string; children: ReactNode}) => (
  <Bar label={label}>
    <View style={styles.values}>{children}</View>
  </Bar>
)

/**
 * The balance and the current price share this with the presale price; a caller without a former
 * price, as for the balance, passes undefined on to FormerPrice.
 */
function Amount({price, former}: {price: number | null | undefined; former?: number | null | undefined}) {
  const {medicineType} = useItemDetail().staticData.itemInfo
  return (
    <>
      <Text style={[styles.value, styles.amount]}>{formatPrice({price})}</Text>
      <FormerPrice former={former} price={price} medicineType={medicineType} style={styles.former} />
    </>
  )
}
