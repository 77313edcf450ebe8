import {View} from 'react-native'
import {getApiDistributeConfigDetail} from '@/api/distribute/distributor'
import {getApiDistributeAssetsAccountDetail} from '@/api/distribute/income'
import {getApiDistributeWithdrawPage, postApiDistributeWithdrawApply} from '@/api/distribute/withdraw'
import type {PayoutMethod} from '@/api/distribute/withdraw'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {InfoRow} from '@/components/common/info-row'
import {Money} from '@/components/common/money'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {themes} from '@/constants/themes'
import {moveMoneyOnce} from '@/hooks/move-money-once'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {PlatformError} from '@/platform/error'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {successModal} from '@/utils/dialogs'
import {formatPrice} from '@/utils/price'
import {payoutOf} from './payout'
import {styles} from './style'
import {usePayoutMethod} from './use-payout-method'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionWithdraw: {
      /** The chosen payout method. A link can't carry this object. */
      payMethod?: PayoutMethod
    }
  }
}

const getPayouts = async () => (await getApiDistributeWithdrawPage({pageNo: 1, pageSize: 10}))?.data ?? []

async function getTerms() {
  const [account, payouts, config] = await Promise.all([
    getApiDistributeAssetsAccountDetail(),
    getPayouts(),
    // Without these limits the page still works, since the backend checks them too.
    getApiDistributeConfigDetail().catch(() => null),
  ])
  return {...config, available: account?.availableAmt ?? 0, payouts}
}

interface PayoutRequest {
  amount: number
  /** The ids of the payouts from before the request. */
  older: number[]
  bank: string | undefined
}

/** An earlier request keeps its payout method, even if another one is chosen since. */
const findPayout = async (sent: PayoutRequest) =>
  (await getPayouts()).some(({id, withdrawAmt}) => withdrawAmt === sent.amount && !sent.older.includes(id)) && sent

/** Requests a payout of the distributor's commission, with the largest possible amount. */
export default function Withdraw() {
  const terms = useAnswer(getTerms)
  const payout = payoutOf(terms.data ?? {available: 0})
  const method = usePayoutMethod(!payout.fault)

  /** Called only if no earlier payout has arrived, since that could be why the balance is too low. */
  async function send() {
    if (!payout.fault && method.id) {
      return postApiDistributeWithdrawApply({withdrawAmt: payout.amount, withdrawAddressId: method.id})
    }
    if (payout.fault) Toast.info(payout.fault)
    else method.setUp()
    throw new PlatformError('cancelled')
  }
  const [apply, isApplying, isStillShown] = useSendOnce(async () => {
    if (!terms.data) return
    const wanted = {amount: payout.amount, older: terms.data.payouts.map(({id}) => id), bank: method.bank}
    const {bank} = await moveMoneyOnce('payout', wanted, () => send().then(() => wanted), findPayout)
    // The distributor may be choosing another payout method.
    if (!(await isStillShown())) return Toast.success(t('distribution.withdraw.sent.title'))
    // The button stays busy until the page has closed. Otherwise the same balance could be requested twice.
    const promise = t(bank ? 'distribution.withdraw.sent.toBank' : 'distribution.withdraw.sent.text')
    await new Promise<void>((resolve) =>
      successModal(t('distribution.withdraw.sent.title'), promise, resolve, {isOkFilled: true, onClose: resolve}),
    )
    if (await isStillShown()) NavigationService.replace('DistributionWithdrawDetail')
  })

  return (
    <PageContainer title={t('distribution.withdraw.title')}>
      <Answered answer={terms}>
        {({withdrawThreshold: least, withdrawLimit: most}) => (
          <Sections>
            <Section title={t('distribution.withdraw.cash')}>
              <Money amount={payout.amount} size={36} sideSize={24} color={themes.$colorText} />
              <View style={styles.line} />
              <Text style={styles.balance}>
                {t('distribution.withdraw.leftCash', {money: formatPrice({price: payout.balance})})}
              </Text>
              {payout.amount < payout.balance && <Text style={styles.balance}>{t('distribution.withdraw.rest')}</Text>}
              {!!least && <InfoRow label={t('distribution.withdraw.least')} value={formatPrice({price: least})} />}
              {!!most && <InfoRow label={t('distribution.withdraw.most')} value={formatPrice({price: most})} />}
            </Section>
            <Section>
              <InfoRow
                label={t('distribution.withdraw.type')}
                value={method.name}
                placeholder={t('common.activityText.placeSelect')}
                onPress={method.choose}
              />
              {!!method.holder && (
                <InfoRow label={t('distribution.withdraw.detail.withdrawAccount')} value={method.holder} />
              )}
            </Section>
          </Sections>
        )}
      </Answered>
      <BottomBar>
        <BarButton loading={isApplying} disabled={!terms.data} onPress={apply}>
          {t('distribution.withdraw.title')}
        </BarButton>
      </BottomBar>
    </PageContainer>
  )
}
