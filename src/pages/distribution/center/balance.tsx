/*
 * Draws the card with the commission that can be withdrawn and the settled and unsettled totals.
 * It loads nothing itself: the parent hands over the income as far as it is known and decides
 * through `onRetry` whether a retry link shows. The buttons and totals lead to other pages, and
 * both totals open the same income page with a different status.
 */
import {View} from 'react-native'
import type {IncomeSummary} from '@/api/distribute/income'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatPrice} from '@/utils/price'
import {styles} from './style'

interface Props {
  /**
   * May be missing while loading or after a failure. The card is drawn all the same, with its
   * buttons working and placeholders for the amounts.
   */
  income: IncomeSummary | null | undefined
  /**
   * Its presence alone shows the retry link, so pass it only when there is something to load
   * again.
   */
  onRetry?: (() => void) | undefined
}

export function Balance({income, onRetry}: Props) {
  // The empty object keeps the destructuring from throwing when there is no income. An income can
  // also come without an `account`, which is why the balance is read with `?.` below.
  const {account, actualTotalIncome, expectTotalIncome} = income ?? {}
  return (
    <GradientWrapper start={themes.$linearStart} end={themes.$linearEnd} style={styles.card}>
      <View style={styles.largeDisc} />
      <View style={styles.smallDisc} />
      <View style={styles.balance}>
        <View style={styles.balanceHead}>
          <Text style={styles.label}>{t('distribution.balance.title')}</Text>
          {onRetry && (
            <Touchable style={styles.retry} onPress={() => onRetry()}>
              <Text style={styles.retryText}>{t('common.loadFailed.retry')}</Text>
            </Touchable>
          )}
        </View>
        <Text style={styles.amount}>{formatPrice({price: account?.availableAmt})}</Text>
        <View style={styles.ways}>
          <Button
            capsule
            style={[styles.way, styles.quietWay]}
            textStyle={styles.quietWayText}
            onPress={() => NavigationService.navigate('DistributionWithdrawDetail')}
          >
            {t('distribution.withdraw.detail.title')}
          </Button>
          <Button
            capsule
            style={styles.way}
            textStyle={styles.wayText}
            onPress={() => NavigationService.navigate('DistributionWithdraw')}
          >
            {t('distribution.withdraw.title')}
          </Button>
        </View>
      </View>
      <View style={styles.strip}>
        <Total
          label={t('distribution.earnings.settled')}
          amount={formatPrice({price: actualTotalIncome})}
          onPress={() => NavigationService.navigate('DistributionIncome', {status: 'settled'})}
        />
        <View style={styles.rule} />
        <Total
          label={t('distribution.earnings.unsettled')}
          amount={expectTotalIncome == null ? '_' : formatPrice({price: expectTotalIncome})}
          onPress={() => NavigationService.navigate('DistributionIncome', {status: 'unsettled'})}
        />
      </View>
    </GradientWrapper>
  )
}

/**
 * One half of the strip, with the whole half as the touch target. The amount arrives as finished
 * text, so the caller decides how a missing one looks.
 */
const Total = ({label, amount, onPress}: {label: string; amount: string; onPress: () => void}) => (
  <Touchable style={styles.total} onPress={onPress}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.totalAmount}>{amount}</Text>
  </Touchable>
)
