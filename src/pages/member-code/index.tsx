import {ScrollView} from 'react-native'
import {PageContainer} from '@/components/common/page-container'
import {MemberCodePanel} from '@/components/member/member-code-modal/panel'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {styles} from './style'
import {useOwnCard} from './use-own-card'

/** A link opens the member's code as a page. The tab opens it as a dialog. */
export default function MemberCode() {
  const {id, username} = useCommonData().user
  const {cardNo, merchantName} = useOwnCard()
  return (
    <PageContainer title={t('member.basic.vipCode')}>
      <ScrollView contentContainerStyle={styles.content}>
        {!!id && <MemberCodePanel cardNo={cardNo} storeName={merchantName || username} />}
      </ScrollView>
    </PageContainer>
  )
}
