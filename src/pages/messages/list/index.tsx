import {useCallback} from 'react'
import {getApiBasicNoticeStationLetterPage} from '@/api/basic/station-letter'
import type {StationLetter} from '@/api/basic/station-letter'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {usePagination} from '@/hooks/use-pagination'
import {useReadMarks} from '@/hooks/use-read-marks'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {Letter} from './letter'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** `id` is that of a kind of letters. */
    MessageList: {id: number | string}
  }
}

interface Query {
  messageTypeId: number | string | undefined
  pageNo?: number
  pageSize?: number
}

const getMessageList = ({messageTypeId: typeId, pageNo: no = 1}: Query) =>
  getApiBasicNoticeStationLetterPage({typeId, no, size: 10})

export default function MessageList() {
  const {id} = useRouteParams<'MessageList'>()
  const list = usePagination({getData: getMessageList, initArgs: {messageTypeId: id}})
  const {isRead, read} = useReadMarks()
  const renderItem = useCallback(
    ({item}: {item: StationLetter}) => <Letter letter={item} isRead={isRead(item)} onOpen={read} />,
    [isRead, read],
  )
  return (
    <PageContainer title={t('user.userMessage.messageList')}>
      <PagedList
        list={list}
        renderItem={renderItem}
        keyExtractor={(letter) => String(letter.id)}
        empty={<NoData kind="messages" />}
        contentContainerStyle={styles.list}
      />
    </PageContainer>
  )
}
