import {ScrollView} from 'react-native'
import {PageContainer} from '@/components/common/page-container'
import {MemberCodePanel} from '@/components/member/member-code-modal/panel'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {styles} from './style'
import {useOwnCard} from './use-own-card'

/** The member's code for those who follow a link to it. The tab opens it as a dialog. */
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
