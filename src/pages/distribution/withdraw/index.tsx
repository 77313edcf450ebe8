import {View} from 'react-native'
import {getApiDistributeConfigDetail} from '@/api/distribute/distributor'
import {getApiDistributeAssetsAccountDetail} from '@/api/distribute/income'
import {postApiDistributeWithdrawApply} from '@/api/distribute/withdraw'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormatFee} from '@/components/common/format-fee'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {themes} from '@/constants/themes'
import {useAnswer} from '@/hooks/use-answer'
import {useMakeOnce} from '@/hooks/use-make-once'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {successModal} from '@/utils/dialogs'
import {formatPriceNumber} from '@/utils/price'
import {getFault} from './fault'
import {styles} from './style'
import {usePayoutMethod} from './use-payout-method'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionWithdraw: {
      /** JSON: the `id` of the method that was chosen, and the `receiverInfo.bankName` that it shows. */
      payMethod?: string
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

/** Asks for the whole balance of the distributor's commission. */
export default function Withdraw() {
  const terms = useAnswer(getTerms)
  const {method, name, choose, setUp} = usePayoutMethod()

  const applyOnce = useMakeOnce(async (amount: number) => {
    const {availableAmt} = (await getApiDistributeAssetsAccountDetail()) ?? {}
    return (availableAmt ?? amount) < amount || undefined
  })
  const [apply, isApplying, isStillShown] = useSendOnce(async () => {
    if (!terms.data) return
    const fault = getFault(terms.data)
    if (fault) return Toast.info(fault)
    if (!method?.id) return setUp()
    const request = {withdrawAmt: terms.data.available, withdrawAddressId: method.id}
    // After a failure too: perhaps nobody can tell yet whether it was paid out.
    const isSent = await applyOnce(() => postApiDistributeWithdrawApply(request), request.withdrawAmt).finally(
      () => void terms.refetch(),
    )
    if (!isSent || !(await isStillShown())) return
    // The button stays busy until the page has gone, or the same balance could be asked for twice.
    await new Promise<void>((resolve) =>
      successModal(t('distribution.withdraw.sent.title'), t('distribution.withdraw.sent.text'), resolve, {
        activeOk: true,
        onClose: resolve,
      }),
    )
    if (await isStillShown()) NavigationService.replace('DistributionWithdrawDetail')
  })

  return (
    <PageContainer title={t('distribution.withdraw.button')}>
      <Answered answer={terms}>
        {({available}) => (
          <Sections>
            <Section title={t('distribution.withdraw.cash')}>
              <FormatFee fee={available} size={36} sideSize={24} padFloat={false} color={themes.$colorText} />
              <View style={styles.line} />
              <Text style={styles.balance}>
                {t('distribution.withdraw.leftCash', {money: formatPriceNumber({price: available})})}
              </Text>
            </Section>
            <Section>
              <InfoRow
                label={t('distribution.withdraw.type')}
                value={name}
                placeholder={t('common.activityText.placeSelect')}
                onPress={choose}
              />
            </Section>
          </Sections>
        )}
      </Answered>
      <BottomBar>
        <BarButton loading={isApplying} disabled={!terms.data} onPress={apply}>
          {t('distribution.withdraw.now')}
        </BarButton>
      </BottomBar>
    </PageContainer>
  )
}
