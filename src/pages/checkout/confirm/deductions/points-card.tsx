/*
 * Shows the buyer's points in an order from the points mall and, if points can be turned into
 * cash, a switch for using them. The member's answer serves twice: the card shows it, and its card
 * number goes into the shared `preOrderCommonData`.
 */
import {queryMemberIntegral} from '@/api/trade/checkout'
import type {PointsMember} from '@/api/trade/checkout'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {refresh, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {useCheckout} from '../context'
import {SwitchedRows} from './switched-rows'

/** The order names the buyer's card, so it is kept for that. */
async function getMember(shop: {shopId?: number; merchantId?: number}): Promise<PointsMember | null> {
  const member = await queryMemberIntegral(shop)
  if (member) {
    const {areaId, cardNo} = member
    // Spreads the slot's present content first, so only `submitIntegralMall` is replaced.
    await refresh('preOrderCommonData', (now) => ({...now, submitIntegralMall: {areaId, cardNo}}))
  }
  return member
}

/** In the points mall: what the buyer has, and what it takes off. */
export function PointsCard() {
  const {params, contract, usePoints} = useCheckout()
  const {preOrderCommonData: slot} = useCommonData()
  const {shopId, merchantId, pointPriceType} = params.redirect.integralMall ?? {}
  const {data: member} = useAnswer(params.redirect.integralMall ? getMember : null, {shopId, merchantId})
  if (!params.redirect.integralMall) return null
  // Only an explicit `false` switches the points off. A missing slot or flag counts as on.
  const isOn = slot?.enablePointDeduction !== false
  // The smaller of what the order takes and what the buyer has: 500 against 320 gives 320. Without
  // a member it is 0, but then `usage` isn't shown at all.
  const count = Math.min(contract.actualNeedPayPoints ?? 0, member?.integral ?? 0)
  return (
    <Section>
      <InfoRow label={t('user.member.myPoints')} value={member?.integral ?? ''} />
      {pointPriceType === 'POINT_TURN_CASH' && (
        <SwitchedRows
          label={t('trade.preorder.points.toCash')}
          hint={!!member?.proportion && t('trade.preorder.points.rule', {points: member.proportion})}
          isOn={isOn}
          change={usePoints}
          usage={isOn && !!member && t('trade.preorder.points.usable', {count})}
          discount={contract.pointDiscountTotalAmt}
        />
      )}
    </Section>
  )
}
