import {View} from 'react-native'
import {getApiDistributeConfigDetail} from '@/api/distribute/distributor'
import {getApiDistributeAssetsAccountDetail} from '@/api/distribute/income'
import {postApiDistributeWithdrawApply} from '@/api/distribute/withdraw'
import type {PayoutMethod} from '@/api/distribute/withdraw'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormatFee} from '@/components/common/format-fee'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {themes} from '@/constants/themes'
import {useAnswer} from '@/hooks/use-answer'
import {useSafeRetry} from '@/hooks/use-safe-retry'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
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
      /** The one that was chosen. Being a record, it can't come from a link. */
      payMethod?: PayoutMethod
    }
  }
}

async function getTerms() {
  const [account, config] = await Promise.all([
    getApiDistributeAssetsAccountDetail(),
    getApiDistributeConfigDetail().catch(() => null), // the backend knows its bounds, if the page doesn't
  ])
  return {...config, available: account?.availableAmt ?? 0}
}

/** Asks for the distributor's commission, as much of it as is paid out at once. */
export default function Withdraw() {
  const terms = useAnswer(getTerms)
  const payout = payoutOf(terms.data ?? {available: 0})
  const method = usePayoutMethod(!payout.fault)

  const applyOnce = useSafeRetry(async (asked: {balance: number; bank: string | undefined}) => {
    const {availableAmt} = (await getApiDistributeAssetsAccountDetail()) ?? {}
    return (availableAmt ?? asked.balance) < asked.balance ? asked : undefined
  })
  const [apply, isApplying, isStillShown] = useSendOnce(async () => {
    if (!terms.data) return
    if (payout.fault) return Toast.info(payout.fault)
    if (!method.id) return method.setUp()
    const request = {withdrawAmt: payout.amount, withdrawAddressId: method.id}
    const asked = {balance: terms.data.available, bank: method.bank}
    // `made`: the last request has arrived after all. So this press sends none, even if another method was chosen since.
    const sent = await applyOnce(
      async (made) => made ?? ((await postApiDistributeWithdrawApply(request)) ? asked : undefined),
      asked,
    ).catch((error) => {
      void terms.refetch() // it may have been paid out all the same
      throw error
    })
    if (!sent || !(await isStillShown())) return
    // The button stays busy until the page has gone, or the same balance could be asked for twice.
    const promise = t(sent.bank ? 'distribution.withdraw.sent.toBank' : 'distribution.withdraw.sent.text')
    await new Promise<void>((resolve) =>
      successModal(t('distribution.withdraw.sent.title'), promise, resolve, {activeOk: true, onClose: resolve}),
    )
    if (await isStillShown()) NavigationService.replace('DistributionWithdrawDetail')
  })

  return (
    <PageContainer title={t('distribution.withdraw.title')}>
      <Answered answer={terms}>
        {({withdrawThreshold: least, withdrawLimit: most}) => (
          <Sections>
            <Section title={t('distribution.withdraw.cash')}>
              <FormatFee fee={payout.amount} size={36} sideSize={24} color={themes.$colorText} />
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
