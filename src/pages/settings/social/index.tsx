/*
 * Shows the page on which a user binds and unbinds social accounts. `getAccounts` supplies the
 * rows through `useAnswer`, and a notice takes their place if the phone offers no bindable
 * account. Each row gets the answer's `refetch` as its `onChange`, so a change in one row loads
 * the whole list again, and the page shows what the backend says instead of guessing the result.
 */
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {Text} from '@/kit/text'
import {SectionGroup} from '@/pages/settings/shared/section-item'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'
import {AccountRow} from './account-row'
import {getAccounts} from './accounts'

export default function BindAccountManage() {
  const accounts = useAnswer(getAccounts)
  return (
    <PageContainer title={t('user.userSetting.bindAccount')}>
      <Answered answer={accounts} empty={<NoData kind="people" text={t('user.bindAccountManage.none')} />}>
        {(rows) => (
          <Sections>
            <SectionGroup>
              {rows.map((account) => (
                <AccountRow key={account.type} account={account} onChange={accounts.refetch} />
              ))}
            </SectionGroup>
            <Text style={styles.note}>{t('user.bindAccountManage.bindInformation')}</Text>
          </Sections>
        )}
      </Answered>
    </PageContainer>
  )
}

const styles = createStyle({
  note: {marginTop: 12, marginHorizontal: 24, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
})
