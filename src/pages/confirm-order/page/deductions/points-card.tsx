import {queryMemberIntegral} from '@/api/trade/checkout'
import type {PointsMember} from '@/api/trade/checkout'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {refresh} from '@/services/common-data'
import {t} from '@/services/intl'
import {useCheckout} from '../context'
import {useSlot} from '../slot'
import {SwitchedRows} from './switched-rows'

/** Keeps the card's number in the slot, because the order must name it. */
async function getMember(shop: {shopId?: number; merchantId?: number}): Promise<PointsMember | null> {
  const member = await queryMemberIntegral(shop)
  if (member) {
    const {areaId, cardNo} = member
    await refresh('preOrderCommonData', (now) =>
      // The buyer may already be ordering something else.
      now?.redirectParams?.integralMall ? {...now, submitIntegralMall: {areaId, cardNo}} : now,
    )
  }
  return member
}

export function PointsCard() {
  const {params, contract, usePoints} = useCheckout()
  const {enablePointDeduction} = useSlot()
  const {shopId, merchantId, pointPriceType} = params.input.integralMall ?? {}
  const {data: member, isPending} = useAnswer(params.isPointsMall ? getMember : null, {shopId, merchantId})
  if (!params.isPointsMall) return null
  const isOn = enablePointDeduction !== false
  const needed = contract.actualNeedPayPoints ?? 0
  const count = Math.min(needed, member?.integral ?? needed)
  /** Keeps the place of a line that is still loading. */
  const blank = isPending && '\u00a0'
  return (
    <Section>
      <InfoRow label={t('user.member.myPoints')} value={member?.integral ?? ''} />
      {pointPriceType === 'POINT_TURN_CASH' && (
        <SwitchedRows
          label={t('trade.preorder.points.toCash')}
          hint={blank || (!!member?.proportion && t('trade.preorder.points.rule', {points: member.proportion}))}
          isOn={isOn}
          change={usePoints}
          usage={isOn && (blank || t('trade.preorder.points.usable', {count}))}
          discount={contract.pointDiscountTotalAmt}
        />
      )}
    </Section>
  )
}
