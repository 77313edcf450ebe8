/*
 * Draws one of four things in a scrolling page: a spinner, a failure with a retry, the code panel,
 * or nothing for a guest. `useOwnCard` supplies the card and the answer about nearby stores, and
 * it also leads users away, so this component only draws.
 */
import {ScrollView} from 'react-native'
import {LoadFailed} from '@/components/common/load-failed'
import {PageContainer} from '@/components/common/page-container'
import {MemberCodePanel} from '@/components/member/member-code-modal/panel'
import {Loading} from '@/kit/loading'
import {isBackendOut, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {styles} from './style'
import {useOwnCard} from './use-own-card'

/** A link opens the member's code as a page. The tab opens it as a dialog. */
export default function MemberCode() {
  const {id, username} = useCommonData().user
  const {card, stores} = useOwnCard()
  const draw = () => {
    if (stores.isPending) return <Loading />
    // A refusal goes on to the panel, since only an outage offers a retry. So does an outage if
    // earlier data is still there.
    if (stores.data === undefined && isBackendOut(stores.error))
      return <LoadFailed error={stores.error} onRetry={stores.refetch} />
    return !!id && <MemberCodePanel cardNo={card.cardNo} storeName={card.merchantName || username} />
  }
  return (
    <PageContainer title={t('member.basic.vipCode')}>
      <ScrollView contentContainerStyle={styles.content}>{draw()}</ScrollView>
    </PageContainer>
  )
}
