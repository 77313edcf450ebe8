/*
 * Shows a single withdrawal, found by the id in the route. The page requests it with `useAnswer`
 * and hands the loaded withdrawal to `Details`, which prints the amount, the status and the rows
 * that `getFacts` supplies. Without an id nothing is requested and the page shows that there is no
 * data.
 */
import {View} from 'react-native'
import {getApiDistributeWithdrawDetailById} from '@/api/distribute/withdraw'
import type {Withdrawal} from '@/api/distribute/withdraw'
import {Answered} from '@/components/common/answered'
import {InfoRow} from '@/components/common/info-row'
import {Money} from '@/components/common/money'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {themes} from '@/constants/themes'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {Text} from '@/kit/text'
import {payoutStatuses} from '@/pages/distribution/shared/payout-status'
import {t} from '@/services/intl'
import {getFacts} from './facts'
import {styles} from './style'

/**
 * Merges this page's parameters into the shared `RouteParams`, so the route name used below must
 * match this key.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionWithdrawInfo: {id: number | string}
  }
}

export default function WithdrawalDetail() {
  const {id = ''} = useRouteParams<'DistributionWithdrawInfo'>()
  // Hooks must run on every render, so a missing id passes null for the request here instead of
  // skipping the call.
  const answer = useAnswer(id ? getApiDistributeWithdrawDetailById : null, {id}, {isLive: true})
  return (
    <PageContainer title={t('distribution.withdraw.detail.page')}>
      {id ? <Answered answer={answer}>{(withdrawal) => <Details withdrawal={withdrawal} />}</Answered> : <NoData />}
    </PageContainer>
  )
}

function Details({withdrawal}: {withdrawal: Withdrawal}) {
  const {withdrawAmt, status = ''} = withdrawal
  // A status without an entry in `payoutStatuses` gives no label, and the head then shows the
  // amount alone.
  const label = payoutStatuses[status]
  return (
    <Sections>
      <Section>
        <View style={styles.head}>
          <Money amount={withdrawAmt} size={30} sideSize={30} color={themes.$darkGray} />
          {label && <Text style={[styles.status, {color: label.color}]}>{t(label.text)}</Text>}
        </View>
        {getFacts(withdrawal).map(([name, value]) => (
          <InfoRow key={name} label={t(name)} value={value} />
        ))}
      </Section>
    </Sections>
  )
}
