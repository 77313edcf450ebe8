import {useCallback, useState} from 'react'
import {
  getApiBasicNoticeStationLetterPage,
  putApiBasicNoticeStationLetterReadById as markRead,
} from '@/api/basic/station-letter'
import type {StationLetter} from '@/api/basic/station-letter'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {usePagination} from '@/hooks/use-pagination'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {Letter} from './letter'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** The kind of the letters. */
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

/** The letters of one kind. */
export default function MessageList() {
  const {id} = useRouteParams<'MessageList'>()
  const list = usePagination({getData: getMessageList, initArgs: {messageTypeId: id}})

  // The list forgets a row that is scrolled away, and doesn't load anew for this.
  const [readHere, setReadHere] = useState<readonly StationLetter['id'][]>([])
  const onOpen = useCallback((letter: StationLetter) => {
    markRead(letter).then(
      () => setReadHere((now) => [...now, letter.id]),
      () => {}, // its dot stays, and what it leads to is open already
    )
  }, [])
  const renderItem = useCallback(
    ({item}: {item: StationLetter}) => (
      <Letter letter={item} isRead={!!item.isRead || readHere.includes(item.id)} onOpen={onOpen} />
    ),
    [readHere, onOpen],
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
