/*
 * Shows the letters grouped by type, and lets the user mark all of them as read. The rows come
 * from `groups`. The header button opens a dialog, and confirming it runs `clear`, which tells the
 * backend and then fetches `groups` again. The unread numbers thus follow the backend and aren't
 * changed locally.
 */
import {View} from 'react-native'
import {
  getApiBasicNoticeStationLetterGroup,
  putApiBasicNoticeStationLetterReadAll as readAll,
} from '@/api/basic/station-letter'
import {Answered} from '@/components/common/answered'
import {HeaderButton} from '@/components/common/header/header-button'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {t} from '@/services/intl'
import {showConfirmDialog} from '@/utils/dialogs'
import {MessageType} from './message-type'
import {styles} from './style'

export default function MessageCenter() {
  const groups = useAnswer(getApiBasicNoticeStationLetterGroup)
  const [clear, isClearing] = useSendOnce(async () => {
    await readAll()
    // Reached only after `readAll` has succeeded. If that rejects, the function ends before this
    // line, and the old numbers stay on the screen.
    await groups.refetch()
  })
  // A press on the button sends nothing yet. `clear` is passed on as the dialog's callback, so
  // cancelling leaves the letters unread.
  const askToClear = () =>
    showConfirmDialog(t('common.modal.tipTitle'), t('user.userCenter.confirmToDelete'), clear, {
      isOkFilled: true,
    })

  return (
    <PageContainer
      title={t('trade.itemDetail.message')}
      rightContent={<HeaderButton icon="clear" label={t('user.userCenter.confirmToDelete')} onPress={askToClear} />}
    >
      <Loading toast visible={isClearing} />
      <Answered answer={groups} empty={<NoData kind="messages" />}>
        {(rows) => (
          <Sections>
            <Section flush>
              {rows.map((group, index) => (
                <View key={group.id}>
                  {index > 0 && <View style={styles.rule} />}
                  <MessageType group={group} />
                </View>
              ))}
            </Section>
          </Sections>
        )}
      </Answered>
    </PageContainer>
  )
}
