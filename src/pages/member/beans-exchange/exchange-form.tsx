/*
 * Lets a member choose how many points to give for beans, and guards the exchange against being
 * made twice. The amount is worked out on each render from the choice and the offer, so a new
 * offer corrects it without an effect. Both buttons end in `exchange`. When that succeeds, it
 * remembers the balance that is left, asks the parent for a new offer, and moves on to the bean
 * records.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {postHealthyBeansExchange, postQueryMerchantPoint} from '@/api/member/points'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {InfoRow} from '@/components/common/info-row'
import {QuantityStepper} from '@/components/common/quantity-stepper'
import {Section, Sections} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {moveMoneyOnce} from '@/hooks/move-money-once'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {subtract} from '@/utils/arithmetic'
import {showConfirmDialog} from '@/utils/dialogs'
import type {Card, Offer} from './offer'
import {styles} from './style'

interface Props {
  card: Card
  offer: Offer
  /**
   * Called after each exchange that counts as done. Its result isn't awaited.
   */
  onSent: () => unknown
}

export function ExchangeForm({card, offer, onSent}: Props) {
  const {merchantName, exchangeRuleId, targetPointTypeId, step, beans, unit, available, most} = offer
  // Undefined means "not chosen": the form starts with one step, and goes back to it after an
  // exchange.
  const [chosen, choose] = useState<number>()
  const amount = Math.min(chosen ?? step, most || step) // Some points may have been spent since the choice.
  // 1200 points in steps of 100 for 10 beans give 120. A step of 0 would divide by zero, so
  // callers check `most` first, which is 0 in that case.
  const beansFor = (points: number) => (points / step) * beans

  /** What the last exchange has left. It counts until the backend has made another offer. */
  const [left, setLeft] = useState<{after: Offer; balance: number}>()
  // Finds out whether an exchange with a lost answer has arrived: the balance must be exactly the
  // earlier one less the points. A missing amount counts as 0, as after spending the last points.
  // `subtract` is there for fractions, such as 300.02 less 100.
  const findExchange = async (sent: {points: number; balance: number}) => {
    const now = await postQueryMerchantPoint(card)
    return !!now && (now.availableAmt ?? 0) === subtract(sent.balance, sent.points) && sent
  }
  const [exchange, isBusy, isStillShown] = useSendOnce(async (changeAmt: number) => {
    const request = {...card, changeAmt, exchangeRuleId, targetPointTypeId}
    // `offer` can be out of date if it couldn't be loaded again after the last exchange. As long
    // as it is the same object, the remembered balance counts, for example 1180 and not 1280.
    // Otherwise `findExchange` could take the last exchange for this one.
    const wanted = {points: changeAmt, balance: left?.after === offer ? left.balance : available}
    const exchangeWanted = () => postHealthyBeansExchange(request).then(() => wanted)
    // This can return an earlier exchange whose answer was lost. If 100 points went through then
    // and 200 are wanted now, `points` is 100, so the steps below must not use `changeAmt`.
    const {points, balance} = await moveMoneyOnce(`exchange ${card.cardNo}`, wanted, exchangeWanted, findExchange)
    setLeft({after: offer, balance: subtract(balance, points)})
    void onSent()
    choose(undefined)
    Toast.success(t('user.member.exchange.done', {points}), 1)
    // Users who have left the page within this second must not be pulled to the records.
    if (!(await isStillShown(1000))) return
    const {cardNo, pointTypeId} = card
    NavigationService.handBack('HealthyBeansRecordList', {pointTypeId, enableMerchant: !!cardNo})
  })

  const exchangeAll = () => {
    if (!most) return Toast.info(t('healthyBeans.point.tips'))
    const gives = t('user.member.exchange.rule', {points: most, beans: beansFor(most), unit})
    // `exchange` runs only from the dialog's confirmation, and with `most`, whatever the stepper
    // shows.
    showConfirmDialog(t('user.member.exchange.confirmAll'), gives, () => exchange(most), {
      about: [merchantName, card.cardNo].filter(Boolean).join(' '),
      okText: t('user.member.exchange.ok'),
    })
  }
  // With a step of 0 no choice can lift the amount above 0, so the hint appears and nothing is
  // sent.
  const exchangeChosen = () => (amount > 0 ? exchange(amount) : Toast.info(t('healthyBeans.input.point.tips')))

  return (
    <>
      <Sections>
        {!!card.cardNo && (
          <Section>
            <InfoRow label={merchantName || t('common.cardItem.cardNum')} value={card.cardNo} />
          </Section>
        )}
        <Section>
          <View style={styles.line}>
            <Text style={styles.label}>{t('user.member.exchange.choose')}</Text>
            {/* With fewer points than one step there is nothing to choose. */}
            <QuantityStepper
              aria-label={t('user.member.exchange.choose')}
              size="middle"
              step={step}
              min={step}
              max={most || step}
              value={amount}
              onChange={choose}
              inputStyle={styles.field}
            />
          </View>
          <View style={[styles.line, styles.balance]}>
            <Text style={styles.detail}>{t('user.member.exchange.usable', {available, most})}</Text>
            <Touchable disabled={isBusy} style={styles.all} onPress={exchangeAll}>
              <Text style={styles.allText}>{t('user.member.exchange.all')}</Text>
            </Touchable>
          </View>
        </Section>
        <Text style={styles.rule}>{t('user.member.exchange.rule', {points: step, beans, unit})}</Text>
      </Sections>
      <BottomBar summary={most > 0 && t('user.member.exchange.gives', {beans: beansFor(amount), unit})}>
        <BarButton loading={isBusy} onPress={exchangeChosen}>
          {t('user.member.exchange.now')}
        </BarButton>
      </BottomBar>
    </>
  )
}
