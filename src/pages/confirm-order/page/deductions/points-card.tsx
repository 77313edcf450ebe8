/*
 * Shows the buyer's balance of points and, if the mall turns points into cash, a switch for paying
 * with them. The balance is asked for separately, for the seller that the slot points to, while
 * the points needed and the discount come with the calculated order. If the balance is missing,
 * the discount can therefore still be shown.
 */
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {t} from '@/services/intl'
import {useCheckout} from '../context'
import {getMember, sellerOf} from '../points-member'
import {useSlot} from '../slot'
import {SwitchedRows} from './switched-rows'

/** The points that the buyer has, and their discount. Shows only in the points mall. */
export function PointsCard() {
  const {params, contract, usePoints} = useCheckout()
  const slot = useSlot()
  // Outside the points mall null takes the place of the request. The hook itself must run on each
  // render, so the return comes after it.
  const {data: member, isPending} = useAnswer(params.isPointsMall ? getMember : null, sellerOf(slot), {exact: true})
  if (!params.isPointsMall) return null
  // A missing value counts as on; the buyer has to switch the points off.
  const isOn = slot.enablePointDeduction !== false
  const needed = contract.actualNeedPayPoints ?? 0
  // Stays empty without a member, but is 0 for a member without points.
  const points = member && (member.integral ?? 0)
  // A buyer with 77 points who needs 1280 reads 77. If the balance is unknown, the needed 1280
  // stand in for it.
  const count = Math.min(needed, points ?? needed)
  /** A blank text keeps the place of a line whose text is still loading. */
  const blank = isPending && '\u00a0'
  return (
    <Section>
      <InfoRow label={t('user.member.myPoints')} value={points ?? ''} />
      {params.input.pointsMall?.pointPriceType === 'POINT_TURN_CASH' && (
        <SwitchedRows
          label={t('trade.preorder.points.toCash')}
          hint={blank || (!!member?.proportion && t('trade.preorder.points.rule', {points: member.proportion}))}
          isOn={isOn}
          onChange={usePoints}
          usage={isOn && (blank || t('trade.preorder.points.usable', {count}))}
          discount={contract.pointDiscountTotalAmt}
        />
      )}
    </Section>
  )
}
