/*
 * Draws the bill of an insured payment, with the split by payer, the choice of the account and the
 * button to pay. All state comes in through the props, and presses go back through `chooseAccount`
 * and `pay`. While the amounts for the current choice are unknown, a retry takes the place of the
 * split and the sum due is withheld, so the buyer can't pay outdated amounts.
 */
import {View} from 'react-native'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {InfoRow} from '@/components/common/info-row'
import {LoadFailed} from '@/components/common/load-failed'
import {Section, Sections} from '@/components/common/section'
import {Image} from '@/kit/image'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import {pictures} from '../shared/insurance/pictures'
import {styles as shared} from '../shared/insurance/style'
import {AccountChoice} from './account-choice'
import {styles} from './style'
import type {Shares} from './use-insurance-payment'

interface Props {
  /**
   * Missing until the first amounts have come. The bill is drawn without them too.
   */
  shares?: Shares | undefined
  usesAccount: boolean
  /**
   * False while no amounts are known for the current choice. Older `shares` can still be present
   * then, and must not be paid.
   */
  isSettled: boolean
  isBusy: boolean
  /**
   * Also serves as the retry: called with the unchanged choice, it asks for the amounts again.
   */
  chooseAccount: (isUsed: boolean) => void
  pay: () => void
}

/**
 * Shown for a store name that is missing or empty.
 */
const NONE = '--'
const yuan = (price?: number | null) => formatPrice({price})

export function Bill({shares, usesAccount, isSettled, isBusy, chooseAccount, pay}: Props) {
  // The amounts arrive ready and aren't added up here. For example, 2.00 in cash and 5.00 of
  // freight come with a `needPayAmt` of 7.00. Two checks on `shares` below differ on purpose: the
  // deduction is 0 only once there are shares, while the choice of the account disappears only on
  // an explicit `false`, so it is also there before the first shares.
  const {storeName, feeSumamt, fundPay, psnAcctPay, ownPayAmt, shipFeeAmt, needPayAmt} = shares ?? {}
  // Needs amounts, amounts that fit the choice, and no request under way. Without shares this is
  // `undefined`, which disables the button just as `false` does.
  const canPay = shares && isSettled && !isBusy
  return (
    <>
      <Sections>
        <View style={[shared.band, styles.payee]}>
          <View style={styles.payeeTexts}>
            <Text style={styles.payeeLabel}>{t('trade.insurance.payee')}</Text>
            <Text style={styles.payeeName}>{storeName || NONE}</Text>
          </View>
          <Image source={pictures.info} style={styles.info} />
        </View>
        <Section
          title={t('trade.insurance.total')}
          extra={<Text style={shared.total}>{yuan(feeSumamt)}</Text>}
          style={shared.firstCard}
        >
          {isSettled ? (
            <>
              <InfoRow label={t('trade.insurance.fund')} value={yuan(fundPay)} />
              <InfoRow label={t('trade.insurance.account')} value={yuan(psnAcctPay)} />
              <InfoRow label={t('trade.insurance.deduction')} value={yuan(shares && 0)} />
              <InfoRow label={t('trade.order.thirdAmt')} value={yuan(ownPayAmt)} valueStyle={styles.cash} />
            </>
          ) : (
            <LoadFailed size="small" picture={false} style={styles.failed} onRetry={() => chooseAccount(usesAccount)} />
          )}
          <View style={styles.divider}>
            <View style={styles.dashes} />
            <Text style={styles.notCovered}>{t('trade.insurance.notCovered')}</Text>
            <View style={styles.dashes} />
          </View>
          <InfoRow label={t('trade.insurance.freight')} value={yuan(shipFeeAmt)} />
        </Section>
        {shares?.hasAccountChoice !== false && <AccountChoice isUsed={usesAccount} onChoose={chooseAccount} />}
        <View style={styles.mark}>
          <Image source={pictures.logo} style={styles.logo} />
          <Text style={styles.markText}>{t('trade.pay.SHENZHEN_ONLINE_MEDICAL')}</Text>
        </View>
      </Sections>
      <BottomBar
        summary={
          <>
            <Text style={styles.due}>
              {t('trade.insurance.stillToPay')}
              <Text style={styles.amount}>{yuan(isSettled ? needPayAmt : null)}</Text>
            </Text>
            <Text style={styles.withFreight}>{t('trade.insurance.withFreight', {amount: yuan(shipFeeAmt)})}</Text>
          </>
        }
      >
        <BarButton disabled={!canPay} style={canPay && shared.button} onPress={pay}>
          {t('trade.insurance.pay')}
        </BarButton>
      </BottomBar>
    </>
  )
}
