/*
 * Shows the part of the bill that belongs to the whole order and not to one shop, with the
 * switches and links that change it. Amounts come from the backend's last answer, whereas the
 * number of cards and the state of the switches prefer the buyer's draft in the slot. A control
 * therefore reacts at once, and the amount beside it follows with the next answer.
 */
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {t} from '@/services/intl'
import {formatThreshold} from '@/utils/price'
import {useCheckout} from '../context'
import {amount, deduction} from '../amounts'
import {useSlot} from '../slot'
import {CouponRow} from './coupon-row'
import {SwitchedRows} from './switched-rows'

export function PlatformTotals() {
  const {contract, visible, answer, params} = useCheckout()
  const {isPointsMall} = params
  const freight = contract.shippingAmtExcludeShopDiscount ?? 0
  // The points mall hides the platform's discount and coupon whatever the backend says. Cards need
  // two flags, one from the contract's side and one from the answer itself.
  const shows = {
    discount: !isPointsMall && visible.platformActivityFeeIsVisible,
    coupon: !isPointsMall && visible.couponInfoIsVisible,
    freight: visible.shippingFeeIsVisible,
    cards: visible.shoppingCardInfoVisible && answer.visibleInfo?.shoppingCardInfoVisible,
    commission: visible.showCommission,
    beans: visible.memberPointsIsVisible,
  }
  // Avoids an empty section on the page when no row applies.
  if (!Object.values(shows).some(Boolean)) return null
  return (
    <Section>
      {shows.discount && (
        <InfoRow
          label={t('trade.preorder.table.platformDiscountLabel')}
          value={deduction(contract.platformDiscountAmt)}
        />
      )}
      {shows.coupon && <CouponRow />}
      {shows.freight && (
        <InfoRow
          label={t('trade.preorder.table.platformShipFeeLabel')}
          value={freight ? amount(freight) : t('trade.preorder.table.freeShipping', {fee: amount(freight)})}
        />
      )}
      {shows.freight && !isPointsMall && !!contract.shippingDiscountAmt && (
        <InfoRow
          label={t('trade.preorder.table.platformShipDiscountLabel')}
          value={deduction(contract.shippingDiscountAmt)}
        />
      )}
      {shows.cards && <GiftCards />}
      {shows.commission && <Commission />}
      {shows.beans && <HealthBeans />}
    </Section>
  )
}

function GiftCards() {
  const {answer, openCards} = useCheckout()
  const {selectedCards} = useSlot()
  const {benefitInfo, priceInfo} = answer
  // `??` lets an empty draft count: a buyer who has removed all cards sees 0, not the backend's
  // earlier number.
  const count = selectedCards?.length ?? benefitInfo?.totalUsedCount ?? 0
  return (
    <InfoRow
      label={t('trade.preorder.table.cardLabel')}
      hint={t('trade.preorder.table.cardSelectText', {count})}
      value={t('order.cardSelection.replaceMoney', {amount: amount(priceInfo?.benefitDiscountFee ?? 0)})}
      onPress={openCards}
    />
  )
}

function Commission() {
  const {contract, useCommission} = useCheckout()
  // The default applies while the buyer hasn't decided. A false in the slot stays false, even if
  // the last answer still used the commission.
  const {wantsCommission = !!contract.useCommission} = useSlot()
  return (
    <SwitchedRows
      label={t('trade.preorder.commission.label')}
      hint={t('trade.preorder.commission.balance', {amount: amount(contract.totalCommissionAmt ?? 0)})}
      isOn={wantsCommission}
      onChange={useCommission}
      usage={t('trade.preorder.commission.usable')}
      discount={contract.useCommissionAmt}
    />
  )
}

function HealthBeans() {
  const {contract, usePoints} = useCheckout()
  const {latestChange} = useSlot()
  // Missing or 0 means that no beans can be used: the switch is then off and disabled, and the
  // text says so.
  const usable = contract.canUsePoints?.[0]
  const {deductionScalePoint, deductionScaleAmt} = contract.pointInfo?.pointDeductionResultDO?.deductionRule ?? {}
  // The buyer's latest change goes before the answer. After switching off 30 beans, `usedPointNum`
  // may still be 30, yet the switch already shows off.
  return (
    <SwitchedRows
      label={t('trade.preorder.beans.label')}
      hint={t('trade.preorder.beans.rule', {points: deductionScalePoint, amount: formatThreshold(deductionScaleAmt)})}
      isOn={!!usable && (latestChange?.enablePointDeduction ?? !!contract.usedPointNum)}
      disabled={!usable}
      onChange={usePoints}
      usage={usable ? t('trade.preorder.beans.usable', {count: usable}) : t('trade.preorder.beans.none')}
      discount={contract.pointDiscountTotalAmt}
    />
  )
}
